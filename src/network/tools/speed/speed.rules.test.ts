/*
 * Checks the pure rules behind the chart and the bars: which points become rows, when lines start
 * at zero or break, when a period counts as covered, and which block a value falls into. Times are
 * written as day numbers and turned into Unix seconds, so the cases can be read against a period
 * from day 10 to day 20.
 */
import { expect, it } from 'vitest';
import { delayBlocks, speedBlocks } from './speedBlocks';
import { averageText, coversPeriod, pingRows, speedRows } from './speedRows';

const DAY = 86_400;
const period = { from: 10 * DAY, to: 20 * DAY };
const points = (...values: [day: number, value: number][]) =>
  values.map(([day, value]) => ({ time: day * DAY, value }));

it('lines start at zero where the tests begin late, and break where one measured nothing', () => {
  // Day 9 lies before the period and is dropped. The first test left is three days late, so zeros
  // stand at the start and one second before day 13.
  const download = { series: points([9, 5e6], [13, 94_500_000], [14, 0], [15, 80e6]) };
  const upload = { series: points([9, 1e6], [13, 20e6], [14, 0], [15, 21_234_567]) };
  const server = {
    series: [9, 13, 14, 15].map((day) => ({ time: day * DAY, value: `on day ${day}` })),
  };
  expect(speedRows({ speedtest: { download, upload, server } }, period)).toEqual({
    times: [10 * DAY, 13 * DAY - 1, 13 * DAY, 14 * DAY, 15 * DAY, 20 * DAY],
    download: [0, 0, 94.5, null, 80, null],
    upload: [0, 0, 20, null, 21.23, null],
    servers: ['', '', 'on day 13', 'on day 14', 'on day 15', ''],
  });
  // Neither day 9 nor the zero counts: 94.5 and 80 make 87.25, shown as 87.3.
  expect(averageText(download.series, period, 'Mbps')).toBe('87.3 Mbps');
  expect(averageText(points([14, 0]), period, 'ms')).toBe('--');
});

it('one direction is shown without the other', () => {
  // Day 10.1 is less than half a day late, so no zeros are put before it. The missing download is
  // null and doesn't spoil the upload, whereas the zero on day 14 does.
  const upload = { series: points([10.1, 20e6], [14, 0]) };
  const rows = speedRows({ speedtest: { download: { series: [] }, upload } }, period);
  expect(rows).toMatchObject({
    download: [null, null, null],
    upload: [20, null, null],
    servers: ['-', '-', ''],
  });
});

it('the delays of a new site stand at the end of the whole period', () => {
  const pingsOf = (series: ReturnType<typeof points>) =>
    pingRows({ mtr: { ping_average: { series } } }, period);
  expect(pingsOf(points([9, 12], [19, 14.567]))).toEqual({
    times: [10 * DAY, 19 * DAY, 20 * DAY],
    pings: [null, 14.57, null],
  });
  expect(pingsOf([]).times).toEqual([]);
});

// The reach is a quarter of a day: a point must lie before 10.25 and a later one after 19.75.
it.each([
  ['both ends', points([10.2, 1], [19.8, 1]), true],
  ['only the start', points([10.2, 1], [19, 1]), false],
  ['only the end', points([10.3, 1], [19.8, 1]), false],
])('what was read covers a period when it reaches %s', (_, series, expected) => {
  expect(coversPeriod(series, period)).toBe(expected);
});

it.each([
  [5, [true, false, false, false], 0],
  [70, [true, true, true, false], 2],
  [250, [true, true, true, true], 3],
])('%d Mbps lie in one block, and fill all up to it', (value, filled, current) => {
  const blocks = speedBlocks([10, 50, 100], ['10', '50', '100'], value);
  expect(blocks.map((block) => block.filled)).toEqual(filled);
  expect(blocks.findIndex((block) => block.current)).toBe(current);
});

// The limits descend and belong to the block below them: 30 lies between 10 and 50, while exactly
// 10 falls into the last block.
it.each([
  [130, 0],
  [30, 2],
  [10, 3],
])('a delay of %d ms fills only its own block', (value, place) => {
  const blocks = delayBlocks([100, 50, 10], ['a', 'b', 'c', 'd'], value);
  expect(blocks.map(({ filled }) => filled).indexOf(true)).toBe(place);
  expect(blocks.filter(({ filled }) => filled)).toHaveLength(1);
});
