import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';
import { hasDelay } from './hasDelay';

export const feature: Feature = {
  name: 'device-delay',
  states: [
    {
      name: 'app.agent.detail.rtd_chart',
      url: '/delay?period&until',
      params: { period: inAddress, until: inAddress },
      title: 'DEVICE.DELAY.AND_HISTORY',
      hasOwnHeader: true,
      scroll: false,
      component: async () => (await import('./DelayScreen')).DelayScreen,
      access: { isEntry: true },
    },
  ],
  deviceSections: [
    {
      id: 'delay',
      order: 10,
      isWide: true,
      fillsRow: true,
      isShown: hasDelay,
      component: async () => (await import('./DelayCard')).DelayCard,
    },
  ],
  deviceAlertSections: [
    {
      id: 'delay',
      order: 20,
      isShown: hasDelay,
      component: async () => (await import('./DelayAlert')).DelayAlert,
    },
  ],
};
