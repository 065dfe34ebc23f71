import type { OidSensorRecord } from '../../src/handlers/deviceSensorHandlers';
import { LazyMap } from '../core/LazyMap';

declare module '../core/records' {
  interface Records {
    /** SNMP values that are watched, by device, then by id. */
    oid_sensors: LazyMap<number, Map<number, OidSensorRecord>>;
  }
}

export const records = {
  oid_sensors: () => new LazyMap(() => new Map<number, OidSensorRecord>()),
};
