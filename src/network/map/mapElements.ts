/*
 * Turns a graph, its arranged places and the current marks into the elements that cytoscape draws.
 * Nodes come first, then edges, and both carry their look as class names that the selectors in
 * mapStyle match. A node's icon color is picked from those same names, so the icon stays in step
 * with the fill behind it.
 */
import type { ElementDefinition } from 'cytoscape';
import type { Arrangement, Point } from './arrangement';
import { getIconLink } from './iconAddress';
import type { MapEdge, MapGraph, MapNode } from './mapRecords';
import { emphasisOf, isJoinedTo, joinedNodes, type MapMarks, searchResultOf } from './nodeLook';
import type { MapColors } from './readColors';

/** The graph as the drawing component takes it. */
export function mapElements(
  graph: MapGraph,
  { places, corners }: Arrangement,
  marks: MapMarks,
  colors: MapColors,
): ElementDefinition[] {
  const joined = joinedNodes(graph, marks.selected);
  // Sources of links, so a switch with devices below it counts as carrying and a leaf does not.
  const carrying = new Set(graph.edges.map(({ source }) => source));
  return [
    ...graph.nodes.flatMap((node) => {
      const position = places[node.id];
      // A node without a place yields nothing, and flatMap drops the empty list.
      if (!position) return [];
      const classes = nodeClasses(node, marks, joined, carrying);
      const icon = getIconLink(node.icon, iconColor(classes, colors));
      const data = { id: node.id, label: node.label, icon };
      return { group: 'nodes' as const, data, position: { ...position }, classes };
    }),
    ...graph.edges.flatMap((edge) => {
      // Both ends need a place: cytoscape refuses an edge whose node was not added.
      const [from, to] = [places[edge.source], places[edge.target]];
      if (!from || !to) return [];
      const bends = bendsOf(from, to, corners[edge.id] ?? []);
      const { id, source, target } = edge;
      const data = { id, source, target, ...bends };
      return { group: 'edges' as const, data, classes: edgeClasses(edge, marks, bends.weights) };
    }),
  ];
}

function nodeClasses(
  node: MapNode,
  marks: MapMarks,
  joined: ReadonlySet<string>,
  carrying: ReadonlySet<string>,
): string[] {
  const result = searchResultOf(node, marks.found);
  return [
    node.type === 'CLUSTER' && 'cluster',
    node.status === 'OFFLINE' && 'offline',
    carrying.has(node.id) && 'carrying',
    result === 'RESULT' && 'result',
    result === 'NO_RESULT' && 'no-result',
    emphasisOf(node.id, marks.selected, joined),
  ].filter((name) => typeof name === 'string');
}

/**
 * The order follows the fills of the stylesheet. A search result is filled with the accent even
 * when offline, so it is asked first. An offline node that carries others is filled too and takes
 * the surface color, while an offline leaf has a pale fill and takes offlineInk.
 */
function iconColor(classes: readonly string[], { surface, ink, offlineInk }: MapColors): string {
  if (classes.includes('result')) return surface;
  if (!classes.includes('offline')) return ink;
  return classes.includes('carrying') ? surface : offlineInk;
}

const edgeClasses = (edge: MapEdge, { selected, found }: MapMarks, weights: readonly number[]) =>
  [
    edge.type,
    weights.length === 0 && 'straight',
    edge.status === 'OFFLINE' && 'offline',
    isJoinedTo(edge, selected) && 'connected',
    found && 'searching',
  ].filter((name) => typeof name === 'string');

/** Corners as shares of the straight way between two nodes, and distances from it. */
function bendsOf(from: Point, to: Point, corners: readonly Point[]) {
  // From (0, 0) to (100, 0), a corner at (50, 20) gets weight 5000 / 10000 = 0.5 and distance 2000
  // / 100 = 20.
  const way = { x: to.x - from.x, y: to.y - from.y };
  // Two nodes on one spot have length 0; the 1 keeps the divisions below from giving NaN.
  const length = Math.hypot(way.x, way.y) || 1;
  const steps = corners.map(({ x, y }) => ({ x: x - from.x, y: y - from.y }));
  return {
    weights: steps.map((step) => (step.x * way.x + step.y * way.y) / length ** 2),
    distances: steps.map((step) => (step.y * way.x - step.x * way.y) / length),
  };
}
