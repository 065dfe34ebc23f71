/*
 * Adds a section to the page of a device that is a controller of Zigbee or Cresnet nodes.
 */
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';
import type { NodeKind } from './siteControllers';

const controls = ({ id }: Device, kind: NodeKind): boolean | undefined => {
  const controllers = inject('deviceService').data[`${kind}Controller`] ?? [];
  // Two things must hold: the dashboard's tile for the kind is set, and this device is among the
  // controllers of that kind. A missing list of controllers counts as empty.
  return store.getState().dashboard.tiles[kind] && controllers.some((one) => one.id === id);
};

export const parts: Parts = {
  deviceSections: [
    {
      id: 'zigbee',
      order: 10,
      isShown: (device) => controls(device, 'zigbee'),
      component: async () => (await import('./NodesTile')).ZigbeeNodes,
    },
    {
      id: 'cresnet',
      order: 10,
      isShown: (device) => controls(device, 'cresnet'),
      component: async () => (await import('./NodesTile')).CresnetNodes,
    },
  ],
};
