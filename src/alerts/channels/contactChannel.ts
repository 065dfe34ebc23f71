import type { IconName } from '@/kit/SvgIcon';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { CONTACT_CHANNELS_TYPES, TICKETING_SYSTEM_LABELS } from './contactChannelTypes';

type Channel = Omit<CommunicationChannel, 'id'>;

/** A kind that this application does not know yet has a sign of its own. */
export function getIconByContactChannel({
  type,
  endpoint,
}: Pick<Channel, 'type' | 'endpoint'>): IconName {
  const { channels } = CONTACT_CHANNELS_TYPES.TICKETING_SYSTEM;
  const [icons, kind]: [Partial<Record<string, { icon: IconName }>>, string] =
    type === 'TICKETING_SYSTEM' ? [channels, endpoint] : [CONTACT_CHANNELS_TYPES, type];
  return (Object.hasOwn(icons, kind) && icons[kind]?.icon) || 'unknown';
}

/** Where a channel leads, without the tokens and passwords that are part of it. */
export function shownEndpoint({ type, endpoint, connection_data }: Channel): string {
  switch (type) {
    case 'TELEGRAM':
      return connection_data?.channel_id ? `Chat ${connection_data.channel_id}` : 'Chat';
    case 'TICKETING_SYSTEM':
      return TICKETING_SYSTEM_LABELS[endpoint as keyof typeof TICKETING_SYSTEM_LABELS] ?? endpoint;
    case 'EMAIL':
      return endpoint;
    default:
      return endpoint.replace(/\/\/[^/?#]*@/, '//').replace(/[?#].*/s, '?•••');
  }
}

/** What a channel is called in lists and on chips. */
export const nameOfChannel = (channel: Channel): string =>
  channel.type === 'TICKETING_SYSTEM'
    ? shownEndpoint(channel)
    : String(channel.description ?? '').trim() || shownEndpoint(channel);
