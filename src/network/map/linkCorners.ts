import {
  type Arrangement,
  BETWEEN_ROWS,
  CELL,
  ICON_MIDDLE,
  type Point,
  type Shape,
} from './arrangement';
import type { Block } from './blocks';
import { type WrappedTree, wayAlong } from './wrappedTree';

/**
 * Links run at right angles and turn above what they lead to. In a block of several rows they come down
 * between the columns: through the upper devices they would seem to join those with the lower ones.
 */
export function linkCorners(
  edges: Shape['edges'],
  places: Arrangement['places'],
  blocks: readonly Block[],
  lanes: WrappedTree['lanes'],
): Arrangement['corners'] {
  const firstRows = new Map(
    blocks
      .filter(({ members, columns }) => members.length > columns)
      .flatMap(({ members }) => members.map((id) => [id, places[members[0] ?? '']?.y ?? 0])),
  );
  const blockOf = new Map(blocks.flatMap(({ id, members }) => members.map((one) => [one, id])));
  return Object.fromEntries(
    edges.flatMap(({ id, source, target }) => {
      const [from, to] = [places[source], places[target]];
      if (!from || !to) return [];
      const lane = lanes.get(blockOf.get(target) ?? '');
      const firstRow = firstRows.get(target);
      if (lane?.host !== source) return [[id, cornersBetween(from, to, firstRow)]];
      const way = wayAlong(lane, from, turnAbove(firstRow ?? to.y));
      return [[id, [...way, ...cornersBetween(way[2], to, firstRow).slice(1)]]];
    }),
  );
}

const turnAbove = (y: number) => y - ICON_MIDDLE - BETWEEN_ROWS / 2;

function cornersBetween(from: Point, to: Point, firstRow: number | undefined): Point[] {
  const turn = turnAbove(firstRow ?? to.y);
  if (firstRow !== undefined) {
    const x = to.x - CELL.width / 2;
    return [
      { x: from.x, y: turn },
      { x, y: turn },
      { x, y: to.y },
    ];
  }
  if (Math.abs(to.x - from.x) < 1) return [];
  return [
    { x: from.x, y: turn },
    { x: to.x, y: turn },
  ];
}
