import type { Device } from '@/domain/devices/Device';
import type { DeviceCategory } from '@/domain/devices/facts/categoryService';
import type { ChosenDeviceFilters } from '../listChoices';
import { belongsTo } from './belongsTo';
import { type DeviceRow, groupDevices } from './deviceGrouping';
import { sortGivenDevices } from './deviceSorting';

interface GivenDevices {
  devicesList: readonly Device[];
  /** The same with headers of groups between them; absent without groups. */
  groupArray?: readonly DeviceRow[];
}

/**
 * The rows of a list that is given its devices. A host that has narrowed and ordered them already
 * leaves out the categories.
 */
export function listGivenDevices(
  devices: readonly Device[],
  filters: ChosenDeviceFilters,
  categories?: readonly DeviceCategory[],
): GivenDevices {
  const { sortBy, sortByReverse, activeCategoryId, activeStatusFilter, groupBy } = filters;
  let devicesList = activeStatusFilter ? devices.filter(activeStatusFilter.filterFn) : devices;
  if (categories) {
    const category = categories.find(({ category_id }) => category_id === activeCategoryId);
    const sorted = sortGivenDevices(devicesList, sortBy.property, sortByReverse);
    devicesList = sorted.filter(belongsTo(category));
  }
  if (!groupBy.property) return { devicesList };
  return { devicesList, groupArray: groupDevices(devicesList, groupBy.property) };
}
