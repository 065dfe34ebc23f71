import type { C2eSession } from '../../src/requests/devices/deviceAccessHandlers';
import { LazyMap } from '../core/LazyMap';

declare module '../core/records' {
  interface Records {
    /** Remote connections, by site; the latest first. */
    sessions_to_devices: LazyMap<number, C2eSession[]>;
  }
}

export const records = { sessions_to_devices: () => new LazyMap((): C2eSession[] => []) };
