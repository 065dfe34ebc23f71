import { FigureInput } from '@/kit/FigureInput';
import { Field } from '@/kit/form/Field';
import { translate } from '@/kit/kit.texts';
import { SvgIcon } from '@/kit/SvgIcon';
import './ArrowSelector.css';

interface ArrowSelectorProps {
  value: number;
  onChange: (value: number) => void;
  label: string;
  /** What is wrong with the value, in words. */
  errorLabel?: string | undefined;
  isEnabled?: boolean | undefined;
  step: number;
  upperLimit?: number | undefined;
  bottomLimit?: number | undefined;
}

/** A number that is typed, or changed in whole steps as long as they fit between the limits. */
export function ArrowSelector({
  value,
  onChange,
  label,
  errorLabel,
  isEnabled = true,
  step,
  upperLimit = Number.POSITIVE_INFINITY,
  bottomLimit = Number.NEGATIVE_INFINITY,
}: ArrowSelectorProps) {
  const stepBy = (direction: 1 | -1) => {
    // An emptied field is stepped from nothing.
    const next = (value || 0) + direction * step;
    // A value beyond the other limit comes back step by step.
    if (direction === 1 ? next <= upperLimit : next >= bottomLimit) onChange(next);
  };
  const arrow = (direction: 1 | -1) => (
    <button
      type="button"
      tabIndex={-1}
      aria-label={translate(direction === 1 ? 'STEPPER.NEXT' : 'STEPPER.PREVIOUS')}
      disabled={!isEnabled}
      onClick={() => stepBy(direction)}
    >
      <SvgIcon iconName={direction === 1 ? 'arrow-up' : 'arrow-down'} size={1} />
    </button>
  );
  return (
    <Field<number | ''>
      label={label}
      disabled={!isEnabled}
      problem={errorLabel}
      value={value}
      onChange={(next) => onChange(next === '' ? Number.NaN : next)}
    >
      {(control) => (
        <div className="tvx-arrow-selector">
          <FigureInput
            {...control}
            {...(bottomLimit >= 0 && { inputMode: 'decimal' })}
            onKeyDown={(event) => {
              if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
              event.preventDefault();
              stepBy(event.key === 'ArrowUp' ? 1 : -1);
            }}
          />
          <span>
            {arrow(1)}
            {arrow(-1)}
          </span>
        </div>
      )}
    </Field>
  );
}
