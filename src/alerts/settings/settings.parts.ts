/*
 * Puts the page for personal alerts into the alerts menu; its code is loaded when the component is
 * asked for.
 */
import './settings.texts';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  alertsMenu: [
    {
      menu: 'personal_alerts',
      label: 'ALERTS_SETTINGS.PERSONAL_ALERTS.TITLE',
      shortLabel: 'ALERTS_SETTINGS.PERSONAL_ALERTS.MOBILE_TITLE',
      component: async () => (await import('./PersonalAlerts')).PersonalAlerts,
    },
  ],
};
