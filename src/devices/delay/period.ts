import { daysBefore } from '@/widgets/times/dateRange';

/** Unix seconds. */
export interface Period {
  from: number;
  to: number;
}

const seconds = (date: Date) => Math.floor(date.getTime() / 1000);

/** So many days back from an end. */
export const periodBefore = (end: Date, days: number): Period => ({
  from: seconds(daysBefore(end, days)),
  to: seconds(end),
});

export const isWithin = (inner: Period, outer: Period): boolean =>
  inner.from >= outer.from && inner.to <= outer.to;

/** A day up to its last minute; today ends now. */
export function endOfDay(day: Date, now: Date): Date {
  if (day.toDateString() === now.toDateString()) return now;
  const end = new Date(day);
  end.setHours(23, 59, 0, 0);
  return end;
}
