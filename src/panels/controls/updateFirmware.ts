/*
 * Orders a firmware update for one device through its deviceService action, with messages for
 * progress, success and failure.
 */
import '../panels.texts';
import '@/devices/actions/actions.texts';
import { lookAgain } from '@/devices/actions/lookAgain';
import { noteRestart } from '@/devices/actions/restarts';
import { sendWithLoader } from '@/devices/actions/sendWithLoader';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { canUpdateFirmware } from './controlRights';

/** The device restarts with its new firmware. */
export async function updateFirmware(device: Device): Promise<void> {
  // Asks for the right again at the moment of sending; a refusal ends here without a message.
  if (canUpdateFirmware(device) !== true) return;
  const isAccepted = await sendWithLoader(
    () => inject('deviceService').performAction(device.id, 'update-firmware'),
    {
      loading: 'PANELS.FIRMWARE.UPDATING',
      done: 'PANELS.FIRMWARE.STARTED',
      failed: 'PANELS.FIRMWARE.FAILED',
    },
  );
  // Only an accepted order is noted as a restart, but the device is looked at again either way.
  if (isAccepted) noteRestart([device]);
  lookAgain([device]);
}
