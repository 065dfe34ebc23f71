/*
 * Checks the rules behind the chart without drawing one: round axes and their texts, gaps and lone
 * points, samples turned into chart data, and values listed as texts. The axis tests chain the
 * functions as the chart does, since the ticks are only round at both ends if the range from
 * `axisRange` goes into `ticksBetween`, and the texts depend on the distance between those ticks.
 */
import { expect, it } from 'vitest';
import { axisRange, ticksBetween, tickTexts } from './axisScale';
import { createLabelsAndData } from './createLabelsAndData';
import { findGaps, findLoneValues } from './findGaps';
import { listValues } from './listValues';

const DAY = 86_400;
const GIB = 1024 ** 3;

// For 10 to 50 the range first grows to 8 and 60. A quarter of that is 13, the next round step is
// 20, and so the axis runs from 0 to 60.
it.each([
  [10, 50, undefined, [0, 20, 40, 60]],
  [10, 50, '%', [0, 25, 50, 75, 100]],
  [-50, -10, 'C', [-60, -40, -20, 0]],
  [-30, 45, undefined, [-50, 0, 50, 100]],
  [0.2, 0.5, 'ms', [0, 0.2, 0.4, 0.6]],
  [7, 7, undefined, [5, 6, 7, 8]],
  [0, 0, undefined, [0, 0.5, 1]],
  [300_000_000, 400_000_000, 'B', [200, 300, 400, 500].map((size) => size * 1024 ** 2)],
])(
  'shows values from %s to %s in "%s" on an axis of round ticks',
  (lowest, highest, unit, ticks) => {
    const [min, max] = axisRange(lowest, highest, unit);
    expect(min).toBeLessThanOrEqual(lowest);
    expect(max).toBeGreaterThanOrEqual(highest);
    const drawn = ticksBetween(min, max, unit);
    // Multiples of a step carry floating-point noise: 3 * 0.2 is 0.6000000000000001.
    expect(drawn.map((tick) => Number(tick.toFixed(9)))).toEqual(ticks);
    expect(drawn.length).toBeLessThanOrEqual(5);
  },
);

it('has no half devices on an axis', () => {
  // Both calls need the least step of 1; without it the step would be 0.5.
  const [min, max] = axisRange(0, 2, undefined, 1);
  expect(ticksBetween(min, max, undefined, 5, 1)).toEqual([0, 1, 2]);
});

// Three hours grow to 3.6, a quarter of which is 54 minutes. The next step is 60 minutes, a whole
// hour, so the texts count hours.
it.each([
  [0, 50, 'ms', ['0 ms', '20 ms', '40 ms', '60 ms']],
  [0, 50, '%', ['0 %', '25 %', '50 %', '75 %', '100 %']],
  [0, 250, '%', ['0 %', '100 %', '200 %', '300 %']],
  [3e8, 4e8, 'B', ['200 MiB', '300 MiB', '400 MiB', '500 MiB']],
  [0, 3 * GIB, 'B', ['0 B', '1 GiB', '2 GiB', '3 GiB', '4 GiB']],
  [0.2, 1.3, 'B/s', ['0 B/s', '1 B/s', '2 B/s']],
  [10, 50, undefined, ['0', '20', '40', '60']],
  [0.01, 0.018, 'V', ['0 V', '0.005 V', '0.01 V', '0.015 V', '0.02 V']],
  [0, 50 * DAY, 'seconds', ['0 Days', '20 Days', '40 Days', '60 Days']],
  [0, 3 * 3600, 'seconds', ['0 Hours', '1 Hour', '2 Hours', '3 Hours', '4 Hours']],
  [0, 0.3, 'seconds', ['0 Seconds', '0.1 Seconds', '0.2 Seconds', '0.3 Seconds']],
])('writes beside the axis of values from %s to %s in "%s": %o', (lowest, highest, unit, texts) => {
  const [min, max] = axisRange(lowest, highest, unit);
  expect(tickTexts(ticksBetween(min, max, unit), unit)).toEqual(texts);
});

// One decimal would do for steps this large, but gives equal texts; decimals are added until the
// texts differ.
it('tells values apart that people have zoomed into', () => {
  expect(tickTexts([3 * GIB, 3.002 * GIB], 'B')).toEqual(['3 GiB', '3.002 GiB']);
  expect(tickTexts([1e9, 1.0005e9], 'b/s')).toEqual(['1 Gb/s', '1.0005 Gb/s']);
});

it.each([
  [
    'between values',
    [5, null, null, 7, null, 9],
    [
      [1, 4],
      [4, 6],
    ],
  ],
  [
    'at both ends',
    [null, 5, 6, null],
    [
      [1, 2],
      [3, 4],
    ],
  ],
  ['everywhere', [null, null], [[1, 2]]],
  ['nowhere', [5, 6], []],
])('finds values that are missing %s', (_, values, gaps) => {
  // Counting from 1 keeps times apart from indexes, so that a gap given in indexes would fail.
  const times = values.map((_value, index) => index + 1);
  expect(findGaps(times, values)).toEqual(gaps.map(([from, to]) => ({ from, to })));
});

// In the third row 1000 times span 999, and a line must be longer than 999 / 500 = 1.998 to be
// seen. The one from 1 to 2 is not, and only its end gets a point.
it.each([
  ['without neighbours', [1, null, 3, 4, null, 6], true, [0, 5]],
  ['of which all others are missing', [null, 3, null], false, [1]],
  ['of a line that is too short', [null, 3, 4, ...Array(997).fill(null)], true, [2]],
  ['of none, where lines go on over what is missing', [1, null, 3, 4, null, 6], false, []],
])('draws points for values %s', (_, values, hasBreaks, lone) => {
  expect(findLoneValues([...values.keys()], values, hasBreaks)).toEqual(lone);
});

it('makes a chart of samples in any order that spans the whole period', () => {
  const at = (seconds: number) => new Date(seconds * 1000);
  const samples = [
    { time: 400, value: 4 },
    { time: 200, value: 2 },
  ];
  const chart = (from: number, to: number) =>
    createLabelsAndData({
      data: samples,
      from: at(from),
      to: at(to),
      getTimestampSecFn: ({ time }) => time,
      getValueFn: ({ value }) => value,
    });
  expect(chart(100.5, 500)).toEqual({ labels: [100, 200, 400, 500], data: [null, 2, 4, null] });
  // An end that was measured is no gap.
  expect(chart(200, 400)).toEqual({ labels: [200, 400], data: [2, 4] });
});

it('tells few values one by one, and of many the lowest and the highest of each part', () => {
  const chart = (data: (number | null)[]) =>
    listValues(
      { labels: data.map((_, index) => index), datasets: [{ label: 'Delay', data }] },
      { unitOfMeasure: { y: 'ms' } },
    ).map(({ texts }) => texts[0]);
  // The last time only says where the chart ends.
  expect(chart([5, null, 7, null])).toEqual(['5 ms', '-', '7 ms']);

  // 10,000 times in at most 24 rows make 417 a row. The first is null, so the first row holds 0 to
  // 415.
  const many = chart([null, ...Array.from({ length: 9999 }, (_, index) => index)]);
  expect(many.length).toBeLessThan(30);
  expect(many[0]).toBe('0 ms – 415 ms');
});
