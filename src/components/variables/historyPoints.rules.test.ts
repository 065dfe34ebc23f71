/*
 * Pins down how history points are merged into changes and stretched into a line, with times
 * written as minutes since the epoch.
 */
import { expect, it } from 'vitest';
import { changesAmong, heldPoints, withLatest } from './historyPoints';

/**
 * Minute 10 becomes `1970-01-01T00:10:00.000Z`.
 */
const point = (minute: number, value: string | number) => ({
  timestamp: new Date(minute * 60_000).toISOString(),
  value,
});

it('tells each change once, though the screen reads numbers and the service writes texts', () => {
  // The number 39 at minute 40 equals the kept "39" as text, so that run still begins at minute
  // 20; 41 starts a new one.
  const kept = [point(30, '39'), point(20, '39'), point(10, '43')];
  const changes = (value: number) =>
    changesAmong(withLatest(kept, value, point(40, value).timestamp));
  expect(changes(39)).toEqual([point(20, '39'), point(10, '43')]);
  expect(changes(41)).toEqual([point(40, 41), point(20, '39'), point(10, '43')]);
});

it.each([
  [
    'each value until the next one, and the last one until the end',
    [point(20, '35'), point(5, 20), point(10, '20')],
    [point(5, 20), point(10, '20'), point(20 - 1 / 60, '20'), point(20, '35'), point(30, '35')],
  ],
  [
    'one from before the period from its start on',
    [point(-9, '20'), point(-5, '35')],
    [point(0, '35'), point(30, '35')],
  ],
])('draws %s', (_, points, drawn) => {
  // The period is minute 0 to 30. The "20" is repeated one second before minute 20, hence `20 - 1
  // / 60`, while 20 and "20" count as equal and need no repeated point between them.
  expect(heldPoints(points, 0, 30 * 60_000)).toEqual(drawn);
});
