import { type ReactNode, useId } from 'react';
import { useWrite } from '@/api/useWrite';
import type { WriteOptions } from '@/api/write';
import { Spinner } from '../Spinner';
import { Toggle } from '../Toggle';
import { FieldNote } from './FieldNote';
import { RefusalText } from './RefusalText';
import './Field.css';

interface SwitchFieldProps extends WriteOptions {
  label: string;
  hint?: ReactNode;
  /** What the service knows. */
  value: boolean;
  onChange: (value: boolean) => Promise<unknown>;
  /** A question before it is sent. Such a switch moves only once the service has accepted. */
  asks?: (value: boolean) => Promise<boolean>;
  disabled?: boolean | undefined;
  /** Of the switch itself. */
  'data-testid'?: string;
}

/** A setting that is saved at once. It goes back when it is refused, and says why. */
export function SwitchField({
  label,
  hint,
  value,
  onChange,
  asks,
  disabled,
  'data-testid': testId = 'toggle',
  ...options
}: SwitchFieldProps) {
  const id = useId();
  const { run, isBusy, wanted, refusal } = useWrite(onChange, { ...options, showsRefusal: true });
  async function change(next: boolean) {
    if (!asks || (await asks(next))) await run(next);
  }
  return (
    <div className="tvx-switch-field" aria-busy={isBusy}>
      <div>
        <label htmlFor={id}>{label}</label>
        <FieldNote
          id={`${id}-note`}
          hint={hint}
          problem={refusal && <RefusalText {...refusal} />}
        />
      </div>
      {isBusy && <Spinner width={16} />}
      <Toggle
        id={id}
        data-testid={testId}
        checked={asks ? value : (wanted ?? value)}
        disabled={disabled}
        aria-describedby={`${id}-note`}
        onChange={({ target }) => void change(target.checked)}
      />
    </div>
  );
}
