import { dateText, formatInTimezone } from '@/platform/dates';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { SvgIcon } from '../SvgIcon';
import type { DatePickerProps } from './DatePicker';
import { withTimeOf } from './withTimeOf';
import './PhoneDate.css';

/** Looks like every date, with the phone's own field laid over it. */
export function PhoneDate({
  value,
  onChange,
  min,
  max,
  marked: _,
  today: _today,
  prefix,
  error = false,
  className,
  ...props
}: DatePickerProps) {
  return (
    <span className={classNames('tvx-phone-date', error && 'tvx-input--error', className)}>
      <Label ellipsis>
        {prefix && <Label color="dark-gray">{prefix} </Label>}
        {dateText(value)}
      </Label>
      {/* A date of two has no room for it. */}
      {!prefix && <SvgIcon iconName="calendar" size={2} color="medium-gray" />}
      <input
        {...props}
        type="date"
        aria-invalid={error || undefined}
        value={dayText(value)}
        min={dayText(min)}
        max={dayText(max)}
        onChange={({ target }) => {
          // Some phones offer to clear it; a date stays what it was.
          if (!target.value) return;
          onChange(withTimeOf(value, new Date(`${target.value}T00:00`), { min, max }));
        }}
      />
    </span>
  );
}

const dayText = (date: Date | undefined) => formatInTimezone(date, undefined, 'YYYY-MM-DD');
