import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { MibNode } from './mibs';
import { findNode, readOid } from './readOid';

declare module '../core/records' {
  interface Records {
    /** SNMP values that are watched, by device, then by id. */
    oid_sensors: LazyMap<Device, Map<number, OidSensor>>;
  }
}

/** What people say when they add one. */
export interface NewOidSensor {
  oid: string;
  name: string;
  custom_name?: string | null;
  description?: string;
  value_type?: number;
  mib_oid?: string;
}

export interface OidSensor extends NewOidSensor {
  id: number;
  creation_time?: string;
  oid_info?: Partial<Pick<MibNode, 'asn1' | 'possible_values'>>;
  /** Absent until it was read for the first time. */
  readonly latest_value?: string | null;
  readonly latest_enum_value?: string | null;
  readonly update_time?: string | null;
}

const READ_EVERY = 5 * 60_000;
/** Until the collector has read a new one. */
const FIRST_READING = 15_000;

export function createOidSensor(
  world: World,
  device: Device,
  id: number,
  told: NewOidSensor,
  createdAt = 0,
): OidSensor {
  /** An absent device keeps the value that was read last. */
  const readAt = () => {
    if (world.now() < createdAt + FIRST_READING) return null;
    const heard = world.records.timeline.lastHeardOf(device);
    return Math.max(heard - (heard % READ_EVERY), Math.min(createdAt, heard));
  };
  const latest = () => {
    const at = readAt();
    return at === null ? null : readOid(world, device, told.oid, at);
  };
  const { asn1, possible_values } = findNode(told.oid)?.node ?? {};
  return {
    ...told,
    id,
    creation_time: new Date(createdAt || world.records.timeline.lastHeardOf(device)).toISOString(),
    oid_info: { asn1, possible_values },
    get latest_value() {
      return latest()?.value ?? null;
    },
    get latest_enum_value() {
      return latest()?.enum_value ?? null;
    },
    get update_time() {
      const at = readAt();
      return at === null ? null : new Date(at).toISOString();
    },
  };
}

const watch = (oid: string, custom_name: string): NewOidSensor => {
  const { name = '', description, value_type, mib_oid } = findNode(oid)?.node ?? {};
  return { oid, name, custom_name, description, value_type, mib_oid };
};

const uptime = watch('1.3.6.1.2.1.1.3.0', 'Uptime');
const traffic = watch('1.3.6.1.2.1.2.2.1.10.1', 'Received on port 1');
const storage = watch('1.3.6.1.4.1.2021.9.1.9.1', 'Storage in use (%)');

/** What is worth watching on any device that speaks SNMP. */
export const SUGGESTED = [
  uptime,
  watch('1.3.6.1.4.1.2021.11.9.0', 'Processor load (%)'),
  watch('1.3.6.1.2.1.2.2.1.14.1', 'Errors on port 1'),
];

/** By the type that people see: switches that power others, access points and storage. */
const WATCHED: Record<number, NewOidSensor[]> = {
  4: [uptime, traffic],
  5: [uptime],
  11: [storage],
};

const createSensors =
  (world: World) =>
  (device: Device): Map<number, OidSensor> => {
    const watched = device.importance === 'VITAL' ? (WATCHED[device.user_type] ?? []) : [];
    return new Map(
      watched.map((told, place) => [place + 1, createOidSensor(world, device, place + 1, told)]),
    );
  };

export const records = { oid_sensors: (world: World) => new LazyMap(createSensors(world)) };
