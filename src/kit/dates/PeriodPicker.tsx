/*
 * Lets somebody choose both ends of a period in one calendar behind one button. The choice is a
 * draft in the open calendar; "OK" closes the layer and reports both days, while "Cancel" only
 * closes it.
 */
import { useState } from 'react';
import { dateText, formatInTimezone, now } from '@/platform/dates';
import { lazyPart } from '../lazyPart';
import { PartMissing } from '../PartMissing';
import type { ChosenDays } from './Calendar';
import { CalendarButton } from './CalendarButton';
import { DateChoice } from './DateChoice';
import { translate } from './dates.texts';

/**
 * Comes from the same module as the single calendar, so both share one script.
 */
const PeriodCalendar = lazyPart(
  async () => (await import('./Calendar')).PeriodCalendar,
  PartMissing,
);

interface PeriodPickerProps {
  'aria-label': string;
  first: Date;
  last: Date;
  min?: Date | undefined;
  max?: Date | undefined;
  today?: Date | undefined;
  onChange(first: Date, last: Date): void;
}

/** A period in one field and one calendar: "Nov 23 to Dec 23". */
export function PeriodPicker({
  'aria-label': label,
  first,
  last,
  onChange,
  ...limits
}: PeriodPickerProps) {
  return (
    <CalendarButton aria-label={label} text={periodText(first, last)}>
      {(close) => (
        <Choice
          {...limits}
          first={first}
          last={last}
          onCancel={close}
          onChange={(...days) => {
            close();
            onChange(...days);
          }}
        />
      )}
    </CalendarButton>
  );
}

function Choice({
  first,
  last,
  onChange,
  onCancel,
  ...limits
}: Omit<PeriodPickerProps, 'aria-label'> & { onCancel(): void }) {
  // May be half done in between, with `from` set and `to` missing.
  const [chosen, setChosen] = useState<ChosenDays>({ from: first, to: last });
  const { from, to } = chosen;
  // One end is enough for "OK": with February 12 alone the period is February 12 to February 12.
  // Without `from` there is nothing to take.
  return (
    <DateChoice onCancel={onCancel} onTake={from && (() => onChange(from, to ?? from))}>
      <PeriodCalendar {...limits} value={chosen} onChange={setChosen} />
    </DateChoice>
  );
}

/** The year only where it is another one: then of both ends. */
function periodText(first: Date, last: Date): string {
  const year = new Date(now()).getFullYear();
  // Both ends have to be in the present year to go without it. December 20 to January 10 fails for
  // one of them, so both show their year.
  const isThisYear = first.getFullYear() === year && last.getFullYear() === year;
  const text = (day: Date) =>
    isThisYear ? formatInTimezone(day, undefined, 'MMM D') : dateText(day);
  return translate('DATES.PERIOD', { first: text(first), last: text(last) });
}
