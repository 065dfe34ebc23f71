/*
 * Writes the whole map as one SVG string, in the coordinates of the arrangement. What comes later
 * covers what came before, so the white background is first, then the links, then the devices with
 * their marks. Labels are cleaned, then wrapped and only then escaped, so the wrapping counts
 * letters and cannot cut an entity such as &amp; in two. Nodes and links without places are
 * written as empty strings.
 */
import { escapeHtml } from '@/platform/escapeHtml';
import { writableText } from '@/platform/writableText';
import { type Arrangement, boundsOf, CELL, type Point } from './arrangement';
import type { MapEdge, MapFilterOptions, MapGraph, MapNode } from './mapRecords';
import { wrapText } from './wrapText';

const INK = '#1c2530';
const SOFT = '#5b697a';
const OFFLINE = '#cd3278';
const NODE = '#F6F6F6';
const OFFLINE_NODE = '#E8BCD0';
const ICON = 40;
const MARGIN = 32;
/**
 * The distance from one baseline of the words to the next.
 */
const LINE = 15;
/** The widest letters of a name, on average. */
const LETTER = 7.4;

/**
 * The same patterns as on the screen, in mapStyle. A type that is not named here gets a solid
 * line.
 */
const dashes: Partial<Record<MapEdge['type'], string>> = { MANUAL: '7 4', WIFI: '2 4' };

interface Picture {
  svg: string;
  width: number;
  height: number;
}

/** Draws an icon as a part of the picture. */
type DrawIcon = (icon: string, color: string, place: Record<string, number>) => string;

/** All of the map as a drawing that needs nothing of the page: every label, and nothing selected. */
export function mapPicture(
  { nodes, edges }: MapGraph,
  { places, corners }: Arrangement,
  options: MapFilterOptions,
  drawIcon: DrawIcon,
): Picture {
  const bounds = boundsOf(Object.values(places));
  const [left, top] = [bounds.left - MARGIN, bounds.top - MARGIN];
  // The margin counts twice because left and top have already moved out by one: a width of 300
  // becomes 364.
  const [width, height] = [bounds.width + 2 * MARGIN, bounds.height + 2 * MARGIN];
  // As a number it can be subtracted: 0 sorts before 1, so links that are down are written last
  // and lie on top. The sort works on a copy and leaves the graph's own order alone.
  const isDown = ({ status }: MapEdge) => Number(status === 'OFFLINE');
  // Links run together for a while: what is down must not vanish below the others.
  const lines = edges
    .toSorted((a, b) => isDown(a) - isDown(b))
    .map((edge) => {
      const [from, to] = [places[edge.source], places[edge.target]];
      // A line runs from node to node through its corners; without corners it is straight.
      return from && to ? line(edge, [from, ...(corners[edge.id] ?? []), to]) : '';
    });
  const drawn = nodes.map((node) => {
    const place = places[node.id];
    return place ? drawNode(node, place, drawIcon) + drawMarks(node, place, options, drawIcon) : '';
  });
  // The view box starts at left and top, which may be negative, so nothing has to be shifted. The
  // middle anchor is inherited by the text elements, which is why they give the center as their x.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${left} ${top} ${width} ${height}" font-family="Inter, system-ui, sans-serif" font-size="12" text-anchor="middle"><rect x="${left}" y="${top}" width="${width}" height="${height}" fill="#fff"/>${lines.join('')}${drawn.join('')}</svg>`;
  return { svg, width, height };
}

function line({ type, status }: MapEdge, points: readonly Point[]): string {
  const way = points.map(({ x, y }) => `${x},${y}`).join(' ');
  // Being offline wins over being not updated; the dash still tells the type.
  const usual = type === 'NOT_UPDATED' ? '#c4cdd7' : SOFT;
  const dash = dashes[type] ? ` stroke-dasharray="${dashes[type]}"` : '';
  return `<polyline points="${way}" fill="none" stroke="${status === 'OFFLINE' ? OFFLINE : usual}" stroke-width="1.5"${dash}/>`;
}

function drawNode({ icon, label, status, device }: MapNode, { x, y }: Point, drawIcon: DrawIcon) {
  const isOffline = status === 'OFFLINE';
  // A place is the center of the icon, while a rectangle starts at its upper left corner.
  const [left, top] = [x - ICON / 2, y - ICON / 2];
  const body = `<rect x="${left}" y="${top}" width="${ICON}" height="${ICON}" rx="9" fill="${isOffline ? OFFLINE_NODE : NODE}" stroke="#c4cdd7"/>`;
  const names = wrapText(writableText(label)).map((text) => ({
    text,
    look: `fill="${INK}" font-weight="600"`,
  }));
  const details = [device?.ip ?? '', device?.vendor ?? '']
    .flatMap((text) => wrapText(writableText(text)))
    .map((text) => ({ text, look: `fill="${SOFT}"` }));
  const lines = [...names, ...details];
  const words = lines.map(({ text, look }, index) => {
    // For a device at y = 0 the first baseline is at 35 and the second at 50.
    const baseline = y + ICON / 2 + LINE * (index + 1);
    return `<text x="${x}" y="${baseline}" ${look}>${escapeHtml(text)}</text>`;
  });
  // The link to what hangs on the device begins below its words. The next device has words of its own.
  const room = Math.min(CELL.width, Math.max(...lines.map(({ text }) => text.length)) * LETTER);
  // Must be written before the words, or it would hide them. Two lines make it 33 high: from 22 to
  // 55 for a device at y = 0, which leaves 5 below the last baseline for descending letters.
  const ground = `<rect x="${x - room / 2}" y="${y + ICON / 2 + 2}" width="${room}" height="${LINE * lines.length + 3}" fill="#fff"/>`;
  const picture = drawIcon(icon, INK, { x: x - 11, y: y - 11, width: 22, height: 22 });
  return body + picture + ground + words.join('');
}

/** At the upper corner of the icon, as people have chosen to see them. */
function drawMarks(
  { device }: MapNode,
  { x, y }: Point,
  options: MapFilterOptions,
  drawIcon: DrawIcon,
): string {
  // Options that are off and devices without the trait give false or undefined, which the filter
  // removes. The index below then counts only the marks that are shown, so a single one sits at
  // the corner.
  const marks = [
    options.highlight_important_devices && device?.isImportant && 'important-device',
    options.highlight_alerted_devices && device?.isAlerted && 'alert',
  ].filter((icon) => typeof icon === 'string');
  const side = 12;
  return marks
    .map((icon, index) => {
      // Marks are 20 apart and their circles 18 wide, so two of them stand side by side with a gap
      // of 2.
      const [cx, cy] = [x + ICON / 2 + index * 20, y - ICON / 2];
      const place = { x: cx - side / 2, y: cy - side / 2, width: side, height: side };
      return `<circle cx="${cx}" cy="${cy}" r="9" fill="#fff" stroke="#c4cdd7"/>${drawIcon(icon, INK, place)}`;
    })
    .join('');
}
