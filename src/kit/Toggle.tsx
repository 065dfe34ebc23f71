/*
 * Draws a switch from a real check box and a track beside it, both fed by the same props. It holds
 * no state: `checked` comes from the caller, who changes it in answer to `onChange`. While
 * `loading`, a spinner takes the place of the icon and presses have no effect.
 */
import type { InputHTMLAttributes, Ref } from 'react';
import { busyControl } from './busyControl';
import { classNames } from './htmlEnhancer';
import { Label } from './Label';
import { Spinner } from './Spinner';
import { type IconName, SvgIcon } from './SvgIcon';
import './Checkbox.css';
import './Toggle.css';

interface ToggleProps extends InputHTMLAttributes<HTMLInputElement> {
  loading?: boolean | undefined;
  /** Shown on the handle. */
  icon?: IconName | undefined;
  /** Shown on the track while it is on. */
  text?: string | undefined;
  ref?: Ref<HTMLInputElement> | undefined;
  'data-testid'?: string | undefined;
}

/**
 * The empty `onChange` spares callers React's warning about `checked` without a handler.
 */
export function Toggle({
  checked = false,
  disabled = false,
  loading = false,
  icon,
  text,
  onChange = () => {},
  className,
  ...props
}: ToggleProps) {
  // `busyControl` is spread last so that its empty `onChange` and its `onClick` replace the
  // caller's while loading; when not loading, spreading `false` adds nothing. The track follows
  // `checked` alone, so a switch that is on keeps its place during the wait.
  return (
    <span className={classNames('tvx-toggle', className)}>
      <input
        type="checkbox"
        role="switch"
        aria-checked={checked}
        data-testid="toggle"
        onChange={onChange}
        {...props}
        checked={checked && !loading}
        disabled={disabled}
        {...(loading && busyControl)}
      />
      <span
        className={classNames(
          'tvx-toggle__track',
          checked && 'tvx-toggle__track--checked',
          disabled && 'tvx-toggle__track--disabled',
          loading && 'tvx-toggle__track--loading',
        )}
      >
        {checked && text && (
          <Label className="tvx-toggle__text" color="white" size="small">
            {text}
          </Label>
        )}
        <span className="tvx-toggle__handle">
          {loading ? (
            <Spinner Component="span" width={14} />
          ) : (
            icon && <SvgIcon iconName={icon} size={1} color={iconColor(checked, disabled)} />
          )}
        </span>
      </span>
    </span>
  );
}

/**
 * Disabled comes first: a switch that is on and disabled gets 'very-light-gray', not the colour
 * for on.
 */
function iconColor(checked: boolean, disabled: boolean) {
  if (disabled) return 'very-light-gray';
  return checked ? 'online-rgba-70' : 'offline-rgba-70';
}
