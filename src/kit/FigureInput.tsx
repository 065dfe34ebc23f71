import { useState } from 'react';
import { typedNumber } from '@/platform/figures';
import type { InputProps } from './Input';
import { NumberInput } from './NumberInput';

interface FigureInputProps extends Omit<InputProps, 'type' | 'value' | 'onChange'> {
  value: number | '';
  /** Letters are `NaN`. */
  onChange: (value: number | '') => void;
}

/**
 * For what keeps a number and not a text. What was typed stays in sight for as long as it means that
 * number: "1.0" is on its way to "1.05".
 */
export function FigureInput({ value, onChange, ...props }: FigureInputProps) {
  const [typed, setTyped] = useState('');
  const written = Number.isNaN(value) ? '' : String(value);
  return (
    <NumberInput
      {...props}
      value={Object.is(toFigure(typed), value) ? typed : written}
      onChange={({ target }) => {
        setTyped(target.value);
        onChange(toFigure(target.value));
      }}
    />
  );
}

const toFigure = (text: string) => (text.trim() === '' ? '' : typedNumber(text));
