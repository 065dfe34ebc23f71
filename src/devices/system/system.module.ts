/*
 * Offers the system tab as a device feature; SystemTab itself is imported only when component is
 * called.
 */
import type { Feature } from '@/platform/feature';
import { showsSystem } from '../detail/deviceRights';

export const feature: Feature = {
  name: 'device-system',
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
