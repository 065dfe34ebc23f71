import { isFoundIn } from '@/platform/pastedText';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { shownEndpoint } from './contactChannel';
import { CONTACT_CHANNELS_TYPES } from './contactChannelTypes';
import { nameOfTold } from './whoIsTold';

export type ChannelGroups = Partial<Record<CommunicationChannel['type'], CommunicationChannel[]>>;

/** The channels that this application knows, and the same by kind, the latest first. */
export function groupContactChannels(
  channels: readonly CommunicationChannel[],
): [known: CommunicationChannel[], groups: ChannelGroups] {
  const known = channels.filter(({ type }) => Object.hasOwn(CONTACT_CHANNELS_TYPES, type));
  return [known, channelsByKind(known.toSorted((a, b) => b.id - a.id))];
}

function channelsByKind(channels: readonly CommunicationChannel[]): ChannelGroups {
  const groups: ChannelGroups = {};
  for (const channel of channels) {
    groups[channel.type] = [...(groups[channel.type] ?? []), channel];
  }
  return groups;
}

/** Those whose address, as it is shown, or kind contains the text, by kind. */
export function findChannels(
  channels: readonly CommunicationChannel[],
  text: string,
  findsNames = false,
): ChannelGroups {
  return channelsByKind(
    channels.filter((channel) =>
      [shownEndpoint(channel), channel.type, findsNames ? nameOfTold(channel) : ''].some((value) =>
        isFoundIn(value, text),
      ),
    ),
  );
}
