/*
 * Lays a drawn circle beside a real radio input, both following the `checked` prop, so a press
 * shows once the owner passes the new value.
 */
import type { InputHTMLAttributes, Ref } from 'react';
import { classNames } from './htmlEnhancer';
import { SvgIcon } from './SvgIcon';
import './Checkbox.css';

interface RadioProps extends InputHTMLAttributes<HTMLInputElement> {
  ref?: Ref<HTMLInputElement> | undefined;
  'data-testid'?: string | undefined;
}

/**
 * `className` goes to the outer span, other props to the input. The empty `onChange` keeps React
 * from warning about `checked` without a handler.
 */
export function Radio({
  checked = false,
  disabled = false,
  onChange = () => {},
  className,
  ...props
}: RadioProps) {
  return (
    <span data-testid="radio" className={classNames('tvx-tick tvx-tick--radio', className)}>
      <input type="radio" {...props} checked={checked} disabled={disabled} onChange={onChange} />
      <span
        className={classNames(
          'tvx-tick__box',
          checked && 'tvx-tick__box--checked',
          disabled && 'tvx-tick__box--disabled',
        )}
      >
        {checked && (
          <SvgIcon iconName="circle-filled" size={2} color={disabled ? 'sad-sky' : 'light-blue'} />
        )}
      </span>
    </span>
  );
}
