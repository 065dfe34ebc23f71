import type { Device } from '@/domain/devices/Device';
import type { DeviceCategory } from '@/domain/devices/facts/categoryService';

/** A device that doesn't know the field belongs neither to "true" nor to "false". */
export const belongsTo =
  (category: DeviceCategory | undefined) =>
  (device: Device): boolean =>
    !category?.filter.key || device[category.filter.key] === category.filter.value;
