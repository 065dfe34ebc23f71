/*
 * Declares what a channel is, adds the table of channels to Records and supplies the rows that it
 * starts from. Each of the six types occurs among the rows, and their texts differ on purpose of
 * display: one description is empty and one holds markup.
 */
import { ofOwner } from '../core/ofOwner';
import type { World } from '../core/records';

/** Where alerts are sent. */
export interface Channel {
  id: number;
  type: 'EMAIL' | 'SLACK' | 'MICROSOFT_TEAMS' | 'TELEGRAM' | 'WEBHOOK' | 'TICKETING_SYSTEM';
  /**
   * May be empty, as for 304; shownChannel then shows the endpoint instead.
   */
  description: string;
  /** An address or a token; of a ticket system its name. */
  endpoint: string;
  /** Of a ticket system, without its secrets. */
  connection?: Record<string, unknown>;
  /**
   * The chat that a TELEGRAM channel writes to, since its endpoint holds only the token. The
   * routes refuse a new one without it.
   */
  connection_data?: { channel_id: string };
}

declare module '../core/records' {
  interface Records {
    /** By company, then by id. */
    channels: ReturnType<typeof ofOwner<Channel>>;
  }
}

/**
 * The shared alerts and the IP conflict condition refer to these ids. If one is changed here
 * alone, sharedMessages finds no channel for it and skips it without an error.
 */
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
  { id: 304, type: 'EMAIL', description: '', endpoint: 'owner@sample.test' },
  {
    id: 305,
    type: 'TELEGRAM',
    description: 'Night shift',
    endpoint: '5519024:Hk2_vQx81',
    connection_data: { channel_id: '4471980' },
  },
  {
    id: 306,
    type: 'WEBHOOK',
    description: '<b>Door</b> signs',
    endpoint: 'https://signs.sample.test/alerts?key=kept-secret',
  },
  {
    id: 307,
    type: 'TICKETING_SYSTEM',
    description: 'northwind',
    endpoint: 'connectwise',
    connection: {
      company_id: 'northwind',
      url: 'desk.northwind.example',
      public_key: 'k7Qd2mVx81Lr',
      close_ticket_automatically: true,
      ticket_associate_asset: false,
      board_id: 11,
      board_label: 'Networks',
      default_closed_status: { id: 33, name: 'Solved by monitoring' },
      status: 'ACTIVE',
    },
  },
];

export const records = { channels: (world: World) => ofOwner(world, CHANNELS) };
