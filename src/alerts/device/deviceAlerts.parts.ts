/*
 * Declares the alerts tab of a device and the sections that fill it, each with a check that
 * decides whether it appears. The views are imported only when `component` is called, so reading
 * this list loads none of them.
 */
import './deviceAlerts.texts';
import { showsAlerts, showsConfigurations, showsSensors } from '@/devices/detail/deviceRights';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceTabs: [
    {
      key: 'alerts',
      label: 'DEVICE.ALERTS.TITLE',
      isOffered: showsAlerts,
      component: async () => (await import('./DeviceAlerts')).DeviceAlerts,
    },
  ],
  deviceAlertSections: [
    {
      id: 'profile',
      order: 0,
      // No right is checked here, since `showsAlerts` already decides on the tab around it.
      isShown: () => true,
      component: async () => (await import('./DeviceProfile')).DeviceProfile,
    },
    {
      id: 'configuration',
      order: 20,
      isShown: showsConfigurations,
      component: async () => (await import('./ConfigurationAlerts')).ConfigurationAlerts,
    },
    {
      id: 'tcp',
      order: 30,
      isBeside: true,
      isShown: showsSensors,
      component: async () => (await import('./TcpAlerts')).TcpAlerts,
    },
    {
      id: 'sensors',
      order: 40,
      isBeside: true,
      isShown: showsSensors,
      component: async () => (await import('./sensors/SensorAlerts')).SensorAlerts,
    },
  ],
};
