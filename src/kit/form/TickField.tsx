/*
 * Draws a checkbox with its label and a note below that holds the hint or the problem. The value
 * is kept by the caller: a click only reports the new boolean, and the tick moves when `value`
 * comes back changed. `useProblem` decides from the remaining props which problem is shown, and
 * its `frame` belongs on the element around it all.
 */
import { type ReactNode, useId } from 'react';
import { Checkbox } from '../Checkbox';
import { FieldNote } from './FieldNote';
import { type Checked, useProblem } from './useProblem';
import './Field.css';

interface TickFieldProps extends Checked<boolean> {
  id?: string | undefined;
  name?: string | undefined;
  label: ReactNode;
  hint?: ReactNode;
  onChange: (value: boolean) => void;
}

/** Something to agree with or to leave out, sent with the form. What takes effect at once is a switch. */
export function TickField({ id: givenId, name, label, hint, onChange, ...field }: TickFieldProps) {
  // Hooks must run at every render, so this is called even when an id is given.
  const ownId = useId();
  const id = givenId ?? ownId;
  const { shown, frame } = useProblem(field);
  return (
    <div className="tvx-tick-field" {...frame}>
      <Checkbox
        id={id}
        name={name}
        checked={field.value}
        disabled={field.disabled}
        required={field.required}
        aria-invalid={Boolean(shown)}
        aria-describedby={`${id}-note`}
        onChange={({ target }) => onChange(target.checked)}
      />
      <div>
        <label htmlFor={id}>{label}</label>
        <FieldNote id={`${id}-note`} hint={hint} problem={shown} />
      </div>
    </div>
  );
}
