/*
 * Runs countryOutlines on real world data and measures the largest step in longitude between
 * neighbouring points of each ring.
 */
import { expect, it } from 'vitest';
import world from 'world-atlas/countries-50m.json';
import { countryOutlines } from './countryOutlines';

it('draws no coast back around the world where it crosses the date line', () => {
  const rings = countryOutlines(world as never).flatMap((outline) => outline().flat());
  // After slice(1) the index lags by one, so ring[index] is the point before.
  const longestStep = (ring: (typeof rings)[number]) =>
    Math.max(...ring.slice(1).map(([, to], index) => Math.abs(to - (ring[index]?.[1] ?? 0))));
  // Without rings the check below would pass, since Math.max of nothing is -Infinity.
  expect(rings.length).toBeGreaterThan(1000);
  expect(Math.max(...rings.map(longestStep))).toBeLessThan(90);
});
