import { LazyMap } from '../core/LazyMap';
import type { Device } from '../devices/devices.records';

declare module '../core/records' {
  interface Records {
    /** SNMP values that are watched, by device, then by id. */
    oid_sensors: LazyMap<Device, Map<number, OidSensor>>;
  }
}

export interface OidSensor {
  id: number;
  oid: string;
  name: string;
}

const WATCHED: OidSensor[] = [
  { id: 1, oid: '1.3.6.1.2.1.1.3.0', name: 'Uptime' },
  { id: 2, oid: '1.3.6.1.2.1.2.2.1.10.1', name: 'Received on port 1' },
];

const ACCESS_POINT = 5;
const POE_SWITCH = 4;

/** Access points are watched for their uptime, switches that power others for their traffic too. */
function createSensors({ importance, user_type }: Device): Map<number, OidSensor> {
  const count = importance === 'VITAL' ? { [ACCESS_POINT]: 1, [POE_SWITCH]: 2 }[user_type] : 0;
  return new Map(WATCHED.slice(0, count ?? 0).map((sensor) => [sensor.id, { ...sensor }]));
}

export const records = { oid_sensors: () => new LazyMap(createSensors) };
