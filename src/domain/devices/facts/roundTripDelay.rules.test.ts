/*
 * Pins down how a new measurement is laid over known delays, and where the seven-day limit falls.
 */
import { expect, it } from 'vitest';
import { isRecent, mergeDelay } from './roundTripDelay';

it('keeps what a measurement leaves out, and works out what was lost', () => {
  const measured = { latest_sent: '20', latest_lost: 3, avg_median: '4.75', latest_median: 8.9 };
  // avg_max survives because the record lacks it, and a null avg_min adds no key. 3 lost of 20
  // sent make 15 percent.
  const delay = mergeDelay({ avg_max: 30 }, { ...measured, avg_min: null, timestamp: 'then' });
  expect(delay).toEqual({
    latest_sent: 20,
    latest_lost: 3,
    latest_lost_percent: 15,
    latest_median: 8,
    avg_max: 30,
    avg_median: 4.75,
    timestamp: 'then',
  });
  expect(mergeDelay(undefined, { latest_sent: 0, latest_lost: 0 })).not.toHaveProperty(
    'latest_lost_percent',
  );
});

it('takes no measurement of last week, and none without a time', () => {
  const now = Date.parse('2026-05-10T12:00:00Z');
  // One second short of seven days is still recent; exactly seven days is not.
  expect(isRecent({ timestamp: '2026-05-03T12:00:01Z' }, now)).toBe(true);
  expect(isRecent({ timestamp: '2026-05-03T12:00:00Z' }, now)).toBe(false);
  expect(isRecent({}, now)).toBe(false);
});
