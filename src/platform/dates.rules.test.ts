/*
 * Checks the date texts with the clock set to NOW, so that ages and zones have fixed answers. The
 * cases cover the wording of fromNow, the offsets and abbreviations of formatInTimezone, and
 * calendarDay with endOfDay, which translate between a day on this device and a day in a zone.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { calendarDay, endOfDay, formatInTimezone, fromNow, relativeTexts } from './dates';

const NOW = Date.parse('2024-03-05T13:07:09Z');

beforeEach(() => vi.useFakeTimers({ now: NOW }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

const SECOND = 1000;
const HOUR = 3600 * SECOND;

// Ages are subtracted from NOW, so a negative one lies ahead: -3 * HOUR reads "in 3 hrs". "just
// now" takes neither "in" nor "ago", as the past and future texts pass it through.
it.each([
  [20 * SECOND, 'just now', 'just now'],
  [-20 * SECOND, 'just now', 'just now'],
  [60 * SECOND, '1 min', '1 min ago'],
  [42 * 60 * SECOND, '42 mins', '42 mins ago'],
  [3 * HOUR, '3 hrs', '3 hrs ago'],
  [-3 * HOUR, '3 hrs', 'in 3 hrs'],
  [70 * 24 * HOUR, '2 mo', '2 mo ago'],
])('tells in words what was %i ms ago', (age, span, withSuffix) => {
  expect(fromNow(NOW - age, { withoutSuffix: true })).toBe(span);
  expect(fromNow(NOW - age)).toBe(withSuffix);
});

it('says nothing about a date that is missing or broken', () => {
  expect([undefined, null, '', 'soon'].map((date) => fromNow(date))).toEqual(['', '', '', '']);
  expect(formatInTimezone('soon', 'Europe/Rome')).toBe('');
});

it('takes the wording of one caller for that caller only', () => {
  const texts = { ...relativeTexts, mm: '%d min' };
  expect(fromNow(NOW - 5 * 60 * SECOND, { texts })).toBe('5 min ago');
  expect(fromNow(NOW - 5 * 60 * SECOND)).toBe('5 mins ago');
});

// The offset is added before formatting: 13:07:09 UTC plus 5:30 gives 18:37:09 in Kolkata.
it.each([
  ['Europe/Rome', 'YYYY MMM DD hh:mm A (z)', '2024 Mar 05 02:07 PM (CET)'],
  ['Asia/Tokyo', 'hh:mm A (z)', '10:07 PM (JST)'],
  ['America/New_York', 'hh:mm A (z)', '08:07 AM (EST)'],
  ['Asia/Kolkata', 'hh:mm A (z)', '06:37 PM (IST)'],
  ['Europe/Moscow', 'hh:mm A (z)', '04:07 PM (GMT+3)'],
  ['Asia/Kolkata', 'HH:mm:ssZ', '18:37:09+05:30'],
  ['America/New_York', 'HH:mm:ssZ', '08:07:09-05:00'],
  ['UTC', undefined, '2024 Mar 05 01:07:09 PM (UTC)'],
])('shows the clocks of %s', (zone, format, expected) => {
  expect(formatInTimezone('2024-03-05T13:07:09Z', zone, format)).toBe(expected);
});

it('follows summer time', () => {
  expect(formatInTimezone('2024-07-05T13:07:09Z', 'Europe/Rome', 'hh:mm A (z)')).toBe(
    '03:07 PM (CEST)',
  );
});

it("falls back to this device's zone where it doesn't know the site's", () => {
  expect(formatInTimezone(NOW, 'Mars/Olympus')).toBe(formatInTimezone(NOW));
});

it('is on the clocks of where somebody has come to with the page open', () => {
  const shown = ['Europe/Rome', 'Asia/Tokyo'].map((zone) => {
    // The device's zone changes between two calls; one remembered from the first would give 14:07
    // twice.
    vi.stubEnv('TZ', zone);
    return formatInTimezone(NOW, undefined, 'HH:mm (z)');
  });
  expect(shown).toEqual(['14:07 (CET)', '22:07 (JST)']);
});

// Auckland is 13 hours ahead in March: NOW is already 02:07 on 6 March there, and that day's 23:59
// is 10:59 UTC.
it.each([
  ['Asia/Tokyo', '2024-03-06T14:59:00Z', '2024-03-05'],
  ['America/Los_Angeles', '2024-03-07T07:59:00Z', '2024-03-05'],
  ['Pacific/Auckland', '2024-03-06T10:59:00Z', '2024-03-06'],
])('a day ends and begins with the clocks of %s', (zone, end, today) => {
  expect(endOfDay(new Date(2024, 2, 6, 12), zone)).toBe(Date.parse(end));
  expect(formatInTimezone(calendarDay(NOW, zone), undefined, 'YYYY-MM-DD')).toBe(today);
});
