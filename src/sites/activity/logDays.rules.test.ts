/*
 * Checks that days follow the clocks of the site and not those of the machine.
 */
import { expect, it } from 'vitest';
import { logDaysOf, onThatDay } from './logDays';

// In Tokyo, nine hours ahead, the entries fall at 00:01 and 23:59, on two days. In Rome they are
// 16:01 and 15:59 of one day.
it('ends a day at midnight on the clocks of the site', () => {
  const entries = ['2024-03-04T15:01:00Z', '2024-03-04T14:59:00Z'].map((timestamp) => ({
    type: 'note',
    timestamp,
  }));
  const labels = (zone: string) => logDaysOf(entries, zone).map(({ label }) => label);
  expect(labels('Asia/Tokyo')).toEqual(['Tuesday - 2024 March 5', 'Monday - 2024 March 4']);
  expect(labels('Europe/Rome')).toEqual(['Monday - 2024 March 4']);
});

const NOON_IN_TOKYO = Date.parse('2024-03-05T03:00:07.008Z');

// Months count from 0 here, so 2 is March and 1 is February.
it.each([
  ['today', new Date(2024, 2, 5, 12), '2024-03-05T03:00:07.008Z'],
  ['an earlier day', new Date(2024, 1, 29, 12), '2024-02-29T03:00:07.008Z'],
])('a note of %s has the time at which it is written', (_day, day, instant) => {
  expect(onThatDay(day, 'Asia/Tokyo', NOON_IN_TOKYO)).toBe(instant);
});
