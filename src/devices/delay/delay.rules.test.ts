/*
 * Checks the rules that turn delay measurements and device events into outages, chart rows, texts,
 * thresholds, a usual range and a latest ping. The functions under test get plain objects, so
 * nothing is mocked. Times are written as minutes or hours after one fixed start, and results are
 * converted back to the same units before they are compared. Samples and events are listed latest
 * first, the order in which findOutages walks them.
 */
import { expect, it } from 'vitest';
import type { DelaySample } from '@/requests/devices/deviceMonitoringHandlers';
import { delayRows, delayText } from './delayRows';
import { delayAxisEnd, latestPing, usualRange } from './delayScale';
import { thresholdsOf } from './delayThresholds';
import { findOutages } from './outages';
import { type Period, periodSince } from './period';

/**
 * Unix seconds; months count from zero in Date.UTC, so 2 is March.
 */
const START = Date.UTC(2026, 2, 5) / 1000;
const at = (minutes: number) => new Date((START + minutes * 60) * 1000).toISOString();
/**
 * The defaults lose 3 of 60 pings, which is the 5.00% expected further down.
 */
const sample = (minutes: number, values: Partial<DelaySample> = {}): DelaySample => ({
  timestamp: at(minutes),
  max: 20,
  median: 10,
  min: 5,
  sent: 60,
  lost: 3,
  ...values,
});
const period: Period = { from: START, to: START + 24 * 3600 };
const minutesOf = (outages: { from: number; to: number }[]) =>
  outages.map(({ from, to }) => [(from - START) / 60, (to - START) / 60]);

// A pause counts from 126 whole minutes on and is cut by a minute at both ends, so measurements at
// 100 and 226 give 101 to 225. A pause that overlaps a told outage is dropped. A DOWN without a
// later UP lasts until the period ends at minute 1440, and a second DOWN ends the earlier outage
// where the later one begins.
it.each([
  ['a pause of 126 minutes', [226, 100], [], [[101, 225]]],
  ['a pause of 125 minutes', [225, 100], [], []],
  [
    'a pause that the history explains',
    [300, 100],
    [
      ['UP', 290],
      ['DOWN', 130],
    ],
    [[130, 290]],
  ],
  [
    'an outage between two measurements',
    [120, 60],
    [
      ['UP', 80],
      ['DOWN', 70],
    ],
    [[70, 80]],
  ],
  ['a device that is still away', [60], [['DOWN', 90]], [[90, 1440]]],
  [
    'a device that goes down twice without coming back',
    [60],
    [
      ['UP', 120],
      ['DOWN', 100],
      ['DOWN', 70],
    ],
    [
      [70, 100],
      [100, 120],
    ],
  ],
  [
    'an outage that began before the period',
    [60],
    [
      ['UP', 30],
      ['DOWN', -500],
    ],
    [[0, 30]],
  ],
] satisfies [string, number[], [string, number][], number[][]][])(
  'finds the outages of %s',
  (_, measured, events, outages) => {
    const history = events.map(([event, minutes]) => ({ event, timestamp: at(minutes) }));
    const samples = measured.map((minutes) => sample(minutes));
    expect(minutesOf(findOutages(samples, history, period))).toEqual(outages);
  },
);

// The outage runs from minute 100 to 120. Both its ends and both ends of the period become rows
// without a sample, and their nulls break the lines. The text '0.4' is converted, cut to 0 and
// raised to 1, while a null maximum stays null.
it('ends the lines where an outage begins', () => {
  const samples = [sample(180, { median: '0.4' }), sample(60, { max: null })];
  const outage = { from: START + 6000, to: START + 7200 };
  const rows = delayRows(samples, [outage], period);
  expect(rows.times.map((time) => (time - START) / 60)).toEqual([0, 60, 100, 120, 180, 1440]);
  expect(rows.avg_rtd).toEqual([null, 10, null, null, 1, null]);
  expect(rows.worst_rtd).toEqual([null, null, null, null, 20, null]);
});

