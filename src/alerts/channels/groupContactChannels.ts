import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { CONTACT_CHANNELS_TYPES } from './contactChannelTypes';

export type ChannelGroups = Partial<Record<CommunicationChannel['type'], CommunicationChannel[]>>;

/** The channels that this application knows, and the same by kind, the latest first. */
export function groupContactChannels(
  channels: readonly CommunicationChannel[],
): [known: CommunicationChannel[], groups: ChannelGroups] {
  const known = channels.filter(({ type }) => Object.hasOwn(CONTACT_CHANNELS_TYPES, type));
  const groups: ChannelGroups = {};
  for (const channel of known.toSorted((a, b) => b.id - a.id)) {
    groups[channel.type] = [...(groups[channel.type] ?? []), channel];
  }
  return [known, groups];
}
