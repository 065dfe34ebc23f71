/*
 * Draws a native check box together with a span that shows its look: tick, minus, spinner or
 * nothing. The input takes focus and keys, while the span is drawn from the same props. Loading
 * goes before the partial mark, and that before the tick.
 */
import { type InputHTMLAttributes, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { busyControl } from './busyControl';
import { classNames } from './htmlEnhancer';
import { Spinner } from './Spinner';
import { SvgIcon } from './SvgIcon';
import './Checkbox.css';

interface CheckboxProps extends InputHTMLAttributes<HTMLInputElement> {
  indeterminate?: boolean | undefined;
  loading?: boolean | undefined;
  /** Draws it as if the pointer were on it: for a row that is its label. */
  hovered?: boolean | undefined;
  ref?: Ref<HTMLInputElement> | undefined;
  'data-testid'?: string | undefined;
}

/**
 * The props for loading are spread last, so they win over the caller's while it waits. The empty
 * `onChange` keeps React from warning about a `checked` without a handler.
 */
export function Checkbox({
  checked = false,
  indeterminate = false,
  disabled = false,
  loading = false,
  hovered = false,
  onChange = () => {},
  className,
  ref,
  ...props
}: CheckboxProps) {
  const input = useRef<HTMLInputElement>(null);
  // The effect below needs a ref of its own, so the caller's `ref` is handed the same element from
  // here.
  useImperativeHandle(ref, () => input.current as HTMLInputElement);
  // The browser takes the mark away with each press, so every drawing puts it back.
  useEffect(() => {
    if (input.current) input.current.indeterminate = indeterminate;
  });

  return (
    <span
      data-testid="checkbox"
      className={classNames('tvx-tick', hovered && !disabled && 'tvx-tick--hovered', className)}
    >
      <input
        type="checkbox"
        onChange={onChange}
        {...props}
        ref={input}
        checked={checked && !loading}
        disabled={disabled}
        {...(loading && busyControl)}
      />
      <span
        className={classNames(
          'tvx-tick__box',
          !loading && (checked || indeterminate) && 'tvx-tick__box--checked',
          loading && 'tvx-tick__box--loading',
          (disabled || loading) && 'tvx-tick__box--disabled',
        )}
      >
        {loading ? (
          <Spinner Component="span" width={20} />
        ) : indeterminate ? (
          <SvgIcon iconName="minus" size={1} />
        ) : (
          checked && <SvgIcon iconName="tick" size={1} />
        )}
      </span>
    </span>
  );
}
