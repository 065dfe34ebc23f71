/*
 * Pins down the arithmetic of clock times and date periods without any rendering: how hours turn
 * into text and back, where steps wrap, and when one end of a period pulls the other.
 */
import { expect, it } from 'vitest';
import { withEnd, withStart } from './dateRange';
import {
  changeMeridian,
  hoursOf,
  stepHours,
  stepMinutes,
  type TimeOfDay,
  timeOfDay,
  timeText,
} from './timeOfDay';

it.each([
  [0, 30, 12, '12:30 AM'],
  [12, 5, 12, '12:05 PM'],
  [23, 59, 12, '11:59 PM'],
  [0, 30, 24, '00:30'],
] as const)(
  'shows %i hours %i minutes on a clock of %i hours as %s',
  (hours, minutes, format, text) => {
    // Hour 0 has remainder 0, which becomes 12 on a 12-hour clock; reading it back must give 0
    // again.
    const time = timeOfDay(hours, minutes, format);
    expect(timeText(time)).toBe(text);
    expect(hoursOf(time)).toBe(hours);
  },
);

const noon = timeOfDay(12, 0);
it.each<[string, TimeOfDay, string]>([
  ['from 11 AM to 12 AM', stepHours(timeOfDay(11, 0), 1), '12:00 AM'],
  ['from 12 to 1 in the same half of the day', stepHours(noon, 1), '01:00 PM'],
  ['from 1 back to 12', stepHours(timeOfDay(1, 0), -1), '12:00 AM'],
  ['from midnight back to 23', stepHours(timeOfDay(0, 0, 24), -1), '23:00'],
  ['over the end of the hour without the hours', stepMinutes(timeOfDay(9, 50), 15), '09:05 AM'],
  ['below the start of the hour likewise', stepMinutes(timeOfDay(9, 5), -15), '09:50 AM'],
  ['from noon to midnight', changeMeridian(noon), '12:00 AM'],
])('steps %s', (_, time, text) => expect(timeText(time)).toBe(text));

it('lets one date of a period move the other', () => {
  // Months count from zero, so 2 is March.
  const day = (date: number, hour = 9) => new Date(2026, 2, date, hour);
  const range = { from: day(10), to: day(20) };
  expect(withStart(range, day(22))).toEqual({ from: day(22), to: day(22) });
  // Two hours later than the end but on the same day, so the end stays.
  expect(withStart(range, day(20, 11))).toEqual({ from: day(20, 11), to: day(20) });
  // Later than the start, yet the same day: the start moves to the 9th and takes over the hour 12.
  expect(withEnd(range, day(10, 12))).toEqual({ from: day(9, 12), to: day(10, 12) });
  expect(withEnd(range, day(11))).toEqual({ from: day(10), to: day(11) });
});
