/*
 * Puts the alerts settings into the setup part of the menu.
 */
import './alerts.labels.texts';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'alerts',
  menu: [
    {
      state: 'app.alerts_settings',
      label: 'SIDEMENU.SETUP.ALERTS_SETTINGS',
      icon: 'alert-settings',
      isSetup: true,
      isVisible: ({ alertsSettings }) => alertsSettings,
      // Just 'ALL' counts as on; with any other level a daily digest changes nothing.
      description: ({ alert_level, dailyDigestAlert }) =>
        alert_level === 'ALL'
          ? { text: dailyDigestAlert ? 'DIGEST_ENABLED' : 'ENABLED' }
          : { text: 'DISABLED', isWarning: true },
    },
  ],
};
