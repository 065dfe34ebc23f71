import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'device-detail',
  states: [
    {
      name: 'app.agent.detail',
      url: '/device/:device_id?tab',
      params: { tab: inAddress },
      title: 'DEVICE.DETAILS.DEVICE_DETAILS',
      hasOwnHeader: true,
      scroll: false,
      component: async () => (await import('./DeviceScreen')).DeviceScreen,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.detail.dummy',
      url: '/by-hand',
      title: 'DEVICE.DETAILS.DEVICE_DETAILS',
      hasOwnHeader: true,
      scroll: false,
      component: async () => (await import('./DeviceScreen')).DeviceScreen,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.detail.basic',
      url: '/basic',
      title: 'DEVICE.DETAILS.DEVICE_DETAILS',
      hasOwnHeader: true,
      scroll: false,
      component: async () => (await import('./DeviceScreen')).DeviceScreen,
    },
  ],
  deviceSections: [
    {
      id: 'history',
      order: 50,
      isWide: true,
      isShown: ({ isDummy }) => !isDummy,
      component: async () => (await import('../history/DeviceHistory')).DeviceHistory,
    },
  ],
};
