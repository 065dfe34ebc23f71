/*
 * Adds the history as a wide section for devices without `isDummy`, its code loaded on demand.
 */
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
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
