/*
 * Registers one wide device section that is always shown, with its component imported only on
 * request.
 */
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'device-trouble',
  deviceSections: [
    {
      id: 'state',
      order: 0,
      isWide: true,
      fillsRow: true,
      isShown: () => true,
      component: async () => (await import('./DeviceState')).DeviceState,
    },
  ],
};
