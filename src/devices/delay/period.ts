import { daysBefore } from '@/components/times/dateRange';

/** Unix seconds. */
export interface Period {
  from: number;
  to: number;
}

const HOUR = 3600;
export const DAY = 24 * HOUR;

const seconds = (date: Date) => Math.floor(date.getTime() / 1000);

/** So many days back from an end. */
export const periodBefore = (end: Date, days: number): Period => ({
  from: seconds(daysBefore(end, days)),
  to: seconds(end),
});

export const isWithin = (inner: Period, outer: Period): boolean =>
  inner.from >= outer.from && inner.to <= outer.to;

/** Then each hour would be less than a pixel. */
export const isBeyondMonth = ({ from, to }: Period): boolean => to - from > 32 * DAY;

/** With the whole hours at both ends: whoever asks within the hour asks the same. */
export const wholeHours = ({ from, to }: Period): Period => ({
  from: Math.floor(from / HOUR) * HOUR,
  to: Math.ceil(to / HOUR) * HOUR,
});
