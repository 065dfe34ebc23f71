/*
 * Draws a round button that can be switched off yet keeps its place in the tab order.
 */
import type { ButtonHTMLAttributes, MouseEvent } from 'react';
import { classNames, htmlEnhancer } from './htmlEnhancer';
import type { LayoutAttributes } from './layoutAttributes';
import './RoundButton.css';

interface RoundButtonProps
  extends Omit<LayoutAttributes, 'size'>,
    Omit<ButtonHTMLAttributes<HTMLButtonElement>, keyof LayoutAttributes | 'disabled'> {
  size?: 'small' | undefined;
  /**
   * Sets `aria-disabled` instead of the native attribute, which would take the focus away.
   */
  disable?: boolean | undefined;
}

/** A round button for an icon. */
export function RoundButton({ size, disable = false, className, ...props }: RoundButtonProps) {
  return (
    <button
      type="button"
      data-testid="round-button"
      aria-disabled={disable || undefined}
      {...htmlEnhancer({
        ...props,
        className: classNames(
          'tvx-round-button',
          className,
          disable ? 'disabled' : 'enabled',
          size === 'small' && 'small',
        ),
      })}
      // Ahead of what stands in it, which may take presses of its own.
      onClickCapture={(event: MouseEvent) => {
        // Runs in the capture phase, so a press on a disabled button reaches neither its own
        // `onClick` nor the icon inside; the default action, such as sending a form, is stopped
        // too.
        if (!disable) return;
        event.preventDefault();
        event.stopPropagation();
      }}
    />
  );
}
