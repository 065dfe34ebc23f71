import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { ago } from '../core/time';
import type { Device } from '../devices/devices.records';

export interface SecurityIssue {
  id: number;
  type: 'TCP_OPEN_PORT' | 'DEFAULT_PASSWORD' | 'UPNP_IGD_FORWARD' | 'UPNP_IGD_SERVICE';
  status: 'OPEN' | 'ACKNOWLEDGED';
  key: string;
  last_update: string;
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

type Found = Pick<SecurityIssue, 'type' | 'key'>;

/** What the sites with open ports begin with; `siteCounters` tells as many. */
const FOUND: Found[] = [
  { type: 'TCP_OPEN_PORT', key: '8080' },
  { type: 'TCP_OPEN_PORT', key: '3389' },
  { type: 'UPNP_IGD_FORWARD', key: '5060/UDP' },
];

export const records = {
  securityIssues: ({ records, now }: World) =>
    new LazyMap((siteId: number) => {
      const { total } = records.sites.get(siteId)?.counters.security_issues ?? { total: 0 };
      const devices: Device[] = [...records.devices.of(siteId).values()];
      return new Map(
        FOUND.slice(0, total).map((found, index): [number, SecurityIssue] => [
          index + 1,
          {
            ...found,
            id: index + 1,
            status: 'OPEN',
            last_update: ago(now(), index * 20 + 3, 'hours'),
            device_id: devices[index]?.id ?? null,
          },
        ]),
      );
    }),
  portScans: ({ now }: World) =>
    new LazyMap((): PortScan[] => [
      {
        status: 'FINISHED',
        start_time: ago(now(), 190, 'minutes'),
        end_time: ago(now(), 182, 'minutes'),
      },
    ]),
};
