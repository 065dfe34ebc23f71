/*
 * Checks how limits are proposed from speed tests and how typed speeds are read.
 */
import { expect, it } from 'vitest';
import { proposeThresholds, toSpeed } from './speeds';

/**
 * In seconds, as the times in a series are; the range passed to proposeThresholds is in
 * milliseconds.
 */
const DAY = 86_400;
const series = (...values: number[]) => ({
  series: values.map((value, day) => ({ time: day * DAY, value })),
});
const propose = (download: number[], upload: number[]) =>
  proposeThresholds(
    { speedtest: { download: series(...download), upload: series(...upload) } },
    0,
    30 * DAY * 1000,
  );

// Download: 52,345,600 × 0.8 is 41,876,480, so 41.9. Upload: the mean of 10 and 11 million is
// 10.5, and 8.4 remains; counting the 0 would give 5.6.
it('proposes a fifth below the usual speed, failed tests aside', () => {
  expect(propose([52_345_600], [10_000_000, 0, 11_000_000])).toEqual({
    download: 41.9,
    upload: 8.4,
  });
});

it.each([
  ['no tests', [], []],
  ['one side only', [50_000_000], []],
  ['only failed tests', [0, 0], [0, 0]],
])('proposes nothing after %s', (_case, download, upload) => {
  expect(propose(download, upload)).toBeUndefined();
});

// A comma before exactly three digits separates thousands, unless a lone 0 or four digits precede
// it.
it.each([
  ['12,5 Mb/s', 12.5],
  ['1,000', 1000],
  ['1,250.5', 1250.5],
  ['1,000,000 Mb/s', 1_000_000],
  ['0,125', 0.1],
  ['1000,500', 1000.5],
  ['10,0000', 10],
  ['fast', Number.NaN],
])('reads %s as a speed', (text, speed) => {
  expect(toSpeed(text)).toBe(speed);
});
