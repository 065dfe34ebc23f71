/*
 * Turns a graph into coordinates for its nodes and corner points for its links. Linked nodes are
 * gathered into blocks, and dagre places the blocks in generations; if that comes out too wide,
 * wrappedTree places them instead and also supplies lanes for the links. Nodes without a link
 * follow below, once the tree's extent is known. Corners come last because they are worked out
 * from the finished places.
 */
import cytoscape from 'cytoscape';
import dagre from 'cytoscape-dagre';
import { type Arrangement, BETWEEN_ROWS, CELL, type Point, type Shape } from './arrangement';
import { type Block, blocksOf, columnsFor, placeBlock } from './blocks';
import { linkCorners } from './linkCorners';
import { type WrappedTree, wrappedTree } from './wrappedTree';

// Makes the layout name "dagre" known to cytoscape, which has to happen before a graph asks for
// it.
cytoscape.use(dagre);

/** Of a wider map nobody sees more than a part, or reads a name. */
const WIDEST = 30 * CELL.width;

/** Top down, what hangs on one device side by side; what no link names stands below. */
export function arrange({ nodes, edges }: Shape): Arrangement {
  const joined = new Set(edges.flatMap(({ source, target }) => [source, target]));
  const blocks = blocksOf({ nodes: nodes.filter((id) => joined.has(id)), edges });
  const { tops, lanes } = layOut(blocks, edges);
  const places: Arrangement['places'] = {};
  for (const block of blocks) placeBlock(block, tops.get(block.id) ?? { x: 0, y: 0 }, places);

  const tree = Object.values(places);
  const width = Math.max(0, ...tree.map(({ x }) => x));
  // Here y is the middle of an icon, 20 below the top of its cell, so adding a whole cell height
  // leaves a gap of 20 above the loose devices.
  const bottom = Math.max(0, ...tree.map(({ y }) => y + CELL.height));
  const loose = nodes.filter((id) => !joined.has(id));
  // Loose devices spread out under a wide tree: nine of them would take 5 columns alone, but with
  // a tree reaching to x = 1216 they take 8, and the ninth begins a second row.
  const columns = Math.max(columnsFor(loose.length), Math.floor(width / CELL.width));
  const row = { id: 'loose', members: loose, columns: Math.min(loose.length, columns) };
  placeBlock(row, { x: width / 2, y: bottom }, places);
  return { places, corners: linkCorners(edges, places, blocks, lanes) };
}

/**
 * Places the blocks by generation first and measures the distance between the outermost block
 * middles; only a result beyond WIDEST is thrown away for a wrapped tree. Without blocks the
 * difference is -Infinity, so the empty result stands.
 */
function layOut(blocks: readonly Block[], edges: Shape['edges']): WrappedTree {
  const blockOf = new Map(blocks.flatMap(({ id, members }) => members.map((one) => [one, id])));
  // Links between the same two blocks share a key and collapse into one: forty links from a switch
  // to its block of cameras count once.
  const joins = new Map(
    edges.map((edge) => {
      const [source = '', target = ''] = [blockOf.get(edge.source), blockOf.get(edge.target)];
      const id = `${source}>${target}`;
      return [id, { id, source, target }];
    }),
  );
  const tops = inGenerations(blocks, [...joins.values()]);
  const xs = [...tops.values()].map(({ x }) => x);
  return Math.max(...xs) - Math.min(...xs) > WIDEST
    ? wrappedTree(blocks, [...joins.values()])
    : { tops, lanes: new Map() };
}

/** Each generation in one row. */
function inGenerations(blocks: readonly Block[], joins: Shape['edges']): Map<string, Point> {
  // Sizes reach the layout through the style, which a headless graph works out only with
  // styleEnabled.
  const graph = cytoscape({
    headless: true,
    styleEnabled: true,
    style: [{ selector: 'node', style: { width: 'data(width)', height: 'data(height)' } }],
    elements: {
      nodes: blocks.map(({ id, members, columns }) => {
        const height = Math.ceil(members.length / columns) * CELL.height;
        return { data: { id, width: columns * CELL.width, height } };
      }),
      edges: joins.map(({ source, target }) => ({ data: { source, target } })),
    },
    layout: { name: 'null' },
  });
  // The cells already contain the free room around an icon, so blocks in a row need no extra
  // distance.
  const options = { name: 'dagre', nodeSep: 0, edgeSep: 0, rankSep: BETWEEN_ROWS, fit: false };
  graph.layout(options).run();

  // The layout puts the middles of a row on one line; people read along the upper edges.
  const heights = new Map<number, number>();
  for (const node of graph.nodes().toArray()) {
    const { y } = node.position();
    heights.set(y, Math.max(heights.get(y) ?? 0, node.data('height')));
  }
  const tops = graph.nodes().map((node): [string, Point] => {
    const { x, y } = node.position();
    // The tallest block of a row sets its upper edge: beside one of 610, a block of 122 also
    // starts 305 above the common middle line, not 61.
    return [node.id(), { x, y: y - (heights.get(y) ?? 0) / 2 }];
  });
  graph.destroy();
  return new Map(tops);
}
