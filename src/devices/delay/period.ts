import { daysBefore } from '@/components/times/dateRange';

/** Unix seconds. */
export interface Period {
  from: number;
  to: number;
}

const HOUR = 3600;
const DAY = 24 * HOUR;

const seconds = (date: Date) => Math.floor(date.getTime() / 1000);

/** So many days back from an end. */
export const periodBefore = (end: Date, days: number): Period => ({
  from: seconds(daysBefore(end, days)),
  to: seconds(end),
});

/** Another end leaves the beginning where it is. Before it, the period is the day that ends there. */
export function periodSince(from: number, end: Date): Period {
  const to = seconds(end);
  const daysTooLate = from < to ? 0 : Math.ceil((from - to) / DAY) + 1;
  return { from: from - daysTooLate * DAY, to };
}

export const isWithin = (inner: Period, outer: Period): boolean =>
  inner.from >= outer.from && inner.to <= outer.to;

/** With the whole hours at both ends: whoever asks within the hour asks the same. */
export const wholeHours = ({ from, to }: Period): Period => ({
  from: Math.floor(from / HOUR) * HOUR,
  to: Math.ceil(to / HOUR) * HOUR,
});
