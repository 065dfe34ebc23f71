/*
 * Registers an alerts tab for devices whose one section is the alert profile; both are offered
 * unconditionally and imported only when `component` runs.
 */
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'device-alerts',
  deviceTabs: [
    {
      key: 'alerts',
      label: 'DEVICE.ALERTS.TITLE',
      isOffered: () => true,
      component: async () => (await import('./DeviceAlerts')).DeviceAlerts,
    },
  ],
  deviceAlertSections: [
    {
      id: 'profile',
      order: 0,
      isShown: () => true,
      component: async () => (await import('./DeviceProfile')).DeviceProfile,
    },
  ],
};
