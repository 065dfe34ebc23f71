import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { HARBOUR_CLINIC } from '../sites/harbourClinic';

/** A network behind a router that the collector was told to look into. */
export interface Subnet {
  id: number;
  name: string;
  address: string;
  subnet_mask: string;
  advanced_discovery: boolean;
}

declare module '../core/records' {
  interface Records {
    /** By site, then by id. */
    subnets: LazyMap<number, Map<number, Subnet>>;
  }
}

export const records = {
  subnets: ({ random }: World) =>
    new LazyMap((siteId: number) => {
      const subnets = new Map<number, Subnet>();
      if (siteId === HARBOUR_CLINIC || random(`subnets of ${siteId}`).chance(0.2)) {
        subnets.set(1, {
          id: 1,
          name: 'Branch office',
          address: '10.40.0.0',
          subnet_mask: '255.255.255.0',
          advanced_discovery: false,
        });
      }
      return subnets;
    }),
};
