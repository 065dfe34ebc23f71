import { inject } from '@/platform/injector';
import type { DeviceData } from './deviceData';

/** The figures on the site's tiles, over the devices that lists show. */
export function countDevices({ dashboard }: DeviceData): void {
  const devices = inject('entitiesService').getDevicesWithRules();
  const vital = devices.filter((device) => device.vital);
  dashboard.all = devices.length;
  dashboard.online = devices.filter(({ isOnline }) => isOnline).length;
  dashboard.vital = {
    all: vital.length,
    online: vital.filter(({ isOnline }) => isOnline).length,
  };
}
