import { Input, type InputProps } from './Input';

/** Stands for letters that are no number, such as "1e": browsers keep them to themselves. */
export const UNREADABLE = 'NaN';

interface NumberInputProps extends Omit<InputProps, 'type' | 'value' | 'onChange'> {
  value: string;
  onChange: (typed: string) => void;
}

/** Gives what was typed as a text, so that a form can tell nothing from nonsense. */
export const NumberInput = ({ value, onChange, ...props }: NumberInputProps) => (
  <Input
    {...props}
    type="number"
    value={value === UNREADABLE ? '' : value}
    // Unlike onChange it comes also when letters alone are typed or cleared, which leave no value.
    onInput={({ currentTarget: { validity, value: typed } }) =>
      onChange(validity.badInput ? UNREADABLE : typed)
    }
  />
);
