import { type ChevronProps, DayPicker } from 'react-day-picker';
import { now } from '@/platform/dates';
import { SvgIcon } from '../SvgIcon';
import './Calendar.css';

interface CalendarLimits {
  /** The first and the last day that can be chosen. */
  min?: Date | undefined;
  max?: Date | undefined;
  /** Which day it is, where it isn't this device's clock that counts. */
  today?: Date | undefined;
}

export interface CalendarProps extends CalendarLimits {
  value: Date | undefined;
  onChange(day: Date): void;
  /** Days that belong together, such as a period of which this calendar chooses one end. */
  marked?: { from: Date | undefined; to: Date | undefined } | undefined;
}

/** One month with its days. It comes with a library, so `DatePicker` fetches it when it is needed. */
export function Calendar({ value, onChange, marked, ...limits }: CalendarProps) {
  return (
    <DayPicker
      {...monthLook(limits)}
      mode="single"
      required
      selected={value}
      defaultMonth={value ?? limits.max}
      modifiers={{ marked: marked?.from && marked.to ? { from: marked.from, to: marked.to } : [] }}
      modifiersClassNames={{ marked: 'tvx-calendar__marked' }}
      onSelect={onChange}
    />
  );
}

/** The second day is missing until it is pressed. */
export interface ChosenDays {
  from: Date | undefined;
  to?: Date | undefined;
}

interface PeriodCalendarProps extends CalendarLimits {
  value: ChosenDays;
  onChange(days: ChosenDays): void;
}

/** A period: the first press begins it, the second one ends it. */
export function PeriodCalendar({ value, onChange, ...limits }: PeriodCalendarProps) {
  return (
    <DayPicker
      {...monthLook(limits)}
      mode="range"
      required
      resetOnSelect
      selected={value}
      defaultMonth={value.to ?? limits.max}
      onSelect={onChange}
    />
  );
}

const monthLook = ({ min, max, today = new Date(now()) }: CalendarLimits) => ({
  autoFocus: true,
  navLayout: 'around' as const,
  className: 'tvx-calendar',
  today,
  startMonth: min,
  endMonth: max,
  disabled: [...(min ? [{ before: min }] : []), ...(max ? [{ after: max }] : [])],
  formatters: { formatWeekdayName },
  components: { Chevron },
});

const formatWeekdayName = (day: Date) => day.toLocaleDateString('en-US', { weekday: 'short' });

function Chevron({ orientation }: ChevronProps) {
  return <SvgIcon iconName={orientation === 'left' ? 'arrow-left' : 'arrow-right'} size={2} />;
}
