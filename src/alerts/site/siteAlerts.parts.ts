/*
 * Adds the alerts tab to a site and two cards to its alerts page, one for the network and one for
 * shared alerts.
 */
import './siteAlerts.labels.texts';
import type { Parts } from '@/platform/feature';
import { isWatchedByShared } from './isWatchedByShared';

export const parts: Parts = {
  siteTabs: [{ state: 'app.agent.alerts', label: 'SITE.ALERTS' }],
  siteAlertSections: [
    {
      id: 'network',
      order: 0,
      isShown: () => true,
      component: async () => (await import('./NetworkAlerts')).NetworkAlerts,
    },
    {
      id: 'shared',
      order: 10,
      isBeside: true,
      isShown: isWatchedByShared,
      // Loaded on demand, like the network card.
      component: async () => (await import('../shared/SharedAlertsOfSite')).SharedAlertsOfSite,
    },
  ],
};
