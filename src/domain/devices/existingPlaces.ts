/*
 * Collects the zones and rooms already in use on the open site, each once and in alphabetical
 * order.
 */
import { inject } from '@/platform/injector';
import type { Device } from './Device';

const valuesOf = (read: (device: Device) => string | null | undefined): string[] => {
  // A device without a value gives an empty list, which flatMap drops.
  const values = inject('deviceService').data.devices.flatMap((device) => read(device) || []);
  return [...new Set(values)].sort((one, other) => one.localeCompare(other));
};

/** Where the devices of the open site stand. */
export const getExistingZones = () => valuesOf(({ details }) => details?.zone);
export const getExistingRooms = () => valuesOf(({ details }) => details?.room);
