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

export const records = { sessions_to_devices: () => new LazyMap((): RemoteConnection[] => []) };
