import { deviceItems } from '@/domain/core/presentation/deviceItems';
import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { isShut } from './controllerDetails';

const isController = (device: Device) =>
  Boolean(deviceItems(device, inject('userService').getUser()).networkController);

export const parts: Parts = {
  deviceSections: [
    {
      id: 'network-controller',
      order: 20,
      isWide: true,
      isShown: isController,
      component: async () => (await import('./NetworkControllerCard')).NetworkControllerCard,
    },
    {
      id: 'network-controller-sections',
      order: 20,
      isWide: true,
      isShown: (device) => isController(device) && !isShut(device),
      component: async () => (await import('./ControllerSections')).ControllerSections,
    },
  ],
};
