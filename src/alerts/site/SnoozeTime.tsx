/*
 * Lets people pick the day and time at which a snooze ends, in the time zone of the site. The
 * value stays a pair of texts; each field replaces its own half and passes the pair on. Whether
 * that moment still lies ahead is decided by the parent.
 */
import '@/components/forms.texts';
import { DatePicker } from '@/kit/dates/DatePicker';
import { Field } from '@/kit/form/Field';
import { Input } from '@/kit/Input';
import { calendarDay, formatInTimezone, now } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import { type ClockTime, instantOf } from './clockTime';
import { translate } from './siteAlerts.texts';

interface SnoozeTimeProps {
  value: ClockTime;
  onChange: (time: ClockTime) => void;
  timezone: Zone;
  isAhead: boolean;
}

/**
 * setFullYear returns the new instant in milliseconds, not a Date. From 29 February it rolls over
 * to 1 March.
 */
const inOneYear = () => new Date(now()).setFullYear(new Date(now()).getFullYear() + 1);

/** Calendars show days of this device's own zone; at noon it is the same day in both. */
const dayOf = (day: string) => new Date(`${day}T12:00`);

/** A day and a time of day, as the clocks at the site show them. */
export function SnoozeTime({ value, onChange, timezone, isAhead }: SnoozeTimeProps) {
  // Taken at the chosen moment and not at the present one, since the short name of a zone may
  // differ between summer and winter.
  const zone = formatInTimezone(instantOf(value, timezone), timezone, 'z');
  // The picked date is formatted without a zone, the counterpart of dayOf, which builds it in the
  // device's own. Using the site's zone there could shift the day by one.
  return (
    <div className="tvx-snooze-fields">
      <Field
        label={translate('TIME.DATE')}
        value={dayOf(value.day)}
        onChange={(date) =>
          onChange({ ...value, day: formatInTimezone(date, undefined, 'YYYY-MM-DD') })
        }
      >
        {(control) => (
          <DatePicker
            {...control}
            min={calendarDay(now(), timezone)}
            max={calendarDay(inOneYear(), timezone)}
            today={calendarDay(now(), timezone)}
          />
        )}
      </Field>
      <Field
        label={translate('ALERTS.TIME')}
        required
        value={value.time}
        onChange={(time) => onChange({ ...value, time })}
        problem={isAhead ? undefined : translate('ALERTS.TIME_HAS_PASSED')}
      >
        {(control) => <Input type="time" {...control} />}
      </Field>
      <small>{translate('ALERTS.ON_SITE_CLOCK', { zone })}</small>
    </div>
  );
}
