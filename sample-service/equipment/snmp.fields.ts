/*
 * Gives a device its SNMP credentials, sensors and the result of the last check. The status is
 * worked out at each call from the device's own credentials or the site's defaults, and the time
 * of the check from when the site was last heard of or somebody asked.
 */
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import {
  createSnmpCredentials,
  doFit,
  type SnmpCredentials,
  SPEAKS_SNMP,
} from './createSnmpCredentials';

declare module '../devices/devices.records' {
  interface Device {
    snmp_authentication: SnmpCredentials | null;
    snmp_status(): { status: string; last_update: string };
    /** Somebody has asked the collector to look again. */
    noteSnmpCheck(): void;
  }
}

const POWER_SUPPLY = 24;
const PRINTER = 22;
const CHECKED_EVERY = 60 * 60_000;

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
export const deviceFields = (device: Device, { now, records }: World) => {
  let askedAt = 0;
  const checkedAt = () => {
    const site = records.sites.get(device.agent_id);
    const heard = site ? records.timeline.lastHeardOf(site) : now();
    // Checks fall on full hours: a site last heard of at 10:25 was checked at 10:00. A request at
    // 10:40 counts as later until the site is heard of at 11:00 or after.
    return Math.max(heard - (heard % CHECKED_EVERY), askedAt);
  };
  const credentials = device.user_type === POWER_SUPPLY ? USER : COMMUNITIES;
  return {
    snmp_authentication: device.importance === 'VITAL' ? createSnmpCredentials(credentials) : null,
    counters: {
      get sensor_snmp() {
        return records.oid_sensors.get(device).size;
      },
    },
    /** Functions, so that only queries tell it. */
    snmp_status: () => ({
      status: snmpStatusOf(device, records.snmp_defaults.get(device.agent_id)),
      last_update: new Date(checkedAt()).toISOString(),
    }),
    noteSnmpCheck() {
      askedAt = now();
    },
    // Without a list of oids all sensors are told, but an empty list gives none.
    oid_sensors: ({ oids }: { oids?: string[] | null } = {}) =>
      [...records.oid_sensors.get(device).values()].filter(
        ({ oid }) => oids?.includes(oid) ?? true,
      ),
  };
};

/** What the last check found: it follows the credentials, whether the device answers just now or not. */
function snmpStatusOf({ snmp_authentication, user_type }: Device, ofSite?: SnmpCredentials) {
  // The device's own credentials come first; the site's count only where it has none.
  const credentials = snmp_authentication ?? ofSite ?? null;
  if (doFit(credentials) && SPEAKS_SNMP.includes(user_type)) return 'READING_DATA';
  const isRefused = credentials?.version?.startsWith('V3') || user_type === PRINTER;
  return isRefused ? 'NOT_READING_DATA' : 'NOT_FOUND';
}
