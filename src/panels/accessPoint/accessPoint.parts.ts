import { deviceItems } from '@/domain/core/presentation/deviceItems';
import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';

const isAccessPoint = (device: Device) =>
  Boolean(deviceItems(device, inject('userService').getUser()).accessPoint);
const isUnlocked = (device: Device) =>
  isAccessPoint(device) && !device.isLocked('device-management');

export const parts: Parts = {
  deviceSections: [
    {
      id: 'access-point',
      order: 20,
      isWide: true,
      isShown: isAccessPoint,
      component: async () => (await import('./AccessPointCard')).AccessPointCard,
    },
    {
      id: 'access-point-clients',
      order: 20,
      isWide: true,
      isShown: isUnlocked,
      component: async () => (await import('./ClientsCard')).ClientsCard,
    },
    {
      id: 'access-point-reboots',
      order: 20,
      isWide: true,
      isShown: isUnlocked,
      component: async () => (await import('./RebootsCard')).RebootsCard,
    },
    {
      id: 'access-point-packets',
      order: 20,
      isWide: true,
      isShown: isUnlocked,
      component: async () => (await import('./PacketsCard')).PacketsCard,
    },
  ],
};
