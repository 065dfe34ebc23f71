/*
 * Adds the delay card and the delay alert to the device's sections, both shown under the same
 * hasDelay condition and imported when needed.
 */
import type { Parts } from '@/platform/feature';
import { hasDelay } from './hasDelay';

export const parts: Parts = {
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
