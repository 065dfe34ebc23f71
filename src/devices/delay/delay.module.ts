/*
 * Declares the route of the delay history with its three address parameters; the screen is
 * imported when the route is opened. The label import is there for its effect, as title names its
 * key.
 */
import './delay.labels.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'device-delay',
  states: [
    {
      name: 'app.agent.detail.rtd_chart',
      url: '/delay?period&from&until',
      params: { period: inAddress, from: inAddress, until: inAddress },
      title: 'DEVICE.DELAY.AND_HISTORY',
      hasOwnHeader: true,
      scroll: false,
      component: async () => (await import('./DelayScreen')).DelayScreen,
      access: { isEntry: true },
    },
  ],
};
