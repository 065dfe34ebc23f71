import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { translate } from './channels.texts';
import { getIconByContactChannel, nameOfChannel } from './contactChannel';
import { CONTACT_CHANNELS_TYPES } from './contactChannelTypes';

export interface Told {
  name: string;
  icon: IconName;
}

const ORDER: readonly string[] = Object.keys(CONTACT_CHANNELS_TYPES);

/** Whether it is the address of the person who is signed in. */
function isOwnAddress({ type, endpoint }: CommunicationChannel): boolean {
  const own = inject('userService').getUser().getUsername()?.toLowerCase();
  return type === 'EMAIL' && endpoint.trim().toLowerCase() === own;
}

/** What a channel is called where people choose or read who is told: oneself is "You". */
export const nameOfTold = (channel: CommunicationChannel): string =>
  isOwnAddress(channel) ? translate('CHANNELS.YOU') : nameOfChannel(channel);

/** Oneself first, then kind by kind, in the order in which people see them. */
export const youFirst = (channels: readonly CommunicationChannel[]): CommunicationChannel[] =>
  channels.toSorted(
    (a, b) =>
      Number(isOwnAddress(b)) - Number(isOwnAddress(a)) ||
      ORDER.indexOf(a.type) - ORDER.indexOf(b.type),
  );

/**
 * Who is told, by name. `isToldMyself`: the person's own alerts tell of it too, by e-mail or in the
 * app; however many ways lead to somebody, they are named once.
 */
export function whoIsTold(
  channels: readonly CommunicationChannel[],
  isToldMyself = false,
): readonly Told[] {
  const others = youFirst(channels).filter((channel) => !isOwnAddress(channel));
  const you: Told = { name: translate('CHANNELS.YOU'), icon: 'you' };
  return [
    ...(isToldMyself || others.length < channels.length ? [you] : []),
    ...others.map((channel) => ({
      name: nameOfChannel(channel),
      icon: getIconByContactChannel(channel),
    })),
  ];
}
