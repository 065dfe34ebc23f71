/*
 * Turns what the device service holds into the plain records the graph is built from. Each call
 * filters and maps anew, so the result is a new object even when nothing has changed; the revision
 * beside it tells whether reading again is worthwhile.
 */
import { inject } from '@/platform/injector';
import type { TopologyLink } from '@/requests/devices/linkRecord';
import type { KnownNetwork } from './networkGraph';
import { toMapDevice } from './toMapDevice';

const plainLink = ({ host_device_id, attached_device_id, outlet }: TopologyLink) => ({
  host_device_id,
  attached_device_id,
  outlet: { type: outlet?.type },
});

/** What is known of the open site's network. */
export function readNetwork(): KnownNetwork {
  // Only main devices become nodes, while links are passed on unfiltered, so a link may name a
  // device that isn't among them.
  const { devices, network_topology, network_topology_from_discovered_links } =
    inject('deviceService').data;
  return {
    devices: devices.filter((device) => device.isMainDevice()).map(toMapDevice),
    links: network_topology.map(plainLink),
    discoveredLinks: network_topology_from_discovered_links.map(plainLink),
  };
}

/** What it changes with. */
export function networkRevision() {
  const { revision, network_topology } = inject('deviceService').data;
  return [revision, network_topology];
}
