/*
 * Draws a date field as the phone's own input or as a button that opens a calendar. In the
 * calendar a picked day is held as a draft, and the caller hears of it only through "OK".
 */
import { useState } from 'react';
import { dateText } from '@/platform/dates';
import { isMobile, MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';
import { lazyPart } from '../lazyPart';
import { PartMissing } from '../PartMissing';
import type { CalendarProps } from './Calendar';
import { CalendarButton, type CalendarButtonProps } from './CalendarButton';
import { DateChoice } from './DateChoice';
import { PhoneDate } from './PhoneDate';
import { withTimeOf } from './withTimeOf';

/**
 * Loaded on first use; PartMissing is handed over for a script that can't be had.
 */
const Calendar = lazyPart(async () => (await import('./Calendar')).Calendar, PartMissing);

export type DatePickerProps = CalendarProps & CalendarButtonProps;

/** A date; a phone shows its own calendar. It keeps its time of day. */
export function DatePicker(props: DatePickerProps) {
  // Both must hold: a mobile device with a window as wide as the breakpoint gets the calendar.
  const isPhone = isMobile() && window.innerWidth < MOBILE_LAYOUT_BREAKPOINT;
  return isPhone ? <PhoneDate {...props} /> : <CalendarDate {...props} />;
}

/** Opens its calendar, and changes with "OK". */
function CalendarDate({ value, onChange, min, max, today, marked, ...button }: DatePickerProps) {
  return (
    <CalendarButton {...button} text={dateText(value)}>
      {(close) => (
        <Choice
          value={value}
          min={min}
          max={max}
          today={today}
          marked={marked}
          onChange={(day) => {
            close();
            onChange(day);
          }}
          onCancel={close}
        />
      )}
    </CalendarButton>
  );
}

/** The calendar with a choice that is not taken yet. */
function Choice({ value, onChange, onCancel, ...limits }: CalendarProps & { onCancel(): void }) {
  // A draft that starts from `value`, so "OK" is disabled at first when there is none. The time of
  // day is taken from `value` and not from the draft: with 14:30 there, picking February 15 gives
  // February 15, 14:30, unless a limit cuts it.
  const [chosen, setChosen] = useState(value);
  return (
    <DateChoice onCancel={onCancel} onTake={chosen && (() => onChange(chosen))}>
      <Calendar
        {...limits}
        value={chosen}
        onChange={(day) => setChosen(withTimeOf(value, day, limits))}
      />
    </DateChoice>
  );
}
