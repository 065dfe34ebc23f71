import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { DeviceData } from './deviceData';

/** The figures on the site's tiles, over the devices that lists show. */
export function countDevices({ dashboard }: DeviceData): void {
  const devices = inject('entitiesService').getDevicesWithRules();
  Object.assign(dashboard, countByStatus(devices));
  dashboard.vital = countByStatus(devices.filter(({ vital }) => vital));
}

/** Devices that nobody watches, or that were cut off on purpose, are neither online nor offline. */
const countByStatus = (devices: readonly Device[]) => ({
  all: devices.length,
  online: devices.filter(({ isOnline }) => isOnline).length,
  offline: devices.filter(({ isOnline }) => isOnline === false).length,
});
