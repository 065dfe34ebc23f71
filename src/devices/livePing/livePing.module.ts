/*
 * Describes live ping as an action on a device. The dialog's script is imported only when the
 * action runs, and `openLivePing` then explains itself if no ping is possible.
 */
import type { Device } from '@/domain/devices/Device';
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
      // Elsewhere it would only say that it can't be done.
      urgency: (device) => (answersPings(device) ? 3 : 0),
      run: async (device) => (await import('./openLivePing')).openLivePing(device),
    },
  ],
};

/**
 * Needs a device that is online, an agent that can be reached and at least one address.
 */
const answersPings = (device: Device): boolean =>
  Boolean(device.isOnline && device.isAgentReachable() && device.ip_addresses?.length);
