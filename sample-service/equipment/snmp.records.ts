import { LazyMap } from '../core/LazyMap';
import type { Device } from '../devices/devices.records';
import type { SnmpCredentials } from './snmpCredentials';

declare module '../core/records' {
  interface Records {
    /** SNMP values that are watched, by device, then by id. */
    oid_sensors: LazyMap<Device, Map<number, OidSensor>>;
    /** How collectors read devices without credentials of their own, by site. */
    snmp_defaults: Map<number, SnmpCredentials>;
  }
}

export interface OidSensor {
  id: number;
  oid: string;
  name: string;
}

export const UPTIME = '1.3.6.1.2.1.1.3.0';
export const STORAGE = '1.3.6.1.4.1.2021.9.1.9.1';

const uptime = { id: 1, oid: UPTIME, name: 'Uptime' };
const traffic = { id: 2, oid: '1.3.6.1.2.1.2.2.1.10.1', name: 'Received on port 1' };
const storage = { id: 1, oid: STORAGE, name: 'Storage in use (%)' };

/** By the type that people see: switches that power others, access points and storage. */
const WATCHED: Record<number, OidSensor[]> = { 4: [uptime, traffic], 5: [uptime], 11: [storage] };

function createSensors({ importance, user_type }: Device): Map<number, OidSensor> {
  const watched = importance === 'VITAL' ? (WATCHED[user_type] ?? []) : [];
  return new Map(watched.map((sensor) => [sensor.id, { ...sensor }]));
}

export const records = {
  oid_sensors: () => new LazyMap(createSensors),
  snmp_defaults: () => new Map<number, SnmpCredentials>(),
};
