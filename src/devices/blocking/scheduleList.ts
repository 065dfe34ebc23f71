import type { ScheduleInterval } from '@/components/schedule/ScheduleDayInterval';
import type { CustomerSchedule } from '@/requests/devices/deviceReadHandlers';

export type ScheduleAction = NonNullable<CustomerSchedule['actions']>[number];

interface ScheduleDay {
  /** 0 for Monday to 6 for Sunday. */
  weekDay: number;
  intervals: ScheduleInterval[];
}

interface Now {
  isBlocked: boolean;
  minuteOfWeek: number;
}

const DAY = 1440;
const SUNDAY = 6 * DAY;

/** The blocks of each day, from Sunday on. A block belongs to the day on which it begins. */
export function computeScheduleList(actions: readonly ScheduleAction[], now: Now): ScheduleDay[] {
  const days = [6, 0, 1, 2, 3, 4, 5].map((weekDay): ScheduleDay => ({ weekDay, intervals: [] }));
  const ordered = fromSunday(actions);
  for (let index = 0; index + 1 < ordered.length; index += 2) {
    const [jam, unjam] = ordered.slice(index, index + 2) as [ScheduleAction, ScheduleAction];
    const day = dayOf(jam);
    days[(day + 1) % 7]?.intervals.push({
      id: jam.id,
      start: timeOfDay(jam),
      end: timeOfDay(unjam),
      nextDay: dayOf(unjam) !== day,
      current: now.isBlocked && isWithin(now.minuteOfWeek, jam.time, unjam.time),
    });
  }
  return days;
}

function fromSunday(actions: readonly ScheduleAction[]): ScheduleAction[] {
  const first = actions.findIndex(
    ({ action_code, time }) => action_code === 'JAM' && time >= SUNDAY,
  );
  const start = Math.max(first, 0);
  const ordered = [...actions.slice(start), ...actions.slice(0, start)];
  // It ends a block that began before the week did.
  return ordered[0]?.action_code === 'UNJAM' ? [...ordered.slice(1), ordered[0]] : ordered;
}

const dayOf = ({ time }: ScheduleAction): number => Math.floor(time / DAY);

/** A block may last over the end of the week. */
const isWithin = (minute: number, from: number, to: number): boolean =>
  from < to ? minute >= from && minute < to : minute >= from || minute < to;

function timeOfDay({ time }: ScheduleAction): string {
  const minutes = time % DAY;
  return [Math.floor(minutes / 60), minutes % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
