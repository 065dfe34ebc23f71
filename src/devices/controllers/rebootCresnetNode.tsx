/*
 * Asks whether a Cresnet node should be restarted, and restarts it through its controller. The two
 * steps are separate, so the caller must await the first and go on just when it gives true. The
 * state of the controller is looked up at the moment of the restart, not taken from the screen.
 */
import { MessageText } from '@/kit/messages/MessageText';
import { translateMarkup } from '@/kit/messages/markup';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import type { CresnetNode } from '@/requests/devices/linkRecord';
import { askAbout } from '../actions/askAbout';
import { sendWithLoader } from '../actions/sendWithLoader';
import { translate } from './controllers.texts';

/** As long as people need to see that something was tried. */
const ATTEMPT = 1000;

export const isSureToReboot = ({ model }: CresnetNode): Promise<boolean> =>
  askAbout({ enriched_name: model }, 'CRESNET.REBOOT_ASK', {
    cssClass: 'tvx-reboot-popup',
    iconClass: 'alert-reboot',
    title: translate('CRESNET.REBOOT_TITLE'),
    okText: translate('CRESNET.REBOOT_SURE'),
  });

/** Restarts a node through its controller. Nothing is sent to one that can't be reached. */
export async function rebootCresnetNode(
  controllerId: number,
  { address }: CresnetNode,
): Promise<void> {
  const controller = inject('deviceService').getDevice(controllerId);
  // A controller that is no longer known ends here too, with an empty name in the message. Any
  // status other than ONLINE counts as out of reach.
  if (controller?.status !== 'ONLINE') return failToReach(controller?.enriched_name ?? '');
  const { rebootCresnetDevice } = inject('cresnetDeviceService');
  await sendWithLoader(() => rebootCresnetDevice(controllerId, address), {
    loading: 'CRESNET.REBOOTING',
    done: 'CRESNET.REBOOTED',
    failed: 'CRESNET.NOT_REBOOTED',
    tracks: ['DEVICE_REBOOT'],
  });
}

async function failToReach(name: string): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('CRESNET.REBOOTING'), false);
  track('DEVICE_REBOOT', { error: 'Device is offline' });
  // Nothing is being sent during this second; without the wait the loader would vanish as soon as
  // it appeared.
  await new Promise((resolve) => setTimeout(resolve, ATTEMPT));
  hideLoader();
  // Not awaited, so the restart counts as finished while the message is still open, and the button
  // that started it is free again.
  void inject('tvxPopup').alert({
    type: 'negative',
    iconClass: 'notice2',
    cssClass: 'tvx-controller-offline-warning',
    subTitle: (
      <MessageText
        text={translateMarkup('CRESNET.CONTROLLER_AWAY', { name })}
        threshold={Number.POSITIVE_INFINITY}
      />
    ),
  });
}
