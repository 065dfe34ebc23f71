/*
 * Declares channels and shared alerts, adds a table for each to Records, and fills both from
 * constant rows. The two tables come from one helper, which maps a company id to that company's
 * rows by id. Alerts name channels by bare id, so the ids in the two lists have to agree.
 */
import { OWNER_ID } from '../accounts/people';
import { LazyMap } from '../core/LazyMap';

/** Where alerts are sent. */
export interface Channel {
  id: number;
  type: 'EMAIL' | 'SLACK' | 'MICROSOFT_TEAMS' | 'TELEGRAM' | 'WEBHOOK' | 'TICKETING_SYSTEM';
  description: string;
  endpoint: string;
}

/** A shared alert: which events are told to which channels. */
export interface EventProfile {
  id: number;
  name: string;
  is_enabled: boolean;
  tag: 'RED' | 'GREEN' | 'YELLOW' | 'BLUE';
  events: string[];
  /** Ids of channels. */
  channels: number[];
}

declare module '../core/records' {
  interface Records {
    /** By company, then by id. */
    channels: LazyMap<number, Map<number, Channel>>;
    eventProfiles: LazyMap<number, Map<number, EventProfile>>;
  }
}

const CHANNELS: Channel[] = [
  { id: 301, type: 'EMAIL', description: 'On-call mailbox', endpoint: 'oncall@sample.test' },
  {
    id: 302,
    type: 'SLACK',
    description: '#network-alerts',
    endpoint: 'https://hooks.sample.test/a',
  },
  {
    id: 303,
    type: 'MICROSOFT_TEAMS',
    description: 'Field team',
    endpoint: 'https://hooks.sample.test/b',
  },
];

const EVENT_PROFILES: EventProfile[] = [
  {
    id: 901,
    name: 'Site down',
    is_enabled: true,
    tag: 'RED',
    events: ['agent_offline', 'agent_online'],
    channels: [301, 302],
  },
  {
    id: 902,
    name: 'Important device',
    is_enabled: true,
    tag: 'YELLOW',
    events: ['device_offline', 'device_heartbeat_lost'],
    channels: [302],
  },
  {
    id: 903,
    name: 'New devices',
    is_enabled: false,
    tag: 'BLUE',
    events: ['agent_new_device'],
    channels: [303],
  },
];

/** Only the owner's company has set anything up. */
const ofCompany = <Row extends { id: number }>(rows: Row[]) =>
  new LazyMap((companyId: number) => {
    // Other companies get an empty map, not undefined, so the routes can look things up in it
    // without a check.
    const own = companyId === OWNER_ID ? rows : [];
    // The copy keeps changes to a row's own fields away from the constants. It is shallow, so the
    // lists inside must be replaced as a whole and not changed in place.
    return new Map(own.map((row) => [row.id, { ...row }]));
  });

export const records = {
  channels: () => ofCompany(CHANNELS),
  eventProfiles: () => ofCompany(EVENT_PROFILES),
};
