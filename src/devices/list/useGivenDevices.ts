import { useMemo, useState } from 'react';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { liveChanged, useLive } from '@/platform/live';
import { isInsideSite } from '../isInsideSite';
import {
  type ChosenDeviceFilters,
  type DeviceStatusFilter,
  type GroupChoice,
  getGroupChoices,
  getSortChoices,
  type SortChoice,
} from '../listChoices';
import { trackOnManage } from '../row/trackOnManage';
import { countDevices } from './countDevices';
import { plainRow } from './deviceGrouping';
import { listGivenDevices } from './listGivenDevices';
import { selectionBoxOf } from './selectionBox';

export interface GivenDevicesOptions {
  devices: readonly Device[];
  filterByCategories: readonly string[];
  sortingByProperties: readonly SortChoice[] | undefined;
  groupByOptions: readonly GroupChoice[] | undefined;
  statusFilterProperties: readonly DeviceStatusFilter[];
  /** Chosen already, where the host keeps it in its address. */
  filters: ChosenDeviceFilters | undefined;
  /** The host has narrowed and ordered the devices already. */
  disableFrontendFilters: boolean;
  /** Told without a device when several have changed at once. */
  onSelectionChanged: ((deviceId?: number, isSelected?: boolean) => void) | undefined;
}

/** What is chosen for a list that is given its devices, and what follows from it. */
export function useGivenDevices(options: GivenDevicesOptions) {
  const { devices, statusFilterProperties: statusFilters, onSelectionChanged } = options;
  const [choices] = useState(() => ({
    sortChoices: options.sortingByProperties ?? getSortChoices(),
    groupChoices: options.groupByOptions ?? getGroupChoices(isInsideSite()),
    categories: inject('categoryService').getCategories(options.filterByCategories),
  }));
  const { sortChoices, groupChoices, categories } = choices;
  const [ownFilters, setActiveFilters] = useState<ChosenDeviceFilters>(() => ({
    sortBy: sortChoices[0] as SortChoice,
    sortByReverse: false,
    activeCategoryId: 0,
    activeStatusFilter: undefined,
    groupBy: groupChoices[0] as GroupChoice,
  }));

  const activeFilters = options.filters ?? ownFilters;

  const getDevice = useMemo(() => {
    const byId = new Map(devices.map((device) => [device.id, device]));
    return (id: number) => byId.get(id);
  }, [devices]);
  const read = () =>
    listGivenDevices(
      devices,
      activeFilters,
      options.disableFrontendFilters ? undefined : categories,
    );
  // The marks on the devices are the selection, also when the host hands in a new list.
  const list = useLive(() => {
    const { devicesList, groupArray = devicesList } = read();
    const selectedDevices = devices.filter(({ selected }) => selected).map(({ id }) => id);
    return {
      rows: groupArray.map(plainRow),
      // Of a host that narrows them itself only the devices of the present choice are here.
      counts: options.disableFrontendFilters
        ? undefined
        : countDevices(devices, activeFilters, { categories, statusFilters }),
      selectedDevices,
      selectionBox: selectionBoxOf(selectedDevices.length, devices.length),
    };
  });

  /** Only a full box clears: one that is partly ticked takes in everything that is shown. */
  function deviceBulkSelection(): void {
    const { devicesList } = read();
    const selectedAll = list.selectionBox !== 'ticked';
    trackOnManage('MANAGE_SELECT_ALL', { operation: selectedAll ? 'Select All' : 'Deselect All' });
    for (const device of devicesList) device.selected = selectedAll;
    onSelectionChanged?.();
    liveChanged();
  }

  return { ...list, ...choices, activeFilters, setActiveFilters, getDevice, deviceBulkSelection };
}
