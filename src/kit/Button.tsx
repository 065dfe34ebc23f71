import {
  type ButtonHTMLAttributes,
  Children,
  cloneElement,
  isValidElement,
  type MouseEvent,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { injectOptional } from '@/platform/injector';
import type { Right } from '@/platform/right';
import { type TextKey, translate } from '@/platform/texts';
import { Box } from './Box';
import { classNames, htmlEnhancer } from './htmlEnhancer';
import type { LayoutAttributes } from './layoutAttributes';
import { Spinner } from './Spinner';
import { SvgIcon, type SvgIconProps } from './SvgIcon';
import './Button.css';

export interface ButtonProps
  extends Omit<LayoutAttributes, 'width' | 'height'>,
    Omit<ButtonHTMLAttributes<HTMLButtonElement>, keyof LayoutAttributes | 'type'> {
  variant?: 'neutral' | 'positive' | 'negative' | 'dark' | undefined;
  /**
   * The shape: "dialog" for popups and forms, "action" to add or delete, "option" for second actions
   * in cards and rows, "navigation" to close something or to go elsewhere.
   */
  type?: 'dialog' | 'action' | 'option' | 'navigation' | undefined;
  width?: 'fit' | 'grow' | number | undefined;
  height?: 'regular' | 'small' | number | undefined;
  /** Off unless it is `true`, and tells why: to who points at it, presses it, or hears it read. */
  right?: Right | undefined;
  loading?: boolean | undefined;
  selected?: boolean | undefined;
  /** Sends the form that the button stands in. */
  submits?: boolean | undefined;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  ref?: Ref<HTMLButtonElement> | undefined;
  'data-testid'?: string | undefined;
}

/** A button. While it is disabled or loading it keeps the focus but does nothing. */
export function Button({
  variant = 'neutral',
  type = 'dialog',
  width = 'fit',
  height = 'regular',
  right = true,
  disabled: isOff = false,
  loading = false,
  selected = false,
  submits = false,
  leftIcon,
  rightIcon,
  onClick,
  className,
  style,
  children,
  ...props
}: ButtonProps) {
  const icon = onlyIcon(children);
  const disabled = isOff || right !== true;
  const isBlocked = disabled || loading;

  function onPress(event: MouseEvent<HTMLButtonElement>) {
    if (!isBlocked) return onClick?.(event);
    // Neither the form nor a row behind the button takes the click for its own.
    event.preventDefault();
    event.stopPropagation();
    // Nothing rests on a touch screen.
    if (right !== true) tellWhyNot(right);
  }

  return (
    <button
      type={submits ? 'submit' : 'button'}
      aria-disabled={isBlocked || undefined}
      aria-busy={loading || undefined}
      aria-pressed={selected || undefined}
      {...htmlEnhancer({
        ...props,
        ...(right !== true && { title: translate(right) }),
        className: classNames(
          'tvx-button',
          `tvx-button--${variant}`,
          `tvx-button--${type}`,
          `tvx-button--width-${width}`,
          `tvx-button--height-${height}`,
          icon && 'tvx-button--iconOnly',
          disabled && 'tvx-button--disabled',
          loading && 'tvx-button--loading',
          selected && 'tvx-button--selected',
          className,
        ),
      })}
      style={{
        ...style,
        ...(typeof width === 'number' && { width }),
        ...(typeof height === 'number' && { height }),
      }}
      onClick={onPress}
    >
      <Box
        Component="span"
        gap="sm"
        className={classNames(
          'tvx-button__content-wrapper',
          `tvx-button__content-wrapper--${leftIcon || rightIcon ? 'multiple' : 'single'}-child`,
          width !== 'fit' && 'tvx-button__content-wrapper--no-fit',
          loading && 'tvx-button__hidden-content',
        )}
      >
        {leftIcon}
        {icon ? cloneElement(icon, { size: isLow(height) ? 1 : 2 }) : withEllipsis(children)}
        {rightIcon}
      </Box>
      {loading && (
        <span className="tvx-button__loading-wrapper">
          <Spinner Component="span" width={20} />
        </span>
      )}
    </button>
  );
}

function tellWhyNot(reason: TextKey): void {
  injectOptional('globalLoaderService')?.showError(translate(reason), 'lock');
}

function onlyIcon(children: ReactNode): ReactElement<SvgIconProps> | undefined {
  const [child, ...others] = Children.toArray(children);
  return others.length === 0 && isValidElement<SvgIconProps>(child) && child.type === SvgIcon
    ? child
    : undefined;
}

/** A text too long for its button is cut; anything else lays itself out. */
function withEllipsis(children: ReactNode): ReactNode {
  const isText = Children.toArray(children).every((child) => !isValidElement(child));
  return isText ? <span className="tvx-text-ellipsis">{children}</span> : children;
}

function isLow(height: ButtonProps['height']): boolean {
  return height === 'small' || (typeof height === 'number' && height <= 24);
}
