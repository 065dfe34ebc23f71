import { formatInTimezone } from '@/platform/dates';
import { instantOnClocks, type Zone } from '@/platform/timeZones';
import type { LogEntry } from './activityRequests';

interface LogDay {
  /** "Monday - 2024 March 4" */
  label: string;
  entries: LogEntry[];
}

/** By the days of the site's clocks, in the order of their first entries. */
export function logDaysOf(entries: readonly LogEntry[], zone: Zone): LogDay[] {
  const days = new Map<string, LogEntry[]>();
  for (const entry of entries) {
    const label = formatInTimezone(entry.timestamp, zone, 'dddd - YYYY MMMM D');
    days.set(label, [...(days.get(label) ?? []), entry]);
  }
  return Array.from(days, ([label, ofDay]) => ({ label, entries: ofDay }));
}

/** A day that was chosen in a calendar, at the time that the site's clocks show now. */
export function onThatDay(day: Date, zone: Zone, present: number): string {
  const date = formatInTimezone(day, undefined, 'YYYY-MM-DD');
  const time = formatInTimezone(present, zone, 'HH:mm:ss.SSS');
  // An hour that the clocks skip or repeat must not make it later than now.
  const instant = Math.min(instantOnClocks(`${date}T${time}`, zone), present);
  return new Date(instant).toISOString();
}
