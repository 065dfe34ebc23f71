import type { AlertChannel } from '@/alerts/shared/TeamAlertItem';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { getIconByContactChannel, shownEndpoint } from '../channels/contactChannel';
import { CONTACT_CHANNELS_TYPES } from '../channels/contactChannelTypes';
import { translate } from './sharedAlerts.texts';

/** These close a ticket by themselves once its alert is over, if they are set up to. */
const CLOSE_TICKETS = ['syncromsp', 'kaseya', 'connectwise', 'autotask', 'halopsa'];

const ORDER: readonly string[] = Object.keys(CONTACT_CHANNELS_TYPES);

/** How many channels of each kind there are; each ticket system counts for itself. */
export function countChannels(channels: readonly CommunicationChannel[]): AlertChannel[] {
  const kinds = new Map<string, CommunicationChannel[]>();
  const known = channels.filter(({ type }) => ORDER.includes(type));
  for (const channel of known.toSorted((a, b) => ORDER.indexOf(a.type) - ORDER.indexOf(b.type))) {
    const kind = channel.type === 'TICKETING_SYSTEM' ? shownEndpoint(channel) : channel.type;
    kinds.set(kind, [...(kinds.get(kind) ?? []), channel]);
  }
  return [...kinds.values()].flatMap((alike) => {
    const [first] = alike;
    if (!first) return [];
    const count = alike.length;
    const name = shownEndpoint(first);
    return {
      icon: getIconByContactChannel(first),
      text: translate(`SHARED_ALERTS.CHANNELS.${first.type}`, { count, name }),
      hint: closesTickets([first]) ? translate('SHARED_ALERTS.CLOSES_TICKETS') : undefined,
    };
  });
}

/** Undefined where no channel could do so. */
export function closesTickets(channels: readonly CommunicationChannel[]): boolean | undefined {
  const system = channels.find(
    ({ type, endpoint }) => type === 'TICKETING_SYSTEM' && CLOSE_TICKETS.includes(endpoint),
  );
  return system && Boolean(system.connection?.close_ticket_automatically);
}
