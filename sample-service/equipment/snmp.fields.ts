import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';

declare module '../devices/devices.records' {
  interface Device {
    snmp_authentication: SnmpCredentials | null;
  }
}

/** The keys of a version 3 user are never told. */
interface SnmpCredentials {
  version: string;
  snmp_read_community?: string;
  snmp_write_community?: string;
  username?: string;
  authentication_protocol?: string;
  /** The same on two devices exactly when their credentials are. */
  fingerprint: string;
}

const POWER_SUPPLY = 24;

const COMMUNITIES = {
  version: 'V2',
  snmp_read_community: 'quiet-harbour',
  snmp_write_community: 'loud-harbour',
  fingerprint: '8f2c61d0',
};
const USER = {
  version: 'V3_AUTH_NO_PRIV',
  username: 'monitor',
  authentication_protocol: 'SHA',
  fingerprint: 'b7e90a35',
};

/** The site's own equipment can be read. */
export const deviceFields = (device: Device, { records }: World) => {
  const credentials = device.user_type === POWER_SUPPLY ? USER : COMMUNITIES;
  return {
    snmp_authentication: device.importance === 'VITAL' ? { ...credentials } : null,
    counters: {
      get sensor_snmp() {
        return records.oid_sensors.get(device).size;
      },
    },
    /** A function, so that only queries tell it. */
    oid_sensors: () => [...records.oid_sensors.get(device).values()],
  };
};
