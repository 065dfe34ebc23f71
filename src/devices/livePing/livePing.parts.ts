/*
 * Describes live ping as a device action that is shown only where there is an address to ping. The
 * dialog's script is loaded through `neededScript` when the action runs.
 */
import { neededScript } from '@/components/neededScript';
import type { Parts } from '@/platform/feature';
import { canReach } from '../actions/actionRights';
import { showsLivePing } from '../detail/deviceRights';
import { translate } from './livePing.texts';

export const parts: Parts = {
  deviceActions: [
    {
      id: 'live-ping',
      icon: 'live-ping',
      label: 'DEVICE.DETAILS.RTD.PING_NOW',
      group: 'now',
      isShown: (device) => showsLivePing(device) && Boolean(device.ip_addresses?.length),
      right: canReach,
      hint: () => translate('DEVICE.DETAILS.RTD.PING_NOW_HINT'),
      // The same for each device, whether it is online or not.
      urgency: () => 3,
      run: async (device) =>
        (await neededScript(() => import('./openLivePing'))).openLivePing(device),
    },
  ],
};
