/*
 * Draws a filter field: a button with the present choice and, while a filter is on, a second one
 * that removes it. The icon, the spinner and the cross give way to each other depending on the
 * state.
 */
import type { ButtonHTMLAttributes } from 'react';
import { classNames } from '../htmlEnhancer';
import { Spinner } from '../Spinner';
import { type IconName, SvgIcon } from '../SvgIcon';
import { ClearFilterButton } from './ClearFilterButton';
import './FilterField.css';

/**
 * Other button attributes, such as the handlers that open a dropdown, are passed on to the inner
 * button. The class name goes to the field around it instead.
 */
interface FilterButtonProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  /** The present choice. */
  label: string;
  /** Names what is filtered. */
  title: string;
  iconName?: IconName | undefined;
  isActive?: boolean | undefined;
  loading?: boolean | undefined;
  onReset: () => void;
}

/** Shows what a list is filtered by, opens the choices, and takes the filter away. */
export function FilterButton({
  label,
  title,
  iconName,
  isActive = false,
  disabled = false,
  loading = false,
  onReset,
  className,
  ...props
}: FilterButtonProps) {
  // While the choices load or the field is disabled, an active filter is shown but cannot be taken
  // away.
  const canReset = isActive && !loading && !disabled;
  // The cross stands beside the label button, since buttons may not be nested, and so its click
  // does not pass through the one that opens the choices. The label, disabled state and class are
  // set after the spread, so passed attributes cannot replace them. The icon shows only without a
  // filter, when there is no cross.
  return (
    <div
      className={classNames(
        'tvx-filter-field',
        isActive && 'tvx-filter-field--active',
        disabled && 'tvx-filter-field--disabled',
        className,
      )}
    >
      <button
        type="button"
        {...props}
        aria-label={`${title}: ${label}`}
        disabled={disabled}
        className="tvx-filter-field__label"
      >
        <span className="tvx-text-ellipsis" data-testid="filter-placeholder">
          {label}
        </span>
        {loading && <Spinner Component="span" width={14} data-testid="filter-loading" />}
        {iconName && !isActive && !loading && (
          <SvgIcon iconName={iconName} size={1} data-testid="filter-action-icon" />
        )}
      </button>
      {canReset && <ClearFilterButton title={title} onClick={onReset} />}
    </div>
  );
}
