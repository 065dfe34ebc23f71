import '../devices.labels.texts';
import '../bulk/bulk.texts';
import { type ReactNode, useState } from 'react';
import { useMediaQuery } from '@/components/useMediaQuery';
import type { DeviceCategory } from '@/domain/devices/facts/categoryService';
import { LoadingBox } from '@/kit/LoadingBox';
import { Modal } from '@/kit/layers/Modal';
import { Placeholder } from '@/kit/Placeholder';
import { type ChosenDeviceFilters, defaultCategoryCodes } from '../choices';
import { translate } from '../devices.texts';
import { DeviceSource } from '../row/DeviceSource';
import { trackOnManage } from '../row/trackOnManage';
import { DevicesSelectionPopup } from '../selection/DevicesSelectionPopup';
import { type ChangedFilter, DeviceListFilters } from './DeviceListFilters';
import { DeviceRows } from './DeviceRows';
import { SelectionNotes } from './SelectionNotes';
import { type GivenDevicesOptions, useGivenDevices } from './useGivenDevices';
import './DeviceList.css';

interface DeviceListProps extends Partial<GivenDevicesOptions> {
  filterUpdatedCallback?: (
    filters: ChosenDeviceFilters & { activeCategory: DeviceCategory | undefined },
  ) => void;
  /** There are more devices than those given, of which there are at most `limit`. */
  hasMore?: boolean;
  limit?: number;
  isLoading?: boolean;
  hideCheckbox?: boolean;
  navigateOnClick?: boolean;
  isRtdVisible?: boolean;
  /** The host's control in each row. */
  deviceRowAction?: (deviceId: number) => ReactNode;
  /** What the host offers for the selection. */
  pickAnAction?: ReactNode;
  /** What the host does with the selection instead. */
  onActionButtonClicked?: () => void;
}

/** Shows devices that it is given, and says which of them are selected. It fetches none. */
export function DeviceList({
  devices = [],
  filterByCategories = defaultCategoryCodes,
  sortingByProperties,
  groupByOptions,
  statusFilterProperties = [],
  disableFrontendFilters = false,
  onSelectionChanged,
  filterUpdatedCallback,
  hasMore = false,
  limit,
  isLoading = false,
  hideCheckbox = false,
  navigateOnClick = false,
  isRtdVisible = false,
  deviceRowAction,
  pickAnAction,
  onActionButtonClicked,
}: DeviceListProps) {
  const list = useGivenDevices({
    devices,
    filterByCategories,
    sortingByProperties,
    groupByOptions,
    statusFilterProperties,
    disableFrontendFilters,
    onSelectionChanged,
  });
  const { rows, activeFilters, categories, selectedDevices, deviceBulkSelection } = list;
  const isWide = useMediaQuery('(min-width: 1200px)');
  const [isMobileSelectionOpened, setMobileSelectionOpened] = useState(false);
  const hasSelection = selectedDevices.length > 0;

  function filterUpdated(
    changes: Partial<ChosenDeviceFilters>,
    changedFilter: ChangedFilter,
  ): void {
    const next = { ...activeFilters, ...changes };
    const activeCategory = categories.find(
      ({ category_id }) => category_id === next.activeCategoryId,
    );
    list.setActiveFilters(next);
    trackOnManage('MANAGE_SET_QUERY_OPTIONS', {
      sort_by: next.sortBy.name,
      filter_by: (activeCategory ?? categories[0])?.name,
      group_by: next.groupBy.name,
      changed_filter: changedFilter,
    });
    filterUpdatedCallback?.({ ...next, activeCategory });
  }

  function deselect(deviceIds: readonly number[]): void {
    for (const id of deviceIds) {
      const device = list.getDevice(id);
      if (device) device.selected = false;
    }
    onSelectionChanged?.();
  }

  function selectNothing(): void {
    deselect(selectedDevices);
    setMobileSelectionOpened(false);
  }

  const selectionNotes = (
    <SelectionNotes rows={rows} selectedDevices={selectedDevices} onDeselect={deselect} />
  );
  const spinnerMessage = translate('MANAGE.FETCHING_DEVICES_AGENTS', {
    entity: translate('DEVICES'),
  });
  return (
    <div className="tvx-device-list">
      <div className="tvx-device-list__tools">
        <DeviceListFilters
          filters={activeFilters}
          categories={categories}
          statusFilters={statusFilterProperties}
          sortChoices={list.sortChoices}
          groupChoices={list.groupChoices}
          counts={list.counts}
          onChange={filterUpdated}
        />
      </div>
      {hasMore && !isLoading && (
        <p role="status">{translate('DEVICE.LIST.HAS_MORE', { count: limit ?? devices.length })}</p>
      )}
      <div className="tvx-device-list__body">
        {isLoading && <LoadingBox loading width="100%" center="both" bottomText={spinnerMessage} />}
        {!isLoading && rows.length > 0 && (
          <DeviceSource value={list.getDevice}>
            <DeviceRows
              rows={rows}
              groupedBy={activeFilters.groupBy.name}
              order={activeFilters}
              sortChoices={list.sortChoices}
              onSort={(order) => filterUpdated(order, 'sort')}
              selectionBox={hideCheckbox ? undefined : list.selectionBox}
              onSelect={onSelectionChanged}
              onSelectAll={deviceBulkSelection}
              navigateOnClick={navigateOnClick}
              hideRtd={!isRtdVisible}
              rowAction={deviceRowAction}
            />
          </DeviceSource>
        )}
        {!isLoading && rows.length === 0 && (
          <Placeholder role="status" iconName="search" title={translate('DEVICE.LIST.NO_MATCH')} />
        )}
        {isWide && hasSelection && pickAnAction && (
          <aside>
            {selectionNotes}
            {pickAnAction}
          </aside>
        )}
      </div>
      <DevicesSelectionPopup
        selectedDevices={selectedDevices}
        isVisible={hasSelection && Boolean(onActionButtonClicked || (pickAnAction && !isWide))}
        onDone={selectNothing}
        overrideAction={onActionButtonClicked ?? (() => setMobileSelectionOpened(true))}
      >
        {selectionNotes}
      </DevicesSelectionPopup>
      <Modal
        show={isMobileSelectionOpened && hasSelection && !isWide}
        onCloseClick={() => setMobileSelectionOpened(false)}
        title={translate('EDIT_COLUMN.DEVICES', { count: selectedDevices.length })}
      >
        {pickAnAction}
      </Modal>
    </div>
  );
}
