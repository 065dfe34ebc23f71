import { isNumeric } from '@/kit/values/isNumeric';
import { type Instant, momentText } from '@/platform/dates';
import { withOffset, type Zone } from '@/platform/timeZones';

/** By its digits a count since 1970 says what it counts. */
const MILLISECONDS: Record<number, number> = { 10: 1000, 13: 1 };

/** "2026-12-26 01:00": what the clocks of the site showed. */
const CLOCK_TIME = /^\d{4}-\d\d-\d\d[ T]\d\d:\d\d(:\d\d(\.\d+)?)?$/;

/** A time as devices tell it: written out, or counted in seconds or milliseconds. Nothing, when it is none. */
export function variableTime(value: Instant, timezone?: Zone): Date | undefined {
  const text = value instanceof Date ? value.toISOString() : String(value ?? '').trim();
  const isCount = isNumeric(text);
  const written = CLOCK_TIME.test(text) ? withOffset(text.replace(' ', 'T'), timezone) : text;
  const time = new Date(
    isCount ? Number(text) * (MILLISECONDS[text.length] ?? Number.NaN) : written,
  );
  return Number.isNaN(time.getTime()) ? undefined : time;
}

/** On the site's clock; what is no time stays as it is. */
export function variableTimeText(value: Instant, timezone?: string): string {
  const time = variableTime(value, timezone);
  return time ? momentText(time, timezone) : String(value ?? '');
}
