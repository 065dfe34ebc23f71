import {
  type ContactChannelType,
  ORDERED_MESSAGING_SERVICES,
  ORDERED_TICKETING_SYSTEMS,
  type TicketingSystem,
} from './contactChannelTypes';
import type { ChannelGroups } from './groupContactChannels';

interface DividedChannels {
  /** The channels by kind, in the order in which people see them. */
  configuredChannels: ChannelGroups;
  /** Kinds without a channel; of the ticketing systems each by itself. */
  notConfiguredGroups: (ContactChannelType | TicketingSystem)[];
}

/** What is set up, and what could be. A ticketing system counts once, with its latest channel. */
export function divideChannels(groups: ChannelGroups = {}): DividedChannels {
  const configuredChannels: ChannelGroups = {};
  const notConfiguredGroups: DividedChannels['notConfiguredGroups'] = [];
  for (const { id } of ORDERED_TICKETING_SYSTEMS) {
    const latest = groups.TICKETING_SYSTEM?.find(({ endpoint }) => endpoint === id);
    if (latest) {
      configuredChannels.TICKETING_SYSTEM = [
        ...(configuredChannels.TICKETING_SYSTEM ?? []),
        latest,
      ];
    } else notConfiguredGroups.push(id);
  }
  for (const { id } of [
    ...ORDERED_MESSAGING_SERVICES,
    { id: 'EMAIL' },
    { id: 'WEBHOOK' },
  ] as const) {
    if (groups[id]) configuredChannels[id] = groups[id];
    else notConfiguredGroups.push(id);
  }
  return { configuredChannels, notConfiguredGroups };
}
