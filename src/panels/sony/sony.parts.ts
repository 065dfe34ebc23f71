/*
 * Declares two device sections that share the isSony test. The second takes its component from the
 * common controls, and both are imported when asked for.
 */
import type { Parts } from '@/platform/feature';
import { isSony } from '../controls/makers';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'sony-controls',
      order: 20,
      isWide: true,
      isShown: isSony,
      component: async () => (await import('./SonyControls')).SonyControls,
    },
    {
      id: 'sony-product',
      order: 20,
      isWide: true,
      isShown: isSony,
      component: async () => (await import('../controls/ProductCard')).ProductCard,
    },
  ],
};
