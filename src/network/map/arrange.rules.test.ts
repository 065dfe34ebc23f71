/*
 * Runs arrange on two invented networks and checks how places relate to each other instead of
 * exact coordinates, so cell sizes may change without breaking the tests. The first network is
 * narrow enough to keep one row per generation; the second is so wide that its tree has to be
 * wrapped.
 */
import { expect, it } from 'vitest';
import { arrange } from './arrange';
import { CELL } from './arrangement';

const linksFrom = (source: string, targets: string[]) =>
  targets.map((target) => ({ id: `${source}>${target}`, source, target }));
const numbered = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${name}${index}`);

it('puts each device below what it hangs on, and no two in one place', () => {
  // Forty cameras on one switch form a block of 8 columns and 5 rows, so camera39 stands in the
  // lowest row and in the last column.
  const cameras = numbered('camera', 40);
  const loose = numbered('loose', 9);
  const { places, corners } = arrange({
    nodes: ['Internet', 'gateway', 'switch', 'other', ...cameras, 'printer', ...loose],
    edges: [
      ...linksFrom('Internet', ['gateway']),
      ...linksFrom('gateway', ['switch', 'other']),
      ...linksFrom('switch', cameras),
      ...linksFrom('other', ['printer']),
    ],
  });
  const y = (id: string) => places[id]?.y ?? Number.NaN;
  expect(y('gateway')).toBeGreaterThan(y('Internet'));
  expect(y('switch')).toBe(y('other'));
  expect(y('camera0')).toBe(y('printer'));
  expect(y('loose0')).toBeGreaterThan(y('camera39'));

  const all = Object.values(places);
  // 4 devices above, 40 cameras, 1 printer and 9 loose ones make 54.
  expect(all).toHaveLength(54);
  // Neighbours stand exactly one cell apart, so a pixel of slack keeps rounding from counting as
  // an overlap.
  const overlapping = all.filter((a, index) =>
    all
      .slice(index + 1)
      .some((b) => Math.abs(a.x - b.x) < CELL.width - 1 && Math.abs(a.y - b.y) < CELL.height - 1),
  );
  expect(overlapping).toEqual([]);
  // The link to the last row passes between the columns above it.
  const x = corners['switch>camera39']?.at(-1)?.x ?? 0;
  const crossed = cameras.filter((id) => Math.abs((places[id]?.x ?? 0) - x) < CELL.width / 2 - 1);
  expect(crossed).toEqual([]);
});

it('breaks what would be one endless row, and leads around the upper rows to the lower ones', () => {
  // The 24 ends of a switch take 6 columns, so 60 switches side by side would need 360 cells, far
  // beyond the 30 that arrange accepts.
  const switches = numbered('switch', 60);
  const ends = switches.flatMap((one) => linksFrom(one, numbered(`${one} end`, 24)));
  const { places, corners } = arrange({
    nodes: ['core', ...switches, ...ends.map(({ target }) => target)],
    edges: [...linksFrom('core', switches), ...ends],
  });
  const all = Object.values(places);
  const span = (axis: 'x' | 'y') =>
    Math.max(...all.map((one) => one[axis])) - Math.min(...all.map((one) => one[axis]));
  expect(span('x') / span('y')).toBeGreaterThan(0.8);
  expect(span('x') / span('y')).toBeLessThan(3);
  // 1 core, 60 switches and 1440 ends, with no two on the same spot.
  expect(new Set(all.map(({ x, y }) => `${Math.round(x)} ${Math.round(y)}`)).size).toBe(1501);

  const lowest = switches.toSorted((a, b) => (places[b]?.y ?? 0) - (places[a]?.y ?? 0))[0];
  const lane = corners[`core>${lowest}`]?.[1]?.x ?? 0;
  expect(lane).toBeLessThan(Math.min(...all.map(({ x }) => x)));
});
