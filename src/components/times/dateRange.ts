export interface DateRange {
  from: Date;
  to: Date;
}

export function daysBefore(date: Date, days: number): Date {
  const day = new Date(date);
  day.setDate(day.getDate() - days);
  return day;
}

const dayOf = (date: Date) => new Date(date).setHours(0, 0, 0, 0);

/** A start after the end takes the end along. */
export const withStart = (range: DateRange, from: Date): DateRange => ({
  from,
  to: dayOf(from) > dayOf(range.to) ? from : range.to,
});

/** An end that leaves no whole day takes the start along, to the day before. */
export const withEnd = (range: DateRange, to: Date): DateRange => ({
  from: dayOf(to) <= dayOf(range.from) ? daysBefore(to, 1) : range.from,
  to,
});
