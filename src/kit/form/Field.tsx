import { type ReactNode, useId, useState } from 'react';
import { Box, type BoxProps } from '../Box';
import { classNames } from '../htmlEnhancer';
import { FieldNote } from './FieldNote';
import { type Checked, useProblem } from './useProblem';
import './Field.css';

/** What a field gives to its control. Controls that report an event get on with it too. */
export interface FieldControl<Value> {
  id: string;
  value: Value;
  onChange: (change: Value | { target: { value: Value } }) => void;
  required: boolean;
  disabled: boolean;
  /** Draws the control as wrong. */
  error: boolean;
  maxLength: number | undefined;
  'aria-describedby': string;
}

interface FieldProps<Value>
  extends Checked<Value>,
    Omit<BoxProps, 'value' | 'onChange' | 'required' | 'disabled' | 'children' | 'label'> {
  label: string;
  /** The star of required ones, where `problem` alone decides what is missing. */
  hasStar?: boolean;
  /** Stands below the control; a problem takes its place. */
  hint?: ReactNode;
  /** What the service has said about the value that was sent. */
  refusal?: ReactNode;
  onChange: (value: Value) => void;
  /** Shown below the control, with how much of it is used; another limit shows once it is reached. */
  maxLength?: number | undefined;
  children: (control: FieldControl<Value>) => ReactNode;
}

/**
 * A control with its label, and what is wrong with it, in words. The words come once the field was
 * left or the form was sent.
 *
 *   <Field label="E-mail" required problem={mailProblem(email)} value={email} onChange={setEmail}>
 *     {(control) => <Input type="email" {...control} />}
 *   </Field>
 */
export function Field<Value>({
  label,
  hint,
  value,
  onChange,
  required = false,
  hasStar = required,
  keepsBlanks,
  problem,
  refusal,
  disabled = false,
  maxLength,
  className,
  children,
  ...props
}: FieldProps<Value>) {
  const id = useId();
  const { shown = refusal, frame } = useProblem({
    value,
    required,
    keepsBlanks,
    problem,
    disabled,
  });
  // Browsers cut off without a word what is beyond the limit of a control.
  const [limit, setLimit] = useState(0);
  const length = typeof value === 'string' ? value.length : 0;
  const most = maxLength ?? (limit > 0 && length >= limit && limit);
  return (
    <Box
      {...props}
      {...frame}
      onFocus={({ target }) =>
        target.id === id && setLimit(Number(target.getAttribute('maxlength')))
      }
      className={classNames('tvx-field', className)}
    >
      <label
        id={`${id}-label`}
        htmlFor={id}
        className={classNames('tvx-field__label', hasStar && 'tvx-field__label--required')}
      >
        {label}
      </label>
      {children({
        id,
        value,
        onChange: (change) => onChange(isEvent(change) ? change.target.value : change),
        required,
        disabled,
        error: Boolean(shown),
        maxLength,
        'aria-describedby': `${id}-note`,
      })}
      <FieldNote
        id={`${id}-note`}
        hint={hint}
        problem={shown}
        used={most && `${length} / ${most}`}
      />
    </Box>
  );
}

function isEvent<Value>(
  change: Value | { target: { value: Value } },
): change is { target: { value: Value } } {
  return typeof change === 'object' && change !== null && 'target' in change;
}
