import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { roleOf } from '../equipment/roles';

declare module '../core/records' {
  interface Records {
    /** Remote connections, by site; the latest first. */
    sessions_to_devices: LazyMap<number, RemoteConnection[]>;
  }
}

/** One port of a device, relayed to the outside by the site's collector. */
export interface RemoteConnection {
  id: string;
  device_id: number;
  device_port: number;
  protocol: string;
  status: 'ACTIVE' | 'CLOSED';
}

const SECOND = 1000;
const LIFETIMES: Record<string, number> = { rtsp: 60 * SECOND, tcp: 8 * 3600 * SECOND };
const OF_PAGES = 600 * SECOND;

/** It ends by itself; whoever makes it active again has the same time once more. */
export function relay(
  connection: Omit<RemoteConnection, 'status'>,
  now: () => number,
): RemoteConnection {
  const lifetime = LIFETIMES[connection.protocol] ?? OF_PAGES;
  let ends = now() + lifetime;
  return {
    ...connection,
    get status() {
      return now() < ends ? 'ACTIVE' : 'CLOSED';
    },
    set status(status) {
      ends = status === 'ACTIVE' ? now() + lifetime : 0;
    },
  };
}

const PORTS: Record<string, number> = { ssh: 22, http: 80, https: 443, rdp: 3389 };

/** What colleagues have opened before, as the log of the site tells. */
function earlierConnections({ records }: World, siteId: number): RemoteConnection[] {
  const site = records.sites.get(siteId);
  const devices = records.devices.of(siteId);
  return (site ? records.activity.of(site) : [])
    .filter(({ type }) => type === 'click2enter')
    .flatMap(({ device_id = 0, subtype: protocol = '', timestamp }) => {
      const device = devices.get(device_id);
      const device_port = PORTS[protocol] ?? 0;
      return device && roleOf(device).ports?.includes(device_port)
        ? [{ id: String(timestamp), device_id, device_port, protocol, status: 'CLOSED' as const }]
        : [];
    })
    .reverse();
}

export const records = {
  sessions_to_devices: (world: World) =>
    new LazyMap((siteId: number) => earlierConnections(world, siteId)),
};
