/*
 * Checks the conversion between site clocks and instants, and the wording of spans.
 */
import { expect, it } from 'vitest';
import { clockTimeAt, inDaysAndHours, instantOf, spanInWords } from './clockTime';

// Rome moves from UTC+1 to UTC+2 during 29 March 2026, so 01:30 is 00:30Z but 07:00 is 05:00Z.
it.each([
  ['a zone east of Greenwich', 'Europe/Helsinki', '2026-12-24', '10:00', '2026-12-24T08:00Z'],
  ['after the clocks go forward', 'Europe/Rome', '2026-03-29', '07:00', '2026-03-29T05:00Z'],
  ['before they do', 'Europe/Rome', '2026-03-29', '01:30', '2026-03-29T00:30Z'],
  ['after they go back', 'America/New_York', '2026-11-01', '07:00', '2026-11-01T12:00Z'],
])('a clock time is that of the site: %s', (_case, zone, day, time, instant) => {
  expect(instantOf({ day, time }, zone)).toBe(Date.parse(instant));
  expect(clockTimeAt(Date.parse(instant), zone)).toEqual({ day, time });
});

it('tells a span by its two largest units', () => {
  // Starting at 0 makes the end equal to the span.
  const span = (days: number, hours: number, minutes = 0) =>
    spanInWords(inDaysAndHours(0, days, hours) + minutes * 60_000);
  expect(span(0, 17, 18)).toBe('17 hours and 18 minutes');
  expect(span(2, 3, 5)).toBe('2 days and 3 hours');
  expect(span(0, 1)).toBe('1 hour');
});
