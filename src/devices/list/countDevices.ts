/*
 * Works out the numbers on the filter chips. Categories are counted among the devices with the
 * active status, and statuses among those in the active category, so each number tells what a
 * click would lead to.
 */
import type { Device } from '@/domain/devices/Device';
import type { DeviceCategory } from '@/domain/devices/facts/categoryService';
import type { ChosenDeviceFilters, DeviceStatusFilter } from '../listChoices';
import { belongsTo } from './belongsTo';

/** How many devices each choice would show while the others stay; "all" is all that were found. */
export interface DeviceCounts {
  categories: Record<DeviceCategory['category_id'], number>;
  statuses: Record<DeviceStatusFilter['value'], number>;
}

export interface CountedChoices {
  categories: readonly DeviceCategory[];
  statusFilters: readonly DeviceStatusFilter[];
}

export function countDevices(
  devices: readonly Device[],
  { activeCategoryId, activeStatusFilter }: ChosenDeviceFilters,
  { categories, statusFilters }: CountedChoices,
): DeviceCounts {
  const category = categories.find(({ category_id }) => category_id === activeCategoryId);
  // An id that no category has leaves category undefined, and belongsTo then lets every device
  // through.
  const inCategory = devices.filter(belongsTo(category));
  const withStatus = activeStatusFilter ? devices.filter(activeStatusFilter.filterFn) : devices;
  // With 5 devices, 2 of them offline, and the offline status active, a category with a key counts
  // among those 2, while one without a key shows 5.
  return {
    categories: Object.fromEntries(
      categories.map((one) => [
        one.category_id,
        one.filter.key ? withStatus.filter(belongsTo(one)).length : devices.length,
      ]),
    ),
    statuses: Object.fromEntries(
      statusFilters.map(({ value, filterFn }) => [value, inCategory.filter(filterFn).length]),
    ),
  };
}
