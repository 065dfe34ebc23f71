/*
 * Lists the system tab among the parts and loads its texts at once, but SystemTab only on demand.
 */
import './system.texts';
import type { Parts } from '@/platform/feature';
import { showsSystem } from '../detail/deviceRights';

export const parts: Parts = {
  deviceTabs: [
    {
      key: 'system',
      label: 'DEVICE.DETAILS.SYSTEM',
      isOffered: showsSystem,
      purpose: 'os-management',
      component: async () => (await import('./SystemTab')).SystemTab,
    },
  ],
};
