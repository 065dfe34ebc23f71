/*
 * Lets people choose the day and the time of one `Date` that the parent owns. Nothing is kept
 * here: a change goes out through `onChange`, and the fields show it once it comes back as
 * `value`.
 */
import { DatePicker } from '@/kit/dates/DatePicker';
import { translate } from '../forms.texts';
import { TimeSteps } from './TimeSteps';
import { hoursOf, timeOfDay } from './timeOfDay';
import './DatetimePicker.css';

interface DatetimePickerProps {
  value: Date;
  onChange: (date: Date) => void;
  isEnabled?: boolean | undefined;
  showDatePicker?: boolean | undefined;
  showTimePicker?: boolean | undefined;
  /** The last day that can be chosen. */
  endDate?: Date | undefined;
  step?: { hours: number; minutes: number } | undefined;
}

/** A day and a time of day; either keeps what it is while the other changes. */
export function DatetimePicker({
  value,
  onChange,
  isEnabled = true,
  showDatePicker = true,
  showTimePicker = true,
  endDate,
  step,
}: DatetimePickerProps) {
  return (
    <div className="tvx-datetime">
      {showDatePicker && (
        <DatePicker
          aria-label={translate('TIME.DATE')}
          value={value}
          onChange={onChange}
          max={endDate}
          disabled={!isEnabled}
        />
      )}
      {showTimePicker && (
        <TimeSteps
          value={timeOfDay(value.getHours(), value.getMinutes())}
          onChange={(time) => {
            // A copy, because `setHours` changes its object in place and `value` belongs to the
            // parent.
            const changed = new Date(value);
            // Seconds and milliseconds stay as they were: 14:05:30 set to 16:20 becomes 16:20:30.
            changed.setHours(hoursOf(time), Number(time.minutes));
            onChange(changed);
          }}
          step={step}
          disabled={!isEnabled}
        />
      )}
    </div>
  );
}
