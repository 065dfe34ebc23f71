import type { Feature } from '@/platform/feature';
import { translate } from '@/platform/texts';
import { showsLivePing } from '../detail/deviceRights';

export const feature: Feature = {
  name: 'live-ping',
  deviceActions: [
    {
      id: 'live-ping',
      icon: 'live-ping',
      label: 'DEVICE.DETAILS.RTD.PING_NOW',
      group: 'now',
      isShown: showsLivePing,
      hint: () => translate('DEVICE.DETAILS.RTD.PING_NOW_HINT'),
      urgency: ({ isOnline }) => (isOnline ? 3 : 1),
      run: async (device) => (await import('./openLivePing')).openLivePing(device),
    },
  ],
};
