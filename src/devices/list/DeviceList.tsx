/*
 * Draws a list from devices that the host hands in and reports back what people change. The
 * devices pass through `useGivenDevices`, which yields the rows, the filters in force, the counts
 * and the selection; the filter bar and the rows are both drawn from that one result. A change of
 * filter, group or order, whether from the bar or from a column title, runs through
 * `filterUpdated`, which stores it first and then tells the host. Deselecting goes through
 * `deselect`, for the whole selection or for the hidden part of it.
 */
import '../devices.labels.texts';
import '../bulk/bulk.texts';
import type { ReactNode } from 'react';
import { OutcomeCard } from '@/components/outcome/OutcomeCard';
import { SelectionFrame } from '@/components/selection/SelectionFrame';
import type { DeviceCategory } from '@/domain/devices/facts/categoryService';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { translate } from '../devices.texts';
import { type ChosenDeviceFilters, defaultCategoryCodes } from '../listChoices';
import { DeviceSource } from '../row/DeviceSource';
import { trackOnManage } from '../row/trackOnManage';
import { endSelection } from '../selection/deviceEdits';
import { useClearedSelection } from '../selection/useClearedSelection';
import { type ChangedFilter, DeviceListFilters } from './DeviceListFilters';
import { DeviceRows } from './DeviceRows';
import { HeardCount } from './HeardCount';
import { SelectionNotes } from './SelectionNotes';
import { type GivenDevicesOptions, useGivenDevices } from './useGivenDevices';
import './DeviceList.css';

/**
 * `Partial` lets a host leave out the options of the hook; those without a default below, such as
 * `filters`, then reach the hook as undefined.
 */
interface DeviceListProps extends Partial<GivenDevicesOptions> {
  /**
   * Gets the complete filters after a change, not just the changed part. `activeCategory` is
   * undefined when none of the listed categories has the chosen id.
   */
  filterUpdatedCallback?: (
    filters: ChosenDeviceFilters & { activeCategory: DeviceCategory | undefined },
    /** Whether the host should act on it, as it does unless told otherwise. */
    notify: boolean,
  ) => void;
  /** What the devices answer, apart from their order: those of another question begin at the top. */
  question?: string;
  /**
   * While this is set, neither rows nor the placeholder are drawn, so that a load under way isn't
   * taken for an empty result.
   */
  isLoading?: boolean;
  /** Another search is under way: `devices` answer the former one. */
  isFormer?: boolean;
  /** These are the first of many: counts of them would be taken for the whole. */
  isCut?: boolean;
  /**
   * Takes the boxes from the rows and from the titles alike, since both go by whether
   * `selectionBox` is defined.
   */
  hideCheckbox?: boolean;
  navigateOnClick?: boolean;
  /**
   * Handed on inverted as `hideRtd`, so a host that leaves it out gets no delay column.
   */
  isRtdVisible?: boolean;
  /** The devices are from several sites. */
  showsSites?: boolean;
  /** The host's control in each row. */
  deviceRowAction?: (deviceId: number) => ReactNode;
  /** What the host offers for the selection. */
  pickAnAction?: (deviceIds: readonly number[]) => ReactNode;
  /** What the host does with the selection instead. */
  onActionButtonClicked?: () => void;
  /** Stands where there is no device to show. */
  placeholder?: ReactNode;
  /** The host's search, before the filters. */
  children?: ReactNode;
}

