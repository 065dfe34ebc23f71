import { type InputEvent, type InputHTMLAttributes, type Ref, useRef } from 'react';
import { withoutInvisible } from '@/platform/pastedText';
import { classNames } from './htmlEnhancer';
import './Input.css';

export interface InputProps extends InputHTMLAttributes<HTMLInputElement> {
  error?: boolean | undefined;
  /** Hides the arrows of a number input. */
  noArrows?: boolean | undefined;
  ref?: Ref<HTMLInputElement> | undefined;
  'data-testid'?: string | undefined;
}

/** The bare text input. */
export function Input({
  error = false,
  noArrows = false,
  maxLength = 255,
  disabled = false,
  placeholder,
  className,
  onFocus,
  onInput,
  ...props
}: InputProps) {
  const isMailAddress = props.type === 'email' || props.inputMode === 'email';
  const isNew = useRef(true);
  return (
    <span
      className={classNames(
        'tvx-input',
        error && 'tvx-input--error',
        noArrows && 'tvx-input--no-arrows',
        disabled && 'tvx-input--disabled',
      )}
    >
      <input
        aria-invalid={error || undefined}
        {...props}
        // Comes before `onChange`, which then has the clean address.
        onInput={(event) => {
          if (isMailAddress) leaveOutInvisible(event);
          onInput?.(event);
        }}
        // What a form opens with is there to be replaced, but not what was typed before a look at another window.
        onFocus={(event) => {
          if (props.autoFocus && isNew.current) event.target.select();
          isNew.current = false;
          onFocus?.(event);
        }}
        className={classNames(className, 'tvx-input__control')}
        maxLength={maxLength}
        disabled={disabled}
        // A blank, so that the style sheet can tell an empty input by its shown placeholder.
        placeholder={placeholder || ' '}
      />
    </span>
  );
}

function leaveOutInvisible({ currentTarget: input }: InputEvent<HTMLInputElement>) {
  const clean = withoutInvisible(input.value);
  if (clean !== input.value) input.value = clean;
}
