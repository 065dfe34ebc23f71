import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { InputError } from '@/kit/InputContainer';
import './TickRow.css';

export type LabelPosition = 'left' | 'right' | 'top' | 'bottom';

interface TickRowProps {
  /** A check box or a radio button; all around it belongs to it. */
  control: ReactNode;
  labelPosition?: LabelPosition | undefined;
  /** The colour of the tick. */
  tone?: 'light-blue' | 'online' | 'offline' | undefined;
  errorMessage?: string | undefined;
  className?: string | undefined;
  children?: ReactNode;
}

export function TickRow({
  control,
  labelPosition = 'right',
  tone = 'light-blue',
  errorMessage,
  className,
  children,
}: TickRowProps) {
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the control is inside
    <label
      className={classNames(
        'tvx-tick-row',
        `label-on-${labelPosition}`,
        `tvx-tick-row--${tone}`,
        className,
      )}
    >
      {control}
      {children}
      {errorMessage && <InputError>{errorMessage}</InputError>}
    </label>
  );
}
