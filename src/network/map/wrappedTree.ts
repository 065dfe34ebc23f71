import { BETWEEN_ROWS, CELL, type Point, type Shape } from './arrangement';
import type { Block } from './blocks';

/** What a block and all that hangs on it take up, from the upper edge of the block. */
interface Branch {
  block: Block;
  width: number;
  height: number;
  rows: Branch[][];
}

/** Beside wrapped branches runs the link that leads to the lower rows. */
export interface Lane {
  host: string;
  x: number;
  /** Where it leaves the way to the first row. */
  y: number;
}

export interface WrappedTree {
  /** The middle of each block's upper edge. */
  tops: Map<string, Point>;
  /** By the blocks that stand below the first row. */
  lanes: Map<string, Lane>;
}

const LANE = CELL.width / 2;
/** A map is wider than high, as screens are. */
const PROPORTION = 1.8;

/** For networks that would be one endless row: what hangs on one host breaks into rows. */
export function wrappedTree(blocks: readonly Block[], joins: Shape['edges']): WrappedTree {
  const below = new Map<string, string[]>();
  for (const { source, target } of joins) below.set(source, [...(below.get(source) ?? []), target]);
  const known = new Map(blocks.map((block) => [block.id, block]));
  const taken = new Set<string>();
  const take = (ids: readonly string[]) =>
    ids.flatMap((id) => {
      const block = known.get(id);
      if (!block || taken.has(id)) return [];
      taken.add(id);
      return block;
    });
  // A device with two hosts stands below the first that takes it, before that one's own are looked at.
  const grow = (block: Block): Branch => branchOf(block, take(below.get(block.id) ?? []).map(grow));

  const attached = new Set(joins.map(({ target }) => target));
  const tree: WrappedTree = { tops: new Map(), lanes: new Map() };
  let x = 0;
  // In a ring every device hangs on another: what no top leads to begins anew.
  for (const { id } of [...blocks.filter((one) => !attached.has(one.id)), ...blocks]) {
    for (const branch of take([id]).map(grow)) {
      place(branch, { x: x + branch.width / 2, y: 0 }, tree);
      x += branch.width;
    }
  }
  return tree;
}

function branchOf(block: Block, branches: Branch[]): Branch {
  const area = branches.reduce((sum, { width, height }) => sum + width * height, 0);
  const room = Math.max(6 * CELL.width, Math.sqrt(area * PROPORTION));
  const rows: Branch[][] = [];
  let free = 0;
  // Those of one height side by side leave no holes.
  for (const branch of branches.toSorted((a, b) => a.height - b.height)) {
    if (branch.width > free) {
      rows.push([]);
      free = room;
    }
    rows.at(-1)?.push(branch);
    free -= branch.width;
  }
  const own = Math.ceil(block.members.length / block.columns) * CELL.height;
  return {
    block,
    rows,
    width: Math.max(block.columns * CELL.width, widest(rows) + (rows.length > 1 ? 2 * LANE : 0)),
    height: rows.reduce((sum, row) => sum + BETWEEN_ROWS + highest(row), own),
  };
}

const widthOf = (row: readonly Branch[]) => row.reduce((sum, { width }) => sum + width, 0);
const widest = (rows: readonly Branch[][]) => Math.max(0, ...rows.map(widthOf));
const highest = (row: readonly Branch[]) => Math.max(...row.map(({ height }) => height));

function place({ block, rows }: Branch, top: Point, tree: WrappedTree): void {
  tree.tops.set(block.id, top);
  const width = widest(rows);
  const firstRow = top.y + CELL.height + BETWEEN_ROWS;
  const lane = {
    host: block.id,
    x: top.x - width / 2 - LANE / 2,
    y: firstRow - BETWEEN_ROWS / 2,
  };
  let y = firstRow;
  for (const [index, row] of rows.entries()) {
    let x = top.x - (rows.length > 1 ? width : widthOf(row)) / 2;
    for (const branch of row) {
      place(branch, { x: x + branch.width / 2, y }, tree);
      if (index > 0) tree.lanes.set(branch.block.id, lane);
      x += branch.width;
    }
    y += highest(row) + BETWEEN_ROWS;
  }
}

/** The way to a block that stands below the first row. */
export const wayAlong = ({ x, y }: Lane, from: Point, turn: number): [Point, Point, Point] => [
  { x: from.x, y },
  { x, y },
  { x, y: turn },
];
