/*
 * Draws hours, minutes and, on a 12-hour clock, the half of the day as units that step up or down.
 * No time is kept here: a unit reports only a direction, the parent turns it into a whole new
 * time, and the display changes once the caller passes that back.
 */
import type { KeyboardEvent } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../forms.texts';
import { changeMeridian, stepHours, stepMinutes, type TimeOfDay } from './timeOfDay';
import './TimeSteps.css';

interface TimeStepsProps {
  value: TimeOfDay;
  onChange: (time: TimeOfDay) => void;
  /**
   * Keep hours within the format and minutes within 60: the helpers add just one full turn before
   * taking the remainder, so a larger step down could come out negative.
   */
  step?: { hours: number; minutes: number } | undefined;
  disabled?: boolean | undefined;
}

/** A time of day, changed in steps by buttons or by the arrow keys. */
export function TimeSteps({
  value,
  onChange,
  step = { hours: 1, minutes: 15 },
  disabled,
}: TimeStepsProps) {
  const { hours, minutes, meridian, format } = value;
  return (
    <div className="tvx-time-steps">
      <Unit
        label={translate('TIME.HOURS')}
        text={hours}
        disabled={disabled}
        onStep={(direction) => onChange(stepHours(value, direction * step.hours))}
      />
      <b>:</b>
      <Unit
        label={translate('TIME.MINUTES')}
        text={minutes}
        disabled={disabled}
        onStep={(direction) => onChange(stepMinutes(value, direction * step.minutes))}
      />
      {format === 12 && (
        <Unit
          label={translate('TIME.HALF_OF_DAY')}
          text={meridian}
          disabled={disabled}
          onStep={() => onChange(changeMeridian(value))}
        />
      )}
    </div>
  );
}

interface UnitProps {
  label: string;
  text: string;
  disabled: boolean | undefined;
  onStep: (direction: 1 | -1) => void;
}

function Unit({ label, text, disabled = false, onStep }: UnitProps) {
  const onKeyDown = (event: KeyboardEvent) => {
    // Other keys pass through untouched, so Tab still moves between units.
    if (disabled || (event.key !== 'ArrowUp' && event.key !== 'ArrowDown')) return;
    // Otherwise the arrows would scroll the page too.
    event.preventDefault();
    onStep(event.key === 'ArrowUp' ? 1 : -1);
  };
  // Out of the tab order, so that one Tab leads to the next unit.
  const button = (direction: 1 | -1) => (
    <button
      type="button"
      tabIndex={-1}
      aria-label={translate(direction === 1 ? 'STEPPER.NEXT' : 'STEPPER.PREVIOUS')}
      disabled={disabled}
      onClick={() => onStep(direction)}
    >
      <SvgIcon iconName={direction === 1 ? 'arrow-up' : 'arrow-down'} size={2} />
    </button>
  );
  // A spinbutton needs a number: "08" gives 8, while "AM" is not numeric and gives 0, so the text
  // carries the meaning.
  return (
    <div className="tvx-time-steps__unit">
      {button(1)}
      <div
        role="spinbutton"
        tabIndex={disabled ? -1 : 0}
        aria-label={label}
        aria-valuenow={Number(text) || 0}
        aria-valuetext={text}
        aria-disabled={disabled}
        onKeyDown={onKeyDown}
      >
        {text}
      </div>
      {button(-1)}
    </div>
  );
}
