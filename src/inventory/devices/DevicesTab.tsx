/*
 * Puts together the device table of the inventory: counts on top, then the table with its search,
 * filters, column choice and actions for ticked rows. useInventoryList holds the state that they
 * share. The header and the filter bar both call its choose, and the list that it returns feeds
 * the table. Changes made in cells and panels come back through the context around it all.
 */
import '../columns.texts';
import { useMemo } from 'react';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { SelectionPanel } from '@/components/table/SelectionPanel';
import { type ServedColumn, ServedTable } from '@/components/table/ServedTable';
import { maySaveFilters } from '@/domain/people/userRights';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { InventoryFilterBar, SavableFilters } from '../savedFilters/InventoryFilterBar';
import { nothingLeft } from '../savedFilters/nothingLeft';
import { useInventoryList } from '../useInventoryList';
import { DeviceActionsCell } from './DeviceActionsCell';
import { DeviceRowsContext } from './DeviceRowsContext';
import { DevicesHeader } from './DevicesHeader';
import { deviceCells } from './deviceCells';
import { deviceColumns } from './deviceColumns';
import { searchedDevices } from './deviceQueries';
import { translate } from './deviceTable.texts';
import { deviceTiles } from './deviceTiles';
import { inventoryRows } from './inventoryRows';
import { TickedDevices } from './TickedDevices';

/**
 * Each column gets its cell by its id, so a column needs an entry of the same id in deviceCells.
 * This happens once, outside the component, so a new render does not make new column objects.
 */
const declared = deviceColumns.map((column) => ({ ...column, cell: deviceCells[column.id] }));

/**
 * Kept apart from the declared columns, so it is no part of what useInventoryList handles. Its
 * title is empty because the column is narrow; the label names it instead.
 */
const actionsColumn: ServedColumn<SearchedDevice> = {
  id: 'actions',
  title: '',
  label: translate('DEVICE_ACTIONS.TITLE'),
  width: 56,
  pinned: 'right',
  cell: (device) => <DeviceActionsCell device={device} />,
};

const initial = { sortBy: [{ id: 'agentName', desc: false }] };

/** The devices of all sites of the account. */
export function DevicesTab() {
  // Both rights are worked out from the current user. Saving needs a result of exactly true, so
  // any other answer of maySaveFilters counts as a no.
  const { mayFilter, maySave } = useLive(() => {
    const user = inject('userService').getUser();
    return {
      mayFilter: Boolean(user.features.can_create_custom_filter),
      maySave: maySaveFilters(user) === true,
    };
  });
  // What is left in choice is the chosen tile, the saved filter and the function that changes
  // them.
  const { list, columns, onColumnsChange, ...choice } = useInventoryList({
    entity: 'device',
    columns: declared,
    tiles: deviceTiles,
    initial,
    search: searchedDevices,
  });
  // The actions always come last. The memo keeps the same array until the columns themselves
  // change.
  const shown = useMemo(() => [...columns, actionsColumn], [columns]);
  // Without this provider the context would fall back to its default functions, which do nothing,
  // and the rows would not learn of changes made beside them.
  return (
    <DeviceRowsContext value={inventoryRows}>
      <DevicesHeader {...choice} list={list} mayFilter={mayFilter} />
      <SavableFilters>
        <ServedTable
          aria-label={translate('INVENTORY_DASHBOARD.DEVICES.HEADER.TOTAL')}
          search={translate('INVENTORY_DASHBOARD.DEVICES.SEARCH')}
          list={list}
          columns={shown}
          onColumnsChange={onColumnsChange}
          openRow={useRowPanels().openRow}
          empty={
            <Placeholder
              iconName="devices"
              title={translate('INVENTORY_DASHBOARD.DEVICES.NONE')}
              hint={translate('INVENTORY_DASHBOARD.DEVICES.NONE_HINT')}
            />
          }
          notFound={nothingLeft(choice.savedFilter, list.view.filters, deviceColumns)}
          actions={
            <SelectionPanel
              list={list}
              title={translate('INVENTORY_DASHBOARD.DEVICES.SELECTED', {
                count: list.selected.length,
              })}
            >
              <TickedDevices list={list} />
            </SelectionPanel>
          }
          tools={
            <InventoryFilterBar
              entity="DEVICE"
              columns={deviceColumns}
              view={list.view}
              savedFilter={choice.savedFilter}
              maySave={maySave}
              onChoose={choice.choose}
            />
          }
        />
      </SavableFilters>
    </DeviceRowsContext>
  );
}
