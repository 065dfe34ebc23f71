/*
 * Asks before a port is freed of its device. One function removes a link made by hand, and on
 * request the unmanaged switch with it; the other only gets a yes or no before a replacement. Both
 * resolve to a plain answer that tells the caller whether to go on.
 */
import { inject } from '@/platform/injector';
import { translate } from './interfaces.texts';
import { type PortPlace, removeLink, removeUnmanagedSwitch } from './manualLinks';
import type { ShownPort } from './readPorts';

/**
 * Both functions need a device at the port, so the caller rules out an empty port first.
 */
type Plugged = NonNullable<ShownPort['plugged']>;

const POPUP = 'DEVICE.INTERFACES.INTERFACE_DETAIL.REMOVE_LINK_POPUP';
const REPLACE = 'DEVICE.INTERFACES.INTERFACE_DETAIL.REPLACE_ASSOCIATED_DEVICES_POPUP';

/** Takes off what people have linked; with an unmanaged switch the device itself may go too. */
export async function askAndRemoveLink(place: PortPlace, device: Plugged): Promise<boolean> {
  const { id, name, isDummy } = device;
  // The names that the placeholders in the popup titles expect.
  const names = { name, number: place.number };
  // Offered only for a dummy device, which gets a third button between cancel and removing just
  // the link.
  const withDevice = {
    text: translate(`${POPUP}.BUTTONS.REMOVE_AND_DELETE`),
    type: 'tvx-negative',
    // What a button returns becomes the popup's answer, and the checks below compare against
    // exactly these words.
    onTap: () => 'DEVICE',
  } as const;
  // A dummy device gets its own title, subtitle and button text, because it stays behind in the
  // list without an address once its link is gone.
  const answer = await inject('tvxPopup').custom({
    type: 'negative',
    iconClass: 'notice2',
    title: translate(isDummy ? `${POPUP}.NO_IP_TITLE` : `${POPUP}.TITLE`, names),
    subTitle: translate(isDummy ? `${POPUP}.NO_IP_SUBTITLE` : `${POPUP}.SUBTITLE`),
    buttons: [
      { text: translate('CANCEL'), type: 'tvx-neutral', isCancelButton: true, onTap() {} },
      ...(isDummy ? [withDevice] : []),
      {
        text: translate(
          isDummy ? `${POPUP}.BUTTONS.REMOVE_ONLY` : `${POPUP}.BUTTONS.REMOVE_PLUGGED_DEVICE`,
        ),
        type: 'tvx-destructive',
        onTap: () => 'LINK',
      },
    ],
  });
  // Here the device goes as well as its link, so this answer must not fall through to the plain
  // removal.
  if (answer === 'DEVICE') return removeUnmanagedSwitch(place, id);
  // Cancel returns nothing and so ends as false, with no request sent.
  return answer === 'LINK' && removeLink(place, id);
}

/** Only asks: nothing is sent before another device is chosen. */
export async function isToBeReplaced(number: string, { name }: Plugged): Promise<boolean> {
  const answer = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'notice2',
    cssClass: 'tvx-replace-device-popup',
    title: translate(`${REPLACE}.TITLE`, { name, number }),
    subTitle: translate(`${REPLACE}.SUBTITLE`),
    okText: translate(`${REPLACE}.BUTTONS.REPLACE_PLUGGED_DEVICE`),
    okType: 'tvx-destructive',
  });
  // Anything but a clear yes counts as no.
  return answer === true;
}
