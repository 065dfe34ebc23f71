import { type Arrangement, CELL, ICON_MIDDLE, type Point, type Shape } from './arrangement';

/** Nodes that stand together. */
export interface Block {
  id: string;
  members: string[];
  columns: number;
}

/** As many end devices stand in one row; more of them would make the map wider than anybody reads. */
const ONE_ROW = 6;

/** End devices on one host make one block; every other node has its own. */
export function blocksOf({ nodes, edges }: Shape): Block[] {
  const hosts = new Map<string, string[]>();
  for (const { source, target } of edges) hosts.set(target, [...(hosts.get(target) ?? []), source]);
  const carrying = new Set(edges.map(({ source }) => source));
  const families = new Map<string, string[]>();
  const blocks: Block[] = [];
  for (const id of nodes) {
    const [host, ...others] = hosts.get(id) ?? [];
    if (host === undefined || others.length > 0 || carrying.has(id)) {
      blocks.push({ id, members: [id], columns: 1 });
    } else {
      families.set(host, [...(families.get(host) ?? []), id]);
    }
  }
  for (const [host, members] of families) {
    if (members.length > ONE_ROW) {
      blocks.push({ id: `behind ${host}`, members, columns: columnsFor(members.length) });
    } else {
      blocks.push(...members.map((id) => ({ id, members: [id], columns: 1 })));
    }
  }
  return blocks;
}

/** Rows of about the same length. */
export function columnsFor(count: number): number {
  const rows = Math.ceil(count / Math.max(ONE_ROW, Math.ceil(Math.sqrt(count * 1.5))));
  return Math.ceil(count / Math.max(1, rows));
}

/** Row by row below the middle of the block's upper edge. */
export function placeBlock(
  { members, columns }: Block,
  top: Point,
  places: Arrangement['places'],
): void {
  for (const [index, id] of members.entries()) {
    places[id] = {
      x: top.x + ((index % columns) - (columns - 1) / 2) * CELL.width,
      y: top.y + Math.floor(index / columns) * CELL.height + ICON_MIDDLE,
    };
  }
}
