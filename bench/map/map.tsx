import '@/kit/base.css';
import cytoscape from 'cytoscape';
import dagre from 'cytoscape-dagre';
import { useRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { MapCanvas } from '@/network/map/MapCanvas';
import type { MapDrawing } from '@/network/map/mapDrawing';
import type { MapDevice, MapGraph } from '@/network/map/mapRecords';
import { networkGraph } from '@/network/map/networkGraph';
import type { MapMarks } from '@/network/map/nodeLook';
import { useArrangement } from '@/network/map/useArrangement';

cytoscape.use(dagre);

const DEVICES = 1000;
const SWITCHES = 40;

const area = document.querySelector('#area') as HTMLElement;
Object.assign(area.style, { position: 'relative', width: '1100px', height: '700px' });

function deviceAt(place: number): MapDevice {
  const kind = place === 0 ? 'router' : place <= SWITCHES ? 'switch' : 'camera';
  return {
    id: place + 1,
    label: `${kind} ${place}`,
    icon: kind,
    kind,
    isOnline: place % 17 !== 0,
    isDummy: false,
    isImportant: place <= SWITCHES,
    isAlerted: false,
    isLocked: false,
    countStatusChange: place % 5,
    poeOrRebootable: false,
    ip: `10.0.${place >> 8}.${place & 255}`,
    vendor: 'Maker',
    last_seen: '2026 Mar 20 09:10 AM',
    lastStatusChange: new Date().toISOString(),
  };
}

function createGraph(foldsLeafs: boolean): MapGraph {
  const links = Array.from({ length: DEVICES - 1 }, (_, index) => {
    const place = index + 1;
    const host = place <= SWITCHES ? 0 : 1 + (place % SWITCHES);
    return { host_device_id: host + 1, attached_device_id: place + 1 };
  });
  const { nodes, edges } = networkGraph({
    devices: Array.from({ length: DEVICES }, (_, place) => deviceAt(place)),
    links,
    discoveredLinks: links,
    showsNotUpdated: true,
    foldsLeafs,
    expandedLeafs: new Set(),
    now: Date.now(),
  });
  // The Internet shows the last speed test, which nobody has made here.
  return {
    nodes: nodes.filter(({ id }) => id !== 'Internet'),
    edges: edges.filter(({ source }) => source !== 'Internet'),
  };
}

const marks: MapMarks = {
  selected: '',
  found: undefined,
  options: {
    collapse_leafs: false,
    display_not_updated: true,
    highlight_important_devices: true,
    highlight_alerted_devices: false,
  },
};

function OwnMap({ graph }: { graph: MapGraph }) {
  const [saved] = useState({});
  const drawing = useRef<MapDrawing>(null);
  const { arranged } = useArrangement(graph, '1');
  if (!arranged) return null;
  return <MapCanvas {...arranged} marks={marks} saved={saved} drawing={drawing} onTap={() => {}} />;
}

const nextFrame = () => new Promise(requestAnimationFrame);

/** The library keeps its graph on the element that it draws in. */
function drawnElements(): number {
  const map = area.querySelector<HTMLElement & { _cyreg?: { cy?: cytoscape.Core } }>(
    '#tvx-network-map',
  );
  return map?._cyreg?.cy?.elements().length ?? 0;
}

async function drawOwn(graph: MapGraph) {
  const root = createRoot(area);
  root.render(<OwnMap graph={graph} />);
  const wanted = graph.nodes.length + graph.edges.length;
  // Devices come piece by piece; it counts when the last of them is there.
  do await nextFrame();
  while (drawnElements() < wanted);
  return () => root.unmount();
}

const maps = {
  /** As people open it. */
  folded: () => drawOwn(createGraph(true)),
  /** Every device on its own: the most that the map ever draws. */
  unfolded: () => drawOwn(createGraph(false)),
  /** The bare library without a single device: what its canvases cost the browser. */
  async empty() {
    const map = cytoscape({ container: area });
    await new Promise((resolve) => map.one('render', resolve));
    return () => map.destroy();
  },
  async cytoscape() {
    const { nodes, edges } = createGraph(false);
    const map = cytoscape({
      container: area,
      style: [{ selector: 'node', style: { label: 'data(label)' } }],
      elements: {
        nodes: nodes.map(({ id, label }) => ({ data: { id, label } })),
        edges: edges.map(({ id, source, target }) => ({ data: { id, source, target } })),
      },
      layout: { name: 'dagre' },
    });
    return () => map.destroy();
  },
};

let longest = 0;
new PerformanceObserver((list) => {
  for (const { duration } of list.getEntries()) longest = Math.max(longest, duration);
}).observe({ type: 'longtask' });

let remove = () => {};

const measurements = {
  /** Milliseconds until the map is painted, and the longest time for which nobody could press a key. */
  async create(name: keyof typeof maps) {
    remove();
    await new Promise((resolve) => setTimeout(resolve, 100));
    longest = 0;
    const start = performance.now();
    remove = await maps[name]();
    await nextFrame();
    await nextFrame();
    const time = performance.now() - start;
    // What is out of sight comes later, and may hold up the page as well.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return { time, longest };
  },
};

Object.assign(globalThis, { measurements });
