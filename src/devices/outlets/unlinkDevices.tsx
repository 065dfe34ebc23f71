/*
 * Asks before devices are taken off an outlet, and unlinks them once the user agrees. One function
 * handles a single device and the other a whole outlet; both put their question through isSure and
 * leave the change itself to assignDeviceToPlug or clearPlug.
 */
import { MessageText } from '@/kit/messages/MessageText';
import { type Markup, translateMarkup } from '@/kit/messages/markup';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import { assignDeviceToPlug, clearPlug } from './assignDeviceToPlug';
import { outletName } from './outletControl';
import { translate } from './outlets.texts';

export async function unlinkDevice(
  deviceId: number,
  hostId: number,
  outletId: string,
): Promise<void> {
  const { getDevice, getOutletAssoc } = inject('deviceService');
  const device = getDevice(deviceId);
  const outlet = getDevice(hostId)?.outlet[outletId];
  if (!device || !outlet) return;
  const names = { name: device.enriched_name, outlet: outletName(outlet) };
  // With two or more devices on the outlet the question names the outlet too; with one, or with no
  // known links, it names the device alone.
  const isShared = (getOutletAssoc(hostId)?.[outletId]?.length ?? 0) > 1;
  const isConfirmed = isShared
    ? await isSure(
        'DEVICE.UNLINK.UNLINK_DEVICE_OUTLET',
        translateMarkup('OUTLET.LINK.REMOVE_ONE', names),
      )
    : await isSure(
        'DEVICE.UNLINK.UNLINK_DEVICE',
        translateMarkup('DEVICE.UNLINK.YOU_ARE_GOING_TO_UNLIK_DEVICE', names),
      );
  if (isConfirmed) {
    await assignDeviceToPlug(deviceId, hostId, outletId, false);
  }
}

/** Takes everything off an outlet. */
export async function removeOutlet(hostId: number, outletId: string): Promise<void> {
  // This list only supplies the count for the question. clearPlug reads the links again after the
  // answer, so it works on those that exist by then.
  const plugged = inject('deviceService').getOutletAssoc(hostId)?.[outletId] ?? [];
  const question = translateMarkup('OUTLET.LINK.REMOVE_ALL', { count: plugged.length });
  if (!(await isSure('OUTLET.LINK.REMOVE_OUTLET', question))) return;
  await clearPlug(hostId, outletId);
}

async function isSure(title: TextKey, question: Markup): Promise<boolean> {
  const answer = await inject('tvxPopup').confirm({
    type: 'positive',
    iconClass: 'unlink',
    title: translate(title),
    subTitle: <MessageText text={question} threshold={Number.POSITIVE_INFINITY} />,
    okText: translate('YES'),
  });
  // Only a plain true counts as consent; with any other answer the links stay.
  return answer === true;
}
