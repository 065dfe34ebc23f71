import { LazyMap } from '../core/LazyMap';

declare module '../core/records' {
  interface Records {
    /** By person and site: "71001 107001". */
    tunnels: LazyMap<string, Tunnel[]>;
  }
}

/** A way into the network of a site for the machine of one person. */
export interface Tunnel {
  id: number;
  expiration_time: string;
  details: { routing_policy: 'global' | 'local' };
}

export const records = { tunnels: () => new LazyMap((): Tunnel[] => []) };
