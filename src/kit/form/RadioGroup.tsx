import { Radio } from '../Radio';
import type { FieldControl } from './Field';
import './RadioGroup.css';

export interface RadioOption<Value extends string = string> {
  value: Value;
  title: string;
  hint?: string;
  /** Made up unless given. */
  id?: string | undefined;
}

interface RadioGroupProps<Value extends string> extends FieldControl<Value> {
  options: readonly RadioOption<Value>[];
  /** The `name` of the radio buttons; made up unless given. */
  name?: string | undefined;
}

/** A choice among two to four short options; longer lists are a `Select`. */
export function RadioGroup<Value extends string>({
  id,
  options,
  name = id,
  value,
  onChange,
  disabled,
  ...control
}: RadioGroupProps<Value>) {
  return (
    <div
      role="radiogroup"
      aria-labelledby={`${id}-label`}
      aria-describedby={control['aria-describedby']}
      aria-required={control.required}
      aria-invalid={control.error}
      className="tvx-radio-group"
    >
      {options.map(({ value: choice, title, hint, id: optionId = `${id}-${choice}` }) => (
        <label key={choice} htmlFor={optionId}>
          <Radio
            id={optionId}
            name={name}
            checked={choice === value}
            disabled={disabled}
            onChange={() => onChange(choice)}
          />
          <span>
            {title}
            {hint && <small>{hint}</small>}
          </span>
        </label>
      ))}
    </div>
  );
}
