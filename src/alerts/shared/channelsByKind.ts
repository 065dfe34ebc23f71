import { maySeeConnectWise } from '@/domain/people/userRights';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { getIconByContactChannel } from '../channels/contactChannel';
import { CONTACT_CHANNELS_TYPES } from '../channels/contactChannelTypes';
import { nameOfTold, youFirst } from '../channels/whoIsTold';
import { translate } from './sharedAlerts.texts';

/** Ticket systems that can be set up to close a ticket once its alert is over. */
const CLOSE_TICKETS = ['syncromsp', 'kaseya', 'connectwise', 'autotask', 'halopsa'];

/** Channels of one kind; each ticket system is a kind of its own. */
export interface ChannelsOfKind {
  icon: IconName;
  names: string;
  /** "2 e-mails"; of a ticket system, whether it closes its tickets. */
  note: string;
}

/** Who is told, by name, with one line for each kind of channel. */
export function channelsByKind(channels: readonly CommunicationChannel[]): ChannelsOfKind[] {
  const connectWiseEnabled = maySeeConnectWise(inject('userService').getUser()) === true;
  const known = channels.filter(
    ({ type, endpoint }) =>
      Object.hasOwn(CONTACT_CHANNELS_TYPES, type) &&
      (connectWiseEnabled || endpoint !== 'connectwise'),
  );
  const kinds = new Map<string, CommunicationChannel[]>();
  for (const channel of youFirst(known)) {
    const kind = channel.type === 'TICKETING_SYSTEM' ? channel.endpoint : channel.type;
    kinds.set(kind, [...(kinds.get(kind) ?? []), channel]);
  }
  return [...kinds.values()].flatMap((alike) => {
    const [first] = alike;
    if (!first) return [];
    const names = [...new Set(alike.map(nameOfTold))].join(', ');
    return { icon: getIconByContactChannel(first), names, note: noteOn(first, alike.length) };
  });
}

function noteOn(channel: CommunicationChannel, count: number): string {
  if (channel.type !== 'TICKETING_SYSTEM') {
    return translate(`SHARED_ALERTS.CHANNELS.${channel.type}`, { count });
  }
  return translate(
    closesTickets([channel]) ? 'SHARED_ALERTS.CLOSES_TICKETS' : 'SHARED_ALERTS.OPENS_TICKETS',
  );
}

/** Undefined where no channel could do so. */
export function closesTickets(channels: readonly CommunicationChannel[]): boolean | undefined {
  const system = channels.find(
    ({ type, endpoint }) => type === 'TICKETING_SYSTEM' && CLOSE_TICKETS.includes(endpoint),
  );
  return system && Boolean(system.connection?.close_ticket_automatically);
}
