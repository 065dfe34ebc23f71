import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { isFoundIn } from '@/platform/pastedText';

/** The devices of the open site that somebody could connect to now. */
export const reachableDevices = (): Device[] =>
  inject('entitiesService').getDevicesWithRules({ protocol: 'IP', isOnline: true }, true);

/** By anything that people know a device by, in capitals or not. */
export function matching(devices: readonly Device[], text: string): Device[] {
  if (!text) return [];
  const matches = (value: unknown): boolean =>
    Array.isArray(value)
      ? value.some(matches)
      : ['string', 'number'].includes(typeof value) && isFoundIn(String(value), text);
  return devices.filter((device) =>
    [
      device.ip,
      device.name,
      device.mac,
      device.computed_location,
      device.enriched_vendor?.name,
      device.enriched_model,
      device.customer_name,
      device.ip_addresses,
    ].some(matches),
  );
}
