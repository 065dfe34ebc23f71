import { figure } from '@/platform/figures';
import type { MapDevice, MapEdge, MapGraph, MapNode } from './mapRecords';

/** Where devices gather that no link names. */
const UNLINKED = 'unlinked';

/** What carries others is never folded away: whoever looks for a fault looks for it first. */
const networkEquipment = ['router', 'firewall', 'switch', 'poe-switch', 'wifi'];

/** The end devices, by the ids of what they hang on. */
export function leafGroups(devices: readonly MapDevice[], edges: readonly MapEdge[]) {
  const hosts = new Map<string, string[]>();
  for (const { source, target } of edges) hosts.set(target, [...(hosts.get(target) ?? []), source]);
  const carrying = new Set(edges.map(({ source }) => source));
  const groups = new Map<string, number[]>();
  for (const { id, kind, isImportant, isAlerted } of devices) {
    if (carrying.has(String(id)) || networkEquipment.includes(kind)) continue;
    const parents = hosts.get(String(id));
    if (!parents && (isImportant || isAlerted)) continue;
    const key = parents?.sort().join('-') ?? UNLINKED;
    groups.set(key, [...(groups.get(key) ?? []), id]);
  }
  return groups;
}

/** Puts one node in the place of the end devices that hang on the same, unless it was unfolded. */
export function createClusteredNodesAndEdges(
  groups: ReadonlyMap<string, number[]>,
  { nodes, edges }: MapGraph,
  expandedLeafs: ReadonlySet<number>,
): MapGraph {
  const known = new Map(nodes.map((node) => [node.id, node]));
  const folded = new Set<string>();
  const clusters: MapNode[] = [];
  const joins: MapEdge[] = [];
  for (const [key, leafs] of groups) {
    if (leafs.length < 2 || leafs.every((id) => expandedLeafs.has(id))) continue;
    for (const id of leafs) folded.add(String(id));
    const id = `cluster_${key}`;
    const isDown = leafs.every((leaf) => known.get(String(leaf))?.status === 'OFFLINE');
    clusters.push({
      id,
      type: 'CLUSTER',
      label: `${figure(leafs.length)} devices`,
      icon: 'device-group',
      status: isDown ? 'OFFLINE' : 'ONLINE',
      leafs,
    });
    if (key === UNLINKED) continue;
    for (const source of key.split('-')) {
      const status = isDown ? 'OFFLINE' : (known.get(source)?.status ?? 'ONLINE');
      const type = commonType(edges, source, leafs);
      joins.push({
        id: `${source}>${id}`,
        source,
        target: id,
        type,
        status,
        isInvertedLink: false,
      });
    }
  }
  return {
    nodes: [...nodes.filter(({ id }) => !folded.has(id)), ...clusters],
    edges: [...edges.filter(({ target }) => !folded.has(target)), ...joins],
  };
}

/** What hangs on an access point is joined by radio, also when it is folded. */
function commonType(edges: readonly MapEdge[], host: string, leafs: readonly number[]) {
  const inside = new Set(leafs.map(String));
  const isRadio = edges.every(
    ({ source, target, type }) => source !== host || !inside.has(target) || type === 'WIFI',
  );
  return isRadio ? 'WIFI' : 'NORMAL';
}
