import type { TopologyLink, TopologyRecord } from '@/requests/devices/linkRecord';
import type { DeviceData } from './deviceData';
import { getOrInsert } from './getOrInsert';

/** The port of a link whose switch doesn't say which one it is. */
const UNKNOWN_PORT = 'unknown';

export function takeInTopology(data: DeviceData, topology: TopologyRecord): void {
  data.network_topology = topology.links;
  data.network_topology_from_discovered_links = topology.from_discovered_links;
  data.network_map = {};
  data.attached_network_map = {};
  for (const link of topology.links) {
    const port = String(link.outlet?.snmp_if_index ?? UNKNOWN_PORT);
    getOrInsert(getOrInsert(data.network_map, link.host_device_id, {}), port, []).push(link);
    getOrInsert(data.attached_network_map, link.attached_device_id, []).push(link);
  }
}

/** A port of a device, with what hangs on it. */
export interface ConnectedInterface {
  connected_devices?: { attached_device_id: number }[];
  outlet?: { details?: { reachable_devices?: (number | string)[] } };
}

/**
 * What lies behind the one device on a port, such as an unmanaged switch: the links that are known,
 * or else the ids of the devices that answer through the port.
 */
export function nodesBehind(
  { network_map }: DeviceData,
  { connected_devices = [], outlet }: ConnectedInterface,
): (TopologyLink | string)[] {
  const [node, ...others] = connected_devices;
  if (!node || others.length > 0) return [];
  const links = network_map[node.attached_device_id]?.[UNKNOWN_PORT];
  if (links?.length) return links;
  const reachable = outlet?.details?.reachable_devices ?? [];
  if (reachable.length < 2) return [];
  return reachable.map(String).filter((id) => id !== String(node.attached_device_id));
}

/** Whether people have said so, and the network doesn't tell it. */
export function isDrawnLink(
  { attached_network_map, network_topology_from_discovered_links: discovered }: DeviceData,
  hostId: number,
  attachedId: number,
): boolean {
  const isIt = (link: TopologyLink) =>
    link.host_device_id === hostId && link.attached_device_id === attachedId;
  return Boolean(attached_network_map[attachedId]?.some(isIt)) && !discovered.some(isIt);
}
