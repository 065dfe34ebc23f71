import type { World } from '../core/records';
import { DeviceTable } from './DeviceTable';

/** One device on a site's network, as the service sends it. */
export interface Device extends BaseDevice {}

/** What every device is made with; areas add to `Device`. */
export interface BaseDevice {
  id: number;
  agent_id: number;
  readonly agent_name: string;
  readonly agent_status: 'ONLINE' | 'OFFLINE';
  name: string;
  /** Names, makers and models by source; what people type in their place stands beside them. */
  names: { host: string };
  vendors: { discovered: string };
  models: { discovered: string };
  hw_address: string;
  readonly mac: string;
  ip_addresses: string[];
  readonly main_ip_address: string | null;
  readonly primary_ip_address: string | null;
  protocol: 'IP' | 'DUMMY' | 'PROXY' | 'CLUSTER';
  first_seen_on: string;
  importance: 'VITAL' | 'FLOATING';
  /** A key of the type catalogue. */
  user_type: number;
  internal_type: number;
  readonly type: {
    id: number;
    internal_id: number;
    user_type: number;
    label: string;
    identifier: string;
  };
  vendor: string;
  model: string;
  details: {
    room: string;
    zone: string;
    serial: string | null;
    serials: { discovered: string | null };
    is_blacklisted: boolean;
    /** What the collector's user may do there. */
    readonly configuration_management?: string | null;
    /** Where a device outside the site's network is found. */
    user_host?: string;
  };
  grace_period: number;
  has_custom_offline: boolean;
  event_profile_ids: number[];
  visibility: boolean;
  is_blockable: boolean;
  counters: DeviceCounters;
}

/** Sensors in use, by kind. */
export interface DeviceCounters {
  sensor_overlay: number;
  sensor_snmp: number;
  sensor_tcp: number;
  sensor_custom_driver: number;
  readonly sensor_total: number;
  readonly usage: SensorUsage;
}

export interface SensorUsage {
  sensor: number;
  snmp: number;
  tcp: number;
  custom_driver: number;
}

/** What a `*.fields.ts` file exports as `deviceFields`: members that its area gives every device. */
export type DeviceFields = (device: Device, world: World) => object;

declare module '../core/records' {
  interface Records {
    devices: DeviceTable;
  }
}

export const records = { devices: (world: World) => new DeviceTable(world) };
