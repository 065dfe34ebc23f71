/*
 * Takes the length of a snooze as two fields, days and hours, and says what is wrong with them. It
 * keeps no state: each change hands the whole interval back to the parent, which turns it into an
 * end time.
 */
import { Field } from '@/kit/form/Field';
import { NumberInput } from '@/kit/NumberInput';
import { typedNumber } from '@/platform/figures';
import { translate } from './siteAlerts.texts';

/**
 * Kept as typed, not as numbers, so that an empty or half-written field stays as it is.
 */
interface Interval {
  days: string;
  hours: string;
}

interface SnoozeIntervalProps {
  value: Interval;
  onChange: (interval: Interval) => void;
}

const MOST_DAYS = 365;
const MOST_HOURS = 23;

export function SnoozeInterval({ value, onChange }: SnoozeIntervalProps) {
  const { days, hours } = value;
  // Either field may be 0, as in 2 days and 0 hours, but not both. This is told at the hours,
  // after any problem of their own.
  const isNothing = typedNumber(days) === 0 && typedNumber(hours) === 0;
  const problem = isNothing ? translate('ALERTS.SNOOZE_OF_NOTHING') : undefined;
  return (
    <div className="tvx-snooze-fields">
      <Field
        label={translate('ALERTS.DAYS')}
        required
        value={days}
        onChange={(next) => onChange({ ...value, days: next })}
        problem={wholeNumberProblem(days, MOST_DAYS)}
      >
        {(control) => <NumberInput inputMode="numeric" {...control} />}
      </Field>
      <Field
        label={translate('ALERTS.HOURS')}
        required
        value={hours}
        onChange={(next) => onChange({ ...value, hours: next })}
        problem={wholeNumberProblem(hours, MOST_HOURS) ?? problem}
      >
        {(control) => <NumberInput inputMode="numeric" {...control} />}
      </Field>
    </div>
  );
}

/**
 * Blank text is refused by itself, whatever typedNumber makes of it. Both ends count as valid:
 * with a most of 23, "0" and "23" pass while "24" and "1.5" do not.
 */
function wholeNumberProblem(text: string, most: number): string | undefined {
  const number = typedNumber(text);
  const isPossible =
    text.trim() !== '' && Number.isInteger(number) && number >= 0 && number <= most;
  return isPossible ? undefined : translate('ALERTS.WHOLE_NUMBER', { most });
}
