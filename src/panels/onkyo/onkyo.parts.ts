import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';

const isOnkyo = ({ internal_type }: Device) =>
  inject('internalTypeService').isOnkyoType(internal_type);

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
