/*
 * Makes up the security findings and port scans of each site. Both are built per site by a
 * `LazyMap`, from fixed lists of findings and from the site's own counters and devices, with times
 * set back from the world's current time.
 */
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { ago } from '../core/time';
import type { Device } from '../devices/devices.records';

export interface SecurityIssue {
  id: number;
  type: 'TCP_OPEN_PORT' | 'DEFAULT_PASSWORD' | 'UPNP_IGD_FORWARD' | 'UPNP_IGD_SERVICE';
  status: 'OPEN' | 'ACKNOWLEDGED';
  /**
   * What was found, in a form that depends on `type`: a port such as 3389, a port with its
   * protocol such as 5060/UDP, or a name.
   */
  key: string;
  last_update: string;
  /**
   * Null where the site has no devices at all.
   */
  device_id: number | null;
}

interface PortScan {
  status: 'RUNNING' | 'FINISHED';
  start_time: string;
  end_time: string | null;
}

declare module '../core/records' {
  interface Records {
    /** By site, then by id. */
    securityIssues: LazyMap<number, Map<number, SecurityIssue>>;
    /** By site, the latest first. */
    portScans: LazyMap<number, PortScan[]>;
  }
}

interface Found extends Pick<SecurityIssue, 'type' | 'key'> {
  /** Hours since a scan last saw it. */
  seen: number;
  isSafe?: boolean;
  /** The type of the device that it is about. */
  on?: number;
}

/**
 * Compared with a device's `user_type` to choose which device a finding is about.
 */
const CAMERA = 50;
const SWITCH = 3;

/** What the sites with findings begin with; `siteCounters` tells as many. */
const OPEN: Found[] = [
  { type: 'TCP_OPEN_PORT', key: '3389', seen: 3 },
  { type: 'TCP_OPEN_PORT', key: '8080', seen: 98 },
  { type: 'DEFAULT_PASSWORD', key: 'admin', seen: 5, on: CAMERA },
  { type: 'UPNP_IGD_FORWARD', key: '5060/UDP', seen: 43, on: CAMERA },
];
/** Somebody has looked at these. */
const SAFE: Found[] = [
  { type: 'TCP_OPEN_PORT', key: '443', seen: 3, isSafe: true },
  { type: 'TCP_OPEN_PORT', key: '1194', seen: 3, isSafe: true },
  { type: 'DEFAULT_PASSWORD', key: 'guest', seen: 71, on: SWITCH, isSafe: true },
  { type: 'UPNP_IGD_SERVICE', key: 'WANIPConnection', seen: 27, isSafe: true },
];
export const USUAL_FINDINGS = OPEN.length;

export const records = {
  securityIssues: ({ records, now }: World) =>
    new LazyMap((siteId: number) => {
      // As many open findings as the site's counter tells, at most the four listed; an unknown
      // site has none. With a total of 2 the open ones get ids 1 and 2, and the acknowledged ones
      // follow from 3.
      const { total } = records.sites.get(siteId)?.counters.security_issues ?? { total: 0 };
      // Listed once for all findings. Where no device has the type that a finding names, the first
      // device stands in.
      const devices: Device[] = [...records.devices.of(siteId).values()];
      return new Map(
        [...OPEN.slice(0, total), ...SAFE].map(
          ({ type, key, seen, isSafe, on }, index): [number, SecurityIssue] => [
            index + 1,
            {
              id: index + 1,
              type,
              key,
              status: isSafe ? 'ACKNOWLEDGED' : 'OPEN',
              last_update: ago(now(), seen, 'hours'),
              device_id:
                (devices.find(({ user_type }) => user_type === on) ?? devices[0])?.id ?? null,
            },
          ],
        ),
      );
    }),
  // Every site gets one finished scan, which took eight minutes and ended about three hours ago.
  portScans: ({ now }: World) =>
    new LazyMap((): PortScan[] => [
      {
        status: 'FINISHED',
        start_time: ago(now(), 190, 'minutes'),
        end_time: ago(now(), 182, 'minutes'),
      },
    ]),
};
