import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';

function isSony({ internal_type }: Device): boolean {
  const { isSonyAVR, isSonyAndroid, isSonySoundbar } = inject('internalTypeService');
  return isSonyAVR(internal_type) || isSonyAndroid(internal_type) || isSonySoundbar(internal_type);
}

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
