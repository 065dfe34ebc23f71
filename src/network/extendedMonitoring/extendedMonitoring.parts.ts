/*
 * Adds the card to the site's settings where showsOutsideHosts allows it, with its code loaded on
 * demand.
 */
import type { Parts } from '@/platform/feature';
import { showsOutsideHosts } from '../beyondSite';

export const parts: Parts = {
  siteSettingSections: [
    {
      id: 'extended-monitoring',
      order: 61,
      isShown: showsOutsideHosts,
      component: async () => (await import('./ExtendedMonitoringCard')).ExtendedMonitoringCard,
    },
  ],
};
