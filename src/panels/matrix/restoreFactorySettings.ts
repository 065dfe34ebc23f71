import { askAbout } from '@/devices/actions/askAbout';
import { lookAgain } from '@/devices/actions/lookAgain';
import { noteRestart } from '@/devices/actions/restarts';
import { sendWithLoader } from '@/devices/actions/sendWithLoader';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { translate } from '../panels.texts';
import { hostOf } from './endpointHost';

const TEXTS = 'DEVICE.DETAILS.WYRESTORM.RESTORE.POPUP';

export async function restoreFactorySettings(device: Device): Promise<void> {
  const isSure = await askAbout(device, `${TEXTS}.DESCRIPTION`, {
    type: 'negative',
    iconClass: 'notice2',
    title: translate(`${TEXTS}.TITLE`),
    okText: translate(`${TEXTS}.OK_BUTTON`),
    okType: 'tvx-destructive',
  });
  const host = hostOf(device);
  if (!isSure || !host) return;
  const isAccepted = await sendWithLoader(
    () => inject('outletService').performOutletFactoryReset(host.controller.id, host.outlet.id),
    {
      loading: `${TEXTS}.RESTORING`,
      done: `${TEXTS}.RESTORED`,
      failed: `${TEXTS}.UNABLE_RESTORE`,
    },
  );
  if (isAccepted) noteRestart([device]);
  lookAgain([host.controller, device]);
}
