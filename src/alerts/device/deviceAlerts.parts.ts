import './deviceAlerts.texts';
import { showsAlerts, showsConfigurations } from '@/devices/detail/deviceRights';
import { maySeeSensors } from '@/domain/people/userRights';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';

const offersSensors = () => maySeeSensors(inject('userService').getUser()) === true;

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
      isShown: offersSensors,
      component: async () => (await import('./TcpAlerts')).TcpAlerts,
    },
    {
      id: 'sensors',
      order: 40,
      isBeside: true,
      isShown: offersSensors,
      component: async () => (await import('./sensors/SensorAlerts')).SensorAlerts,
    },
  ],
};
