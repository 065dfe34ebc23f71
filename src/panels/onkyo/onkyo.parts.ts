/*
 * Declares two device sections that share the isOnkyo test. Each imports its component when its
 * function is called, not when this list is loaded.
 */
import type { Parts } from '@/platform/feature';
import { isOnkyo } from '../controls/makers';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'onkyo-zones',
      order: 20,
      isWide: true,
      isShown: isOnkyo,
      component: async () => (await import('./OnkyoZones')).OnkyoZones,
    },
    {
      id: 'onkyo-receiver',
      order: 20,
      isWide: true,
      isShown: isOnkyo,
      component: async () => (await import('./OnkyoReceiver')).OnkyoReceiver,
    },
  ],
};
