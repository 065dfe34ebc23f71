import { Radio } from '../Radio';
import type { FieldControl } from './Field';
import './RadioGroup.css';

interface RadioGroupProps<Value extends string> extends FieldControl<Value> {
  options: readonly { value: Value; title: string; hint?: string }[];
}

/** A choice among two to four short options; longer lists are a `Select`. */
export function RadioGroup<Value extends string>({
  id,
  options,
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
      {options.map((option) => (
        <label key={option.value} htmlFor={`${id}-${option.value}`}>
          <Radio
            id={`${id}-${option.value}`}
            name={id}
            checked={option.value === value}
            disabled={disabled}
            onChange={() => onChange(option.value)}
          />
          <span>
            {option.title}
            {option.hint && <small>{option.hint}</small>}
          </span>
        </label>
      ))}
    </div>
  );
}
