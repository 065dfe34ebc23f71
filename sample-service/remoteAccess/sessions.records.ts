import { LazyMap } from '../core/LazyMap';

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

export const records = { sessions_to_devices: () => new LazyMap((): RemoteConnection[] => []) };
