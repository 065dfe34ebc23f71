import type { KeyboardEvent } from 'react';

const vertical = ['ArrowUp', 'ArrowDown'] as const;

/** Lets two arrow keys lead from one control of a list to the next, and around at its ends. */
export function moveFocus(
  event: KeyboardEvent<HTMLElement>,
  controls: string,
  [back, forward]: readonly [string, string] = vertical,
): void {
  if (event.key !== back && event.key !== forward) return;
  const elements = [...event.currentTarget.querySelectorAll<HTMLElement>(controls)];
  const place = elements.indexOf(event.target as HTMLElement);
  const next = event.key === forward ? (place + 1) % elements.length : Math.max(place, 0) - 1;
  event.preventDefault();
  elements.at(next)?.focus();
}
