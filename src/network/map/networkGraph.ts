/*
 * Builds the graph of a network from its devices and links, with the Internet at the top. Outdated
 * devices are dropped first, the rest are joined by edges, and the edges are turned to lead away
 * from the gateway. Only then are the links from the Internet and to the topmost switches added,
 * and end devices folded if wanted. The search for an edge between two devices runs the same steps
 * without folding, so it finds links that no record names as well.
 */
import { ONE_DAY } from '@/platform/dates';
import type { TopologyLink } from '@/requests/devices/linkRecord';
import { createClusteredNodesAndEdges, leafGroups } from './clusters';
import { invertLinks } from './invertLinks';
import { INTERNET, type MapDevice, type MapEdge, type MapGraph, type MapNode } from './mapRecords';

/** A device that has been gone for longer is no part of the network as it is now. */
const WEEK = 7 * ONE_DAY;

/**
 * Online and important devices are never outdated. A missing date parses to NaN, and no comparison
 * with NaN holds, so such a device stays.
 */
const isOutdatedAt = (now: number) => (device: MapDevice) =>
  !device.isOnline && !device.isImportant && now - Date.parse(device.lastStatusChange ?? '') > WEEK;

export interface KnownNetwork {
  devices: readonly MapDevice[];
  links: readonly TopologyLink[];
  /** Links that people have drawn are not among them. */
  discoveredLinks: readonly TopologyLink[];
}

interface ShownNetwork extends KnownNetwork {
  showsNotUpdated: boolean;
  foldsLeafs: boolean;
  /** Devices whose groups somebody has unfolded. */
  expandedLeafs: ReadonlySet<number>;
  /**
   * In milliseconds, like the parsed dates it is compared with.
   */
  now: number;
}

/** The network as it is drawn: from the Internet down, end devices folded. */
export function networkGraph(network: ShownNetwork): MapGraph {
  const { now, foldsLeafs, expandedLeafs } = network;
  const isOutdated = isOutdatedAt(now);
  const devices = network.showsNotUpdated
    ? network.devices
    : withoutOutdated(network.devices, network.links, isOutdated);
  const edges = edgesBetween(devices, network, isOutdated);

  const attached = new Set(edges.map(({ target }) => target));
  const gateways = devices.filter(isGateway);
  // A gateway that hangs on nothing is preferred, so of two routers in a row the upper one is
  // taken. If all of them hang on something, the first one serves.
  const gateway = gateways.find(({ id }) => !attached.has(String(id))) ?? gateways[0];
  // The edges are turned in place, and what follows reads their new direction. This must come
  // before the check for links of the gateway and the search for topmost switches.
  if (gateway) invertLinks(edges, String(gateway.id));
  // Without a gateway this compares with the text "undefined", which no numeric id matches, so the
  // topmost switches are joined to the Internet.
  const isLinked = edges.some(({ source }) => source === String(gateway?.id));
  // A gateway that tells nothing of its ports would stand beside the network, not above it.
  const host = gateway ? String(gateway.id) : INTERNET;
  // With switch 1, an unlinked router 2 and a link from 1 to 3, this gives Internet>2 and 2>1.
  const tops = [
    ...(gateway ? [edgeTo(gateway, INTERNET)] : []),
    ...(isLinked ? [] : topmostSwitches(devices, edges).map((one) => edgeTo(one, host))),
  ];
  const groups = leafGroups(devices, edges);
  const graph: MapGraph = {
    nodes: [internetNode(Boolean(gateway)), ...devices.map(deviceNode)],
    edges: [...tops, ...edges],
  };
  return foldsLeafs ? createClusteredNodesAndEdges(groups, graph, expandedLeafs) : graph;
}

/** What joins two devices on the map, whether or not it shows those that are not updated. */
export function edgeBetween(ends: readonly string[], network: KnownNetwork, now: number) {
  // Folding would put a group in the place of the devices whose ids are asked for.
  const unfolded = { ...network, now, foldsLeafs: false, expandedLeafs: new Set<number>() };
  // Both views are needed, as they can differ in more than outdated devices. If a router's only
  // link leads to an outdated device, it counts as linked in the first view and gets no switches.
  // In the second that link is gone, and the switches hang on the router. An edge of the first
  // view wins.
  return [true, false]
    .flatMap((showsNotUpdated) => networkGraph({ ...unfolded, showsNotUpdated }).edges)
    .find(({ source, target }) => ends.includes(source) && ends.includes(target));
}

