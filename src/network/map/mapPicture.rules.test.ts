/*
 * Checks the exported picture by reading its SVG string with patterns, and with it the file names
 * and the rates in megabits. The graphs are built by hand with fixed places, so no layout runs,
 * and icons are drawn by a stub that returns an empty string or notes what it was asked for.
 */
import { expect, it } from 'vitest';
import { toMbs } from '@/platform/toMbs';
import { CELL } from './arrangement';
import { exportFileName } from './exportFileName';
import { mapPicture } from './mapPicture';
import type { MapDevice, MapNode } from './mapRecords';

const nodeOf = (id: string, label: string): MapNode => ({
  id,
  label,
  type: 'DEVICE',
  icon: 'switch',
  status: 'ONLINE',
  leafs: [],
});

/**
 * With both highlights off no mark is drawn, so a test turns on just the one it is about.
 */
const unmarked = {
  display_not_updated: false,
  collapse_leafs: false,
  highlight_important_devices: false,
  highlight_alerted_devices: false,
};

it('writes every name whole, as text, and without what a file may not hold', () => {
  const nodes = [
    nodeOf('1', 'Printer <img src=x onerror=alert(1)> & more'),
    nodeOf('2', 'Tab\there\u0000\ufffe\ud83d'),
    nodeOf('3', 'A name that is much longer than the room below an icon'),
  ];
  const places = { 1: { x: 0, y: 0 }, 2: { x: 150, y: 0 }, 3: { x: 300, y: 0 } };
  const { svg } = mapPicture({ nodes, edges: [] }, { places, corners: {} }, unmarked, () => '');
  // A long name is spread over several text elements. Joined with spaces they must give the whole
  // name again, wherever it was broken.
  const words = [...svg.matchAll(/<text[^>]*>([^<]*)/g)].map(([, text]) => text).join(' ');
  expect(words).toContain('Printer &lt;img src=x onerror=alert(1)&gt; &amp; more');
  expect(words).toContain('Tab here A name that is much longer than the room below an icon');
});

it('covers no words of the device beside it', () => {
  const device = { ip: '192.168.4.1', vendor: 'A maker with a very long name, Inc.' } as MapDevice;
  const graph = { nodes: [{ ...nodeOf('1', 'Router'), device }], edges: [] };
  const places = { 1: { x: 0, y: 0 } };
  const { svg } = mapPicture(graph, { places, corners: {} }, unmarked, () => '');
  // The ground below the words is found by its y: the place 0, half an icon of 40 and a gap of 2
  // make 22. Without a match the number is NaN and the comparison fails.
  const ground = /<rect x="[^"]*" y="22" width="([^"]*)"/.exec(svg)?.[1];
  expect(Number(ground)).toBeLessThanOrEqual(CELL.width);
  const lines = [...svg.matchAll(/<text[^>]*>([^<]*)/g)].map(([, text]) => text);
  expect(lines).toEqual(['Router', '192.168.4.1', 'A maker with a very', 'long name, Inc.']);
});

it('marks important and alerted devices as people have chosen to see them', () => {
  const device = { ip: '', vendor: '', isImportant: true, isAlerted: true } as MapDevice;
  const graph = { nodes: [{ ...nodeOf('1', 'Core'), device }], edges: [] };
  const iconsWith = (options: Partial<typeof unmarked>) => {
    const icons: string[] = [];
    // Notes the name of each icon in the order of drawing; the returned string is only the new
    // length of the list. The device's own icon is drawn before its marks.
    const draw = (icon: string) => String(icons.push(icon));
    mapPicture(
      graph,
      { places: { 1: { x: 0, y: 0 } }, corners: {} },
      { ...unmarked, ...options },
      draw,
    );
    return icons;
  };
  expect(iconsWith({})).toEqual(['switch']);
  expect(iconsWith({ highlight_important_devices: true })).toEqual(['switch', 'important-device']);
  expect(iconsWith({ highlight_alerted_devices: true })).toEqual(['switch', 'alert']);
});

it.each([
  ['png', 'network-topology-Home-2024-03-5_09-07.png'],
  ['svg', 'network-topology-Home-2024-03-5_09-07.svg'],
  ['excel', 'network-topology-Home_2024-03-5_09-07_visio_v1.xlsx'],
] as const)('names a file after the site and the time: %s', (kind, name) => {
  // Months count from 0, so 2 is March. The day is expected without a leading zero, the month,
  // hour and minute with one.
  expect(exportFileName(kind, 'Home', new Date(2024, 2, 5, 9, 7))).toBe(name);
});

it.each([
  [123_456_789, '123.5'],
  [12_345_678, '12.35'],
  [99_990_000, '99.99'],
  [100_000_000, '100.0'],
  [0, 0],
  [null, null],
] as const)('writes %s bits a second as %s', (bits, text) => {
  // Four significant digits are expected: 12.345678 becomes 12.35 and 123.456789 becomes 123.5.
  // Zero and null come back as they are, not as text.
  expect(toMbs(bits)).toBe(text);
});
