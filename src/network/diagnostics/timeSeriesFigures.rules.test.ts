/*
 * Checks the average and the maximum over a short series that mixes text and numbers.
 */
import { expect, it } from 'vitest';
import { calculateTimeSeriesAverage, calculateTimeSeriesMax } from './timeSeriesFigures';

const series = [
  { time: 100, value: '10' },
  { time: 160, value: 0 },
  { time: 220, value: '20' },
];

it('leaves out tests without a result, and what lies outside', () => {
  // 220_400 ms rounds to 220 s, so the last point still counts: (10 + 20) / 2 gives '15.00'.
  expect(calculateTimeSeriesAverage(series, 100_000, 220_400)).toBe('15.00');
  expect(calculateTimeSeriesAverage(series, 300_000, 400_000)).toBe(0);
  expect(calculateTimeSeriesMax([...series, { time: 1, value: '3.5' }])).toBe(20);
});
