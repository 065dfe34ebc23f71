/*
 * Adds the networks and their counters to a site, and declares network_interfaces on Site for
 * TypeScript. Values that can change are getters over the shared records, so they follow subnets
 * that are added or removed later.
 */
import type { World } from '../core/records';
import type { Site } from '../sites/sites.records';
import { prefixLength } from './subnetMask';

export interface Network {
  name: string;
  address: string;
  /** Prefix length. */
  netmask: number;
  allowed: boolean;
}

declare module '../sites/sites.records' {
  interface Site {
    readonly network_interfaces: {
      attached: Network[];
      routed: Network[];
      big_networks_alert: string;
      partially_scanned: boolean;
    };
  }
}

/** The networks that a site's collector looks into; of a very large one it sees only a part. */
export const siteFields = (site: Site, { records, random }: World) => {
  // Drawn once outside the getters, so each read sees the same mask. A 20 falls below the limit of
  // 22 further down and makes the site partially scanned; a 24 does not.
  const netmask = random(`network of ${site.id}`).chance(0.04) ? 20 : 24;
  const routed = () => [...records.subnets.get(site.id).values()];
  return {
    // The oldest collectors don't know the setting.
    settings: { ...(site.id % 9 !== 4 && { auto_speed_test: site.id % 5 !== 3 }) },
    get network_interfaces() {
      return {
        attached: [{ name: 'eth0', address: site.ip_address, netmask, allowed: true }],
        routed: routed().map(({ name, address, subnet_mask }) => ({
          name,
          address,
          netmask: prefixLength(subnet_mask),
          allowed: true,
        })),
        big_networks_alert: site.settings.big_networks_alert,
        partially_scanned: netmask < 22,
      };
    },
    counters: {
      // Counts the same list that routed shows, so the two agree.
      get network_interfaces() {
        return {
          attached_networks: 1,
          routed_networks: routed().length,
          external_hosts: records.devices.countExternal(site.id),
        };
      },
      get software_integrations() {
        return site.software_integrations.length;
      },
    },
  };
};
