/*
 * Declares the shared alert, adds its table to Records and builds the twelve alerts that it starts
 * from. They are written as short tuples; the function at the end turns each into a full profile,
 * taking the id from its position and its switch from a separate list of names.
 */
import { ofOwner } from '../core/ofOwner';
import type { World } from '../core/records';

/** A shared alert: which events are told to which channels. */
export interface EventProfile {
  id: number;
  name: string;
  is_enabled: boolean;
  tag: 'RED' | 'GREEN' | 'YELLOW' | 'BLUE';
  /**
   * The type allows any text here, but the routes accept only names listed in EVENTS.
   */
  events: string[];
  /** Ids of channels. */
  channels: number[];
}

declare module '../core/records' {
  interface Records {
    /** By company, then by id. */
    eventProfiles: ReturnType<typeof ofOwner<EventProfile>>;
  }
}

/**
 * The order counts, since the rows are taken apart by position.
 */
type Told = [name: string, tag: EventProfile['tag'], channels: number[], events: string[]];

/** In the order of their ids, from 901 on. */
const TOLD: Told[] = [
  ['Site down', 'RED', [301, 302], ['agent_offline', 'agent_online']],
  ['Important device', 'YELLOW', [302], ['device_offline', 'device_heartbeat_lost']],
  ['New devices', 'BLUE', [303], ['agent_new_device']],
  [
    'Core network',
    'GREEN',
    [301, 304, 302, 306],
    ['device_offline', 'device_online', 'device_packet_loss', 'device_round_trip_delay'],
  ],
  [
    'Internet lines',
    'YELLOW',
    [304, 303],
    ['agent_public_ip_changed', 'agent_speed_test', 'device_packet_loss'],
  ],
  ['Security watch', 'YELLOW', [301, 306], ['agent_new_device', 'agent_tcp_port_open']],
  ['Clinics', 'RED', [301, 304, 307], ['agent_offline', 'agent_online', 'device_offline']],
  [
    'Out of hours',
    'BLUE',
    [],
    ['device_offline', 'device_heartbeat_lost', 'device_sensor_triggered', 'agent_offline'],
  ],
  ['Cold rooms', 'GREEN', [301, 305], ['device_sensor_triggered', 'device_heartbeat_lost']],
  ['Web and mail services', 'BLUE', [302, 307], ['device_tcp_service', 'device_offline']],
  ['Configuration changes', 'BLUE', [304], ['device_configuration_changed', 'agent_lan_changed']],
  ['Cameras <i>and</i> doors', 'YELLOW', [304, 302], ['device_offline', 'device_online']],
];
/**
 * Matched by name, so renaming one of these rows without changing it here would switch the alert
 * on.
 */
const OFF = ['New devices', 'Out of hours'];

/**
 * The index sets the id: "Core network" is at index 3 and becomes 904. A row put in the middle
 * would shift the ids of all that follow, so new rows belong at the end. The profile objects are
 * built anew on each call.
 */
export const records = {
  eventProfiles: (world: World) =>
    ofOwner(
      world,
      TOLD.map(
        ([name, tag, channels, events], index): EventProfile => ({
          id: 901 + index,
          name,
          is_enabled: !OFF.includes(name),
          tag,
          events,
          channels,
        }),
      ),
    ),
};
