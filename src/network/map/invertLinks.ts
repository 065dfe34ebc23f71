import type { MapEdge } from './mapRecords';

/**
 * Turns the links that lead towards a node, and what is behind them, away from it. In a ring the last
 * link stays as it is: turned, it would lead back to the start.
 */
export function invertLinks(
  edges: readonly MapEdge[],
  nodeId: string,
  wayHere: readonly string[] = [],
  visited = new Set<string>(),
): void {
  const way = [...wayHere, nodeId];
  for (const edge of edges.filter(({ target }) => target === nodeId)) {
    const { source } = edge;
    if (way.includes(source) || visited.has(`${nodeId} ${source}`)) continue;
    const id = `${nodeId}>${source}`;
    Object.assign(edge, { id, source: nodeId, target: source, isInvertedLink: true });
    visited.add(`${nodeId} ${source}`).add(`${source} ${nodeId}`);
    invertLinks(edges, source, way, visited);
  }
}
