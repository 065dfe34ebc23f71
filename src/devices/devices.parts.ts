/*
 * Adds the device list to the tabs of a site and the discovery card, loaded on demand, to its
 * settings.
 */
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  siteTabs: [
    {
      state: 'app.agent.devices',
      label: 'DEVICES',
    },
  ],
  siteSettingSections: [
    {
      id: 'discovery',
      order: 20,
      isShown: () => true,
      component: async () => (await import('./discovery/DiscoveryCard')).DiscoveryCard,
    },
  ],
};
