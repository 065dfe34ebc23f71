import './detail.labels.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

/** Every address of a device leads to the same page. */
const page = {
  title: 'DEVICE.DETAILS.DEVICE_DETAILS',
  hasOwnHeader: true,
  scroll: false,
  component: async () => (await import('./DeviceScreen')).DeviceScreen,
} as const;

export const feature: Feature = {
  name: 'device-detail',
  states: [
    {
      name: 'app.agent.detail',
      url: '/device/:device_id?tab&port',
      params: { tab: inAddress, port: inAddress },
      ...page,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.detail.dummy',
      url: '/by-hand',
      ...page,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.detail.basic',
      url: '/basic',
      ...page,
    },
  ],
};
