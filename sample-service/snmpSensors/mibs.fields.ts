/*
 * Gives a site the time of its last MIB discovery, and a device a searchable list of the SNMP
 * nodes from MIB_NODES that it supports.
 */
import type { World } from '../core/records';
import { ago } from '../core/time';
import type { Device } from '../devices/devices.records';
import type { Site } from '../sites/sites.records';
import { MIB_NODES } from './mibs';

interface Search {
  filters?: { node_type?: string[]; text_match?: string };
  limit?: number;
}

/** The collector asks all devices of its site now and then. */
export const siteFields = (site: Site, world: World) => ({
  // The id spreads the sites over 10 to 59 minutes: site 137 gives 10 + 37 = 47.
  mib_discovery_last_timestamp: () => ago(world.now(), 10 + (site.id % 50), 'minutes'),
});

export const deviceFields = (device: Device) => ({
  /** A function, so that only queries tell it. */
  supported_mib({ filters = {}, limit = 100 }: Search) {
    const all = device.snmp_authentication ? MIB_NODES : [];
    const { node_type, text_match = '' } = filters;
    const wanted = text_match.toLowerCase();
    const found = all.filter(
      (node) =>
        (!node_type || node_type.includes(node.node_type)) &&
        `${node.name} ${node.description} ${node.mib_name} ${node.oid}`
          .toLowerCase()
          .includes(wanted),
    );
    // Counted before filters and limit, so the number stays the same while somebody searches.
    const mibs = new Set(all.map(({ mib_oid }) => mib_oid));
    return { mib_count: mibs.size, data: found.slice(0, limit) };
  },
});