// The beginning moves back by whole days only. An end 49 hours before it gives ceil(49 / 24) + 1 =
// 4 days, hence -96; an end exactly on it still needs one day, or the period would be empty.
it.each([
  ['after the beginning leaves it there', 100, 0],
  ['before the beginning leaves the day before', -1, -48],
  ['on the beginning leaves the day before', 0, -24],
  ['days before the beginning keeps its time of day', -49, -96],
])('an end %s', (_, to, from) => {
  const end = new Date((START + to * 3600) * 1000);
  expect((periodSince(START, end).from - START) / 3600).toBe(from);
});

// The worst value is written as 1 ms where the median says <1 ms, and 47.9 is cut, not rounded.
it.each([
  [{ median: 0.4, max: 0.4 }, ['<1 ms', '1 ms', '5 ms', '5.00%']],
  [{ median: null, max: '47.9', lost: null }, ['N/A', '47 ms', '5 ms', 'N/A']],
])('tells what %j means', (values, texts) => {
  const series = ['avg_rtd', 'worst_rtd', 'best_rtd', 'loss'] as const;
  expect(series.map((one) => delayText(sample(0, values), one))).toEqual(texts);
});

// One and a half times the usual median, cut to whole milliseconds: 12.4 gives 18, while 4 would
// give 6 and is raised to 10. A stored value wins over the proposal.
it.each([
  [{ rtd: { avg_median: 12.4 } }, 18, 15],
  [{ rtd: { avg_median: 4 } }, 10, 15],
  [{}, 100, 15],
  [{ rtd: { avg_median: 12 }, rtdThresholds: { avg: 40 } }, 40, 15],
])('proposes thresholds for %j', (device, avg, packet_loss) => {
  expect(thresholdsOf(device)).toEqual({ avg, packet_loss });
});

// Places are whole percents of a logarithmic scale ending at 650 ms: 8 ms lies at 32 and 35 ms at
// 54, which leaves 22 to the right. Where median and minimum share a place, the right part is at
// least 2.
it.each([
  [{ avg_min: 0.4, avg_median: 8, avg_max: 35 }, '<1ms - 35ms', [0, 32, 22]],
  [{ avg_min: 0.2, avg_median: 0.5, avg_max: 0.9 }, '~1ms', [0, 0, 2]],
  [{ avg_min: 20, avg_median: 20, avg_max: 20 }, '20ms - 20ms', [46, 0, 2]],
])('places the usual range %j on the scale', (rtd, label, [start, left, right]) => {
  expect(usualRange(rtd)).toMatchObject({ label, start, left, right });
});

const usual = { avg_min: 5, avg_median: 9, avg_max: 40 };
// A loss of 15% still lets the delay be compared, 16% replaces the comparison. A ping faster than
// the usual range gets no remark, and neither does a device that is offline.
it.each([
  ['120ms', 'Latest Ping RTD - out of usual range', { ...usual, latest_median: 120 }],
  ['9ms', 'Latest Ping RTD - in range', { ...usual, latest_median: 9, latest_lost_percent: 15 }],
  ['9ms', 'Latest Ping RTD - 16%', { ...usual, latest_median: 9, latest_lost_percent: 16 }],
  ['<1ms', 'Latest Ping RTD', { ...usual, latest_median: 0.5 }],
  ['N/A', 'Latest Ping RTD - 100%', usual],
  ['N/A', 'Latest Ping RTD', { ...usual, latest_median: 9 }, false],
])('tells the latest ping as %s, %s', (value, text, rtd, isOnline = true) => {
  const ping = latestPing(rtd, isOnline, true);
  expect([ping.value, ping.label + ping.notice.replace(' packet loss', '')]).toEqual([value, text]);
  expect(latestPing(rtd, isOnline, false).label).toBe('Latest Ping RTD');
});

// Up to 2 ms the axis ends at the highest delay itself, above that one millisecond later.
it.each([
  [1.5, 1.5],
  [2, 2],
  [40, 41],
])('the axis of delays up to %d ms ends at %d ms', (highest, end) => {
  expect(delayAxisEnd(highest)).toBe(end);
});