/** Shows devices that it is given, and says which of them are selected. It fetches none. */
export function DeviceList({
  devices = [],
  filterByCategories = defaultCategoryCodes,
  sortingByProperties,
  groupByOptions,
  statusFilterProperties = [],
  filters,
  disableFrontendFilters = false,
  onSelectionChanged,
  filterUpdatedCallback,
  question = '',
  isLoading = false,
  isFormer = false,
  isCut = false,
  hideCheckbox = false,
  navigateOnClick = false,
  isRtdVisible = false,
  showsSites = false,
  deviceRowAction,
  pickAnAction,
  onActionButtonClicked,
  placeholder = (
    <Placeholder role="status" iconName="search" title={translate('DEVICE.LIST.NO_MATCH')} />
  ),
  children,
}: DeviceListProps) {
  const list = useGivenDevices({
    devices,
    filterByCategories,
    sortingByProperties,
    groupByOptions,
    statusFilterProperties,
    filters,
    disableFrontendFilters,
    onSelectionChanged,
  });
  const { rows, activeFilters, categories, selectedDevices, deviceBulkSelection } = list;

  function filterUpdated(
    changes: Partial<ChosenDeviceFilters>,
    changedFilter?: ChangedFilter,
    notify = true,
  ): void {
    // Later keys win: a change of `{ sortByReverse: true }` turns the order round and keeps the
    // category, status and grouping as they were.
    const next = { ...activeFilters, ...changes };
    // Looked up by the id in `next`, because `activeFilters` still holds the values from before
    // the change.
    const activeCategory = categories.find(
      ({ category_id }) => category_id === next.activeCategoryId,
    );
    list.setActiveFilters(next);
    // Only a change that names its filter is tracked. Without a matching category the name of the
    // first one is sent, whereas the host's callback below still gets undefined.
    if (changedFilter) {
      trackOnManage('MANAGE_SET_QUERY_OPTIONS', {
        sort_by: next.sortBy.name,
        filter_by: (activeCategory ?? categories[0])?.name,
        group_by: next.groupBy.name,
        changed_filter: changedFilter,
      });
    }
    filterUpdatedCallback?.({ ...next, activeCategory }, notify);
  }

  // The host hears of it once for the whole batch, without ids, and only after `endSelection` has
  // been called.
  function deselect(deviceIds: readonly number[]): void {
    endSelection(deviceIds, list.getDevice);
    onSelectionChanged?.();
  }
  // Built anew in each render, so it covers the devices selected at that time. The end of the
  // selection frame and `useClearedSelection` share it.
  const selectNothing = () => deselect(selectedDevices);
  useClearedSelection(selectNothing);

  // Counts different sites, not devices: selected devices with the `agent_id` 5, 5 and 7 give 2.
  const siteCount = new Set(selectedDevices.map((id) => list.getDevice(id)?.agent_id)).size;
  const spinnerMessage = translate('MANAGE.FETCHING_DEVICES_AGENTS', {
    entity: translate('DEVICES'),
  });
  // With `isCut`, the filters get no counts and `HeardCount` gets no rows, so it announces
  // nothing. The filters also go without counts when no devices were given at all.
  return (
    <DeviceSource value={list.getDevice}>
      <div className="tvx-device-list" aria-busy={isFormer}>
        <SelectionFrame
          hasSelection={selectedDevices.length > 0}
          title={translate('EDIT_COLUMN.DEVICES', { count: selectedDevices.length })}
          detail={
            <>
              {showsSites && (
                <small>{translate('DEVICE.LIST.ON_SITES', { count: siteCount })}</small>
              )}
              <SelectionNotes rows={rows} selectedDevices={selectedDevices} onDeselect={deselect} />
            </>
          }
          column={pickAnAction?.(selectedDevices)}
          onEnd={selectNothing}
          onChooseAction={onActionButtonClicked}
        >
          <div className="tvx-device-list__tools">
            {children}
            <DeviceListFilters
              filters={activeFilters}
              categories={categories}
              statusFilters={statusFilterProperties}
              sortChoices={list.sortChoices}
              groupChoices={list.groupChoices}
              counts={devices.length > 0 && !isCut ? list.counts : undefined}
              onChange={filterUpdated}
            />
          </div>
          <OutcomeCard />
          <HeardCount rows={isCut ? [] : rows} />
          {isLoading && (
            <LoadingBox loading width="100%" center="both" bottomText={spinnerMessage} />
          )}
          {!isLoading && rows.length > 0 && (
            <DeviceRows
              rows={rows}
              question={question}
              groupedBy={activeFilters.groupBy.name}
              order={activeFilters}
              sortChoices={list.sortChoices}
              onSort={(order) => filterUpdated(order, 'sort')}
              selectionBox={hideCheckbox ? undefined : list.selectionBox}
              onSelect={onSelectionChanged}
              onSelectAll={deviceBulkSelection}
              navigateOnClick={navigateOnClick}
              hideRtd={!isRtdVisible}
              showsSites={showsSites}
              rowAction={deviceRowAction}
            />
          )}
          {!isLoading && rows.length === 0 && placeholder}
        </SelectionFrame>
      </div>
    </DeviceSource>
  );
}
