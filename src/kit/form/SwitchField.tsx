import { type ReactNode, useId } from 'react';
import { useWrite } from '@/api/useWrite';
import type { WriteOptions } from '@/api/write';
import { Spinner } from '../Spinner';
import { Toggle } from '../Toggle';
import { FieldNote } from './FieldNote';
import './Field.css';

interface SwitchFieldProps extends WriteOptions {
  label: string;
  hint?: ReactNode;
  /** What the service knows. */
  value: boolean;
  onChange: (value: boolean) => Promise<unknown>;
  disabled?: boolean | undefined;
}

/** A setting that is saved at once. It goes back when it is refused, and says why. */
export function SwitchField({
  label,
  hint,
  value,
  onChange,
  disabled,
  ...options
}: SwitchFieldProps) {
  const id = useId();
  const { run, isBusy, wanted, refusal } = useWrite(onChange, { ...options, showsRefusal: true });
  return (
    <div className="tvx-switch-field" aria-busy={isBusy}>
      <div>
        <label htmlFor={id}>{label}</label>
        <FieldNote id={`${id}-note`} hint={hint} problem={refusal} />
      </div>
      {isBusy && <Spinner width={16} />}
      <Toggle
        id={id}
        checked={wanted ?? value}
        disabled={disabled}
        aria-describedby={`${id}-note`}
        onChange={({ target }) => void run(target.checked)}
      />
    </div>
  );
}
