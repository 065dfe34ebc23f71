import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';
import { showsLivePing } from '../detail/deviceRights';
import { translate } from './livePing.texts';

export const parts: Parts = {
  deviceActions: [
    {
      id: 'live-ping',
      icon: 'live-ping',
      label: 'DEVICE.DETAILS.RTD.PING_NOW',
      group: 'now',
      isShown: showsLivePing,
      hint: () => translate('DEVICE.DETAILS.RTD.PING_NOW_HINT'),
      // Elsewhere it would only say that it can't be done.
      urgency: (device) => (answersPings(device) ? 3 : 0),
      run: async (device) => (await import('./openLivePing')).openLivePing(device),
    },
  ],
};
const answersPings = (device: Device): boolean =>
  Boolean(device.isOnline && device.isAgentReachable() && device.ip_addresses?.length);
