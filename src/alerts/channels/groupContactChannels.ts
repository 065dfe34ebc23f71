import type { CommunicationChannel } from '@/requests/alerts/alertRecords';

const knownTypes: readonly string[] = [
  'EMAIL',
  'TICKETING_SYSTEM',
  'SLACK',
  'MICROSOFT_TEAMS',
  'TELEGRAM',
  'WEBHOOK',
] satisfies CommunicationChannel['type'][];

export type ChannelGroups = Partial<Record<CommunicationChannel['type'], CommunicationChannel[]>>;

/** The channels that this application knows, and the same by kind, the latest first. */
export function groupContactChannels(
  channels: readonly CommunicationChannel[],
): [known: CommunicationChannel[], groups: ChannelGroups] {
  const known = channels.filter(({ type }) => knownTypes.includes(type));
  const groups: ChannelGroups = {};
  for (const channel of known.toSorted((a, b) => b.id - a.id)) {
    groups[channel.type] = [...(groups[channel.type] ?? []), channel];
  }
  return [known, groups];
}
