import {
  type Arrangement,
  BETWEEN_ROWS,
  CELL,
  ICON_MIDDLE,
  type Point,
  type Shape,
} from './arrangement';
import type { Block } from './blocks';

/**
 * Links run at right angles and turn above what they lead to. In a block of several rows they come down
 * between the columns: through the upper devices they would seem to join those with the lower ones.
 */
export function linkCorners(
  edges: Shape['edges'],
  places: Arrangement['places'],
  blocks: readonly Block[],
): Arrangement['corners'] {
  const firstRows = new Map(
    blocks
      .filter(({ members, columns }) => members.length > columns)
      .flatMap(({ members }) => members.map((id) => [id, places[members[0] ?? '']?.y ?? 0])),
  );
  return Object.fromEntries(
    edges.flatMap(({ id, source, target }) => {
      const [from, to] = [places[source], places[target]];
      return from && to ? [[id, cornersBetween(from, to, firstRows.get(target))]] : [];
    }),
  );
}

function cornersBetween(from: Point, to: Point, firstRow: number | undefined): Point[] {
  const turn = (firstRow ?? to.y) - ICON_MIDDLE - BETWEEN_ROWS / 2;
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
