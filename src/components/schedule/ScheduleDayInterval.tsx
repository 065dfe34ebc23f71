import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './schedule.texts';
import './ScheduleDayInterval.css';

/** A stretch of a day; times are texts such as "21:00". */
export interface ScheduleInterval {
  id: number | string;
  start: string;
  end: string;
  /** It ends on another day. */
  nextDay?: boolean;
  /** It is now. */
  current?: boolean;
}

interface ScheduleDayIntervalProps {
  /** 0 for Monday to 6 for Sunday. */
  weekDay: number;
  intervals: readonly ScheduleInterval[];
  disabled?: boolean;
  /** Called for a removed stretch; without it none can be removed. */
  deleteCallback?: (removed: { interval: ScheduleInterval; weekDay: number }) => void;
}

const days = [
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
  'SATURDAY',
  'SUNDAY',
] as const;

/** One day of a weekly schedule. */
export function ScheduleDayInterval({
  weekDay,
  intervals,
  disabled = false,
  deleteCallback,
}: ScheduleDayIntervalProps) {
  const day = translate(`WEEK_DAYS.${days[weekDay] ?? 'MONDAY'}`);
  return (
    <fieldset className="tvx-schedule" disabled={disabled} aria-label={day}>
      <span className="tvx-schedule__day">{day}</span>
      {intervals.length === 0 && <span className="tvx-schedule__nothing">-</span>}
      {intervals.map((interval) => {
        const time = `${interval.start} – ${interval.end}`;
        return (
          <span
            key={interval.id}
            className="tvx-schedule__interval"
            aria-current={interval.current ? 'time' : undefined}
          >
            {time}
            {interval.nextDay && <small>{translate('SCHEDULE.NEXT_DAY')}</small>}
            {deleteCallback && (
              <button
                type="button"
                aria-label={translate('SCHEDULE.REMOVE', { time })}
                onClick={() => deleteCallback({ interval, weekDay })}
              >
                <SvgIcon iconName="close" size="small" />
              </button>
            )}
          </span>
        );
      })}
    </fieldset>
  );
}
