/*
 * Offers the configuration tab where showsConfigurations allows it, and loads its code when the
 * component is asked for.
 */
import './backups.texts';
import type { Parts } from '@/platform/feature';
import { showsConfigurations } from '../detail/deviceRights';

export const parts: Parts = {
  deviceTabs: [
    {
      key: 'configuration',
      label: 'DEVICE.DETAILS.CONFIGURATION',
      isOffered: showsConfigurations,
      purpose: 'configuration-management',
      component: async () => (await import('./ConfigurationTab')).ConfigurationTab,
    },
  ],
};
