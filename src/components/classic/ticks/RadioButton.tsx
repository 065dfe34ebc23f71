import type { ReactNode } from 'react';
import { Radio } from '@/kit/Radio';
import { type LabelPosition, TickRow } from './TickRow';

interface RadioButtonProps<Value> {
  /** What this button stands for. */
  option: Value;
  /** What is chosen in its group. */
  value: Value | undefined;
  onChange: (value: Value) => void;
  name: string;
  labelPosition?: LabelPosition | undefined;
  type?: 'negative' | undefined;
  disabled?: boolean | undefined;
  children?: ReactNode;
}

/** One choice of a group of classic screens. Forms take the whole group: `RadioGroup`. */
export function RadioButton<Value>({
  option,
  value,
  onChange,
  name,
  labelPosition,
  type,
  disabled,
  children,
}: RadioButtonProps<Value>) {
  return (
    <TickRow
      control={
        <Radio
          name={name}
          checked={value === option}
          disabled={disabled}
          onChange={() => onChange(option)}
        />
      }
      labelPosition={labelPosition}
      tone={type === 'negative' ? 'offline' : 'light-blue'}
    >
      {children}
    </TickRow>
  );
}
