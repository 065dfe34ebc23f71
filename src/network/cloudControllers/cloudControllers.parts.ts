/*
 * Adds a card to the settings of a site and a section to the page of a device. The checks are
 * loaded at once, the components only on demand.
 */
import type { Parts } from '@/platform/feature';
import { showsCloudControllers } from '../beyondSite';
import { serviceOfDevice } from './serviceOfDevice';

export const parts: Parts = {
  siteSettingSections: [
    {
      id: 'cloud-controllers',
      order: 62,
      isShown: showsCloudControllers,
      component: async () => (await import('./ControllersCard')).ControllersCard,
    },
  ],
  deviceSections: [
    {
      id: 'cloud-controller',
      order: 41,
      // Without the second check the section would be kept for devices on which DeviceConnection
      // draws nothing.
      isShown: (device) => showsCloudControllers() && serviceOfDevice(device) !== undefined,
      component: async () => (await import('./DeviceConnection')).DeviceConnection,
    },
  ],
};
