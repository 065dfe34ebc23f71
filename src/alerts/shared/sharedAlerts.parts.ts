/*
 * Offers the shared alerts as a tab of the alerts menu and as a section among a device's alerts,
 * each under its own condition. The components load on demand, the texts at once.
 */
import './sharedAlerts.texts';
import { showsSharedAlerts } from '@/devices/detail/deviceRights';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  alertsMenu: [
    {
      menu: 'shared_alerts',
      label: 'SHARED_ALERTS_MODULE.TITLE',
      isOffered: ({ sharedAlerts }) => sharedAlerts,
      // Stays undefined, not 0, while `event_profiles` is missing.
      count: ({ event_profiles }) => event_profiles?.length,
      component: async () => (await import('./SharedAlertsTab')).SharedAlertsTab,
    },
  ],
  deviceAlertSections: [
    {
      id: 'shared',
      order: 10,
      isBeside: true,
      isShown: showsSharedAlerts,
      component: async () => (await import('./SharedAlertsOfDevice')).SharedAlertsOfDevice,
    },
  ],
};