/** What others still hang on stays, or they would hang on nothing. */
function withoutOutdated(
  devices: readonly MapDevice[],
  links: readonly TopologyLink[],
  isOutdated: (device: MapDevice) => boolean,
): MapDevice[] {
  // Leads from a device to its hosts, of which it may have several.
  const hosts = new Map<number, number[]>();
  for (const { attached_device_id: id, host_device_id } of links) {
    hosts.set(id, [...(hosts.get(id) ?? []), host_device_id]);
  }
  // The walk below climbs from each shown device to its hosts and on to theirs. A ring ends it
  // too, because a set holds an id only once.
  const shown = new Set(devices.filter((device) => !isOutdated(device)).map(({ id }) => id));
  // A set also walks through what is added on the way.
  for (const id of shown) for (const host of hosts.get(id) ?? []) shown.add(host);
  // Also drops hosts that links name but the list of devices lacks, and keeps the order of the
  // list.
  return devices.filter(({ id }) => shown.has(id));
}

function edgesBetween(
  devices: readonly MapDevice[],
  { links, discoveredLinks }: KnownNetwork,
  isOutdated: (device: MapDevice) => boolean,
): MapEdge[] {
  const known = new Map(devices.map((device) => [device.id, device]));
  const discovered = discoveredLinkIds(discoveredLinks);
  const edges = new Map<string, MapEdge>();
  for (const link of links) {
    const host = known.get(link.host_device_id);
    const device = known.get(link.attached_device_id);
    const id = linkId(link);
    // Asks in both directions, so after 1>2 a record 2>1 adds no second edge, and the first record
    // decides the type.
    const isKnown = edges.has(id) || edges.has(`${device?.id}>${host?.id}`);
    // Links to unknown or hidden devices and from a device to itself are passed over.
    if (!host || !device || host === device || isKnown) continue;
    // Each edge is a new object, so turning it later does not touch the link records. An outdated
    // end outweighs the type of the link.
    edges.set(id, {
      id,
      source: String(host.id),
      target: String(device.id),
      type: isOutdated(device) || isOutdated(host) ? 'NOT_UPDATED' : linkType(link, discovered),
      status: host.isOnline && device.isOnline ? 'ONLINE' : 'OFFLINE',
      isInvertedLink: false,
    });
  }
  return [...edges.values()];
}

const linkId = (link: TopologyLink) => `${link.host_device_id}>${link.attached_device_id}`;

const discoveredLinkIds = (links: readonly TopologyLink[]) => new Set(links.map(linkId));

function linkType(link: TopologyLink, discovered: ReadonlySet<string>) {
  // Asked first, so a radio link stays WIFI even if it is not among the discovered ones.
  if (link.outlet?.type === 'WIFI') return 'WIFI';
  return discovered.has(linkId(link)) ? 'NORMAL' : 'MANUAL';
}

const isGateway = ({ kind }: MapDevice) => kind === 'router' || kind === 'firewall';
const isSwitch = ({ kind }: MapDevice) => kind.endsWith('switch');

/**
 * Switches that are no edge's target. In a ring where each switch is a target, none is topmost.
 */
function topmostSwitches(devices: readonly MapDevice[], edges: readonly MapEdge[]) {
  const attached = new Set(edges.map(({ target }) => target));
  return devices.filter((device) => isSwitch(device) && !attached.has(String(device.id)));
}

const internetNode = (hasGateway: boolean): MapNode => ({
  id: INTERNET,
  type: hasGateway ? 'INTERNET' : 'INTERNET_NO_GATEWAY',
  label: INTERNET,
  icon: 'internet',
  status: 'ONLINE',
  leafs: [],
});

/** No link names it. */
const edgeTo = ({ id, isOnline }: MapDevice, source: string): MapEdge => ({
  id: `${source}>${id}`,
  source,
  target: String(id),
  type: 'NORMAL',
  status: isOnline ? 'ONLINE' : 'OFFLINE',
  isInvertedLink: false,
});

/**
 * Ids become text here, as in the edges, whose ends are compared with them as strings.
 */
const deviceNode = (device: MapDevice): MapNode => ({
  id: String(device.id),
  type: device.isDummy ? 'DUMMY' : 'DEVICE',
  label: device.label,
  icon: device.icon,
  status: device.isOnline ? 'ONLINE' : 'OFFLINE',
  leafs: [],
  device,
});
