import { formatInTimezone, ONE_MINUTE } from '@/platform/dates';
import { instantOnClocks, type Zone } from '@/platform/timeZones';

const HOUR = 60 * ONE_MINUTE;
const DAY = 24 * HOUR;

/** A day and a time of day, as clocks show them: "2026-12-24" and "07:00". */
export interface ClockTime {
  day: string;
  time: string;
}

export const clockTimeAt = (instant: number, zone: Zone): ClockTime => ({
  day: formatInTimezone(instant, zone, 'YYYY-MM-DD'),
  time: formatInTimezone(instant, zone, 'HH:mm'),
});

/** When the clocks of the zone show it; NaN for what is no time. */
export const instantOf = ({ day, time }: ClockTime, zone: Zone): number =>
  instantOnClocks(`${day}T${time}`, zone);

export const inDaysAndHours = (start: number, days: number, hours: number): number =>
  start + days * DAY + hours * HOUR;

const units: readonly [length: number, one: string, many: string][] = [
  [DAY, 'day', 'days'],
  [HOUR, 'hour', 'hours'],
  [ONE_MINUTE, 'minute', 'minutes'],
];

/** "17 hours and 18 minutes": the two largest units that there are. */
export function spanInWords(span: number): string {
  let rest = Math.max(ONE_MINUTE, Math.round(span / ONE_MINUTE) * ONE_MINUTE);
  const words = units.map(([length, one, many]) => {
    const count = Math.floor(rest / length);
    rest -= count * length;
    return count > 0 ? `${count} ${count === 1 ? one : many}` : '';
  });
  return words.filter(Boolean).slice(0, 2).join(' and ');
}
