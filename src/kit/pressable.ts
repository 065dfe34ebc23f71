import type { KeyboardEvent, MouseEventHandler } from 'react';

/**
 * What an element needs to act as a button for the keyboard and for screen readers, where a real
 * button can't stand: in a running text, or around other controls.
 */
export function pressable(onClick: MouseEventHandler | undefined) {
  if (!onClick) return {};
  return {
    role: 'button',
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent<HTMLElement | SVGElement>) {
      if (event.target !== event.currentTarget || (event.key !== 'Enter' && event.key !== ' '))
        return;
      event.preventDefault();
      event.currentTarget.dispatchEvent(
        new MouseEvent('click', { bubbles: true, cancelable: true }),
      );
    },
  };
}
