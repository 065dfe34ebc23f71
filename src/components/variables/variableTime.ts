import { isNumeric } from '@/kit/values/isNumeric';
import { type Instant, momentText } from '@/platform/dates';

/** By its digits a count since 1970 says what it counts. */
const MILLISECONDS: Record<number, number> = { 10: 1000, 13: 1 };

/** A time as devices tell it: written out, or counted in seconds or milliseconds. Nothing, when it is none. */
export function variableTime(value: Instant): Date | undefined {
  const text = value instanceof Date ? value.toISOString() : String(value ?? '').trim();
  const isCount = isNumeric(text);
  const time = new Date(isCount ? Number(text) * (MILLISECONDS[text.length] ?? Number.NaN) : text);
  return Number.isNaN(time.getTime()) ? undefined : time;
}

/** On the site's clock; what is no time stays as it is. */
export function variableTimeText(value: Instant, timezone?: string): string {
  const time = variableTime(value);
  return time ? momentText(time, timezone) : String(value ?? '');
}
