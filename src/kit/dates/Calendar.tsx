import { type ChevronProps, DayPicker } from 'react-day-picker';
import { now } from '@/platform/dates';
import { SvgIcon } from '../SvgIcon';
import './Calendar.css';

export interface CalendarProps {
  value: Date | undefined;
  onChange(day: Date): void;
  /** The first and the last day that can be chosen. */
  min?: Date | undefined;
  max?: Date | undefined;
  /** Days that belong together, such as a period of which this calendar chooses one end. */
  marked?: { from: Date | undefined; to: Date | undefined } | undefined;
}

/** One month with its days. It comes with a library, so `DatePicker` fetches it when it is needed. */
export function Calendar({ value, onChange, min, max, marked }: CalendarProps) {
  return (
    <DayPicker
      mode="single"
      required
      autoFocus
      navLayout="around"
      className="tvx-calendar"
      selected={value}
      defaultMonth={value ?? max}
      today={new Date(now())}
      startMonth={min}
      endMonth={max}
      disabled={[...(min ? [{ before: min }] : []), ...(max ? [{ after: max }] : [])]}
      modifiers={{ marked: marked?.from && marked.to ? { from: marked.from, to: marked.to } : [] }}
      modifiersClassNames={{ marked: 'tvx-calendar__marked' }}
      formatters={{ formatWeekdayName }}
      components={{ Chevron }}
      onSelect={onChange}
    />
  );
}

const formatWeekdayName = (day: Date) => day.toLocaleDateString('en-US', { weekday: 'short' });

function Chevron({ orientation }: ChevronProps) {
  return <SvgIcon iconName={orientation === 'left' ? 'arrow-left' : 'arrow-right'} size={2} />;
}
