import { useMemo } from 'react';
import { type DayUnitId, dayUnits } from '@/components/selectors/TimeIntervalUnits';
import { daysBefore } from '@/components/times/dateRange';
import { useAddressParams } from '@/components/useAddressParams';
import { calendarDay, endOfDay, formatInTimezone, now } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import type { Period } from './speedRows';

const dayText = (day: Date) => formatInTimezone(day, undefined, 'YYYY-MM-DD');
const seconds = (time: number) => Math.floor(time / 1000);

function parseDay(text: string | undefined): Date | undefined {
  const day = new Date(`${text}T12:00`);
  // Somebody may have typed nonsense into the address.
  return Number.isNaN(day.getTime()) ? undefined : day;
}

/** The shown period stands in the address: so many days until now, or from one day to another. */
export function usePeriod(timezone: Zone, since: unknown) {
  const [address, change] = useAddressParams();
  const unit: DayUnitId = Object.hasOwn(dayUnits, address.period) ? address.period : '1m';
  const { from, until } = address;
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a test the present is another one
  const { period, days } = useMemo(() => {
    const present = now();
    const first = parseDay(from);
    const last = parseDay(until);
    if (!first || !last || last < first) {
      const start = daysBefore(new Date(present), dayUnits[unit].offset);
      const period: Period = { from: seconds(start.getTime()), to: seconds(present) + 1 };
      return { period, days: undefined };
    }
    const period: Period = {
      from: seconds(endOfDay(daysBefore(first, 1), timezone)),
      to: seconds(Math.min(endOfDay(last, timezone), present)),
    };
    return { period, days: { first, last } };
  }, [unit, from, until, timezone, since]);
  return {
    period,
    unit: days ? undefined : unit,
    days: days ?? {
      first: calendarDay(period.from * 1000, timezone),
      last: calendarDay(period.to * 1000, timezone),
    },
    chooseUnit: (period: DayUnitId) => change({ period, from: '', until: '' }),
    chooseDays: (first: Date, last: Date) =>
      change({ from: dayText(first), until: dayText(last < first ? first : last) }),
  };
}
