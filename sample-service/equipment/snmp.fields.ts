import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { createSnmpCredentials, type SnmpCredentials } from './snmpCredentials';

declare module '../devices/devices.records' {
  interface Device {
    snmp_authentication: SnmpCredentials | null;
  }
}

const POWER_SUPPLY = 24;
const PRINTER = 22;

const COMMUNITIES = {
  version: 'V2',
  snmp_read_community: 'quiet-harbour',
  snmp_write_community: 'loud-harbour',
};
const USER = {
  version: 'V3_AUTH_NO_PRIV',
  username: 'monitor',
  authentication_protocol: 'SHA',
};

/** The site's own equipment can be read. */
export const deviceFields = (device: Device, { records }: World) => {
  const credentials = device.user_type === POWER_SUPPLY ? USER : COMMUNITIES;
  return {
    snmp_authentication: device.importance === 'VITAL' ? createSnmpCredentials(credentials) : null,
    counters: {
      get sensor_snmp() {
        return records.oid_sensors.get(device).size;
      },
    },
    /** Functions, so that only queries tell it. */
    snmp_status: () => ({ status: snmpStatusOf(device) }),
    oid_sensors: () => [...records.oid_sensors.get(device).values()],
  };
};

function snmpStatusOf({ snmp_authentication, user_type }: Device) {
  if (snmp_authentication) return 'READING_DATA';
  return user_type === PRINTER ? 'NOT_READING_DATA' : 'NOT_FOUND';
}
