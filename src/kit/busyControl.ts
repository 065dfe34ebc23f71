import type { MouseEvent } from 'react';

/** For a check box that waits for an answer: it takes no press, but keeps the keyboard's focus. */
export const busyControl = {
  'aria-busy': true,
  'aria-disabled': true,
  onChange() {},
  onClick(event: MouseEvent) {
    // The row behind the check box must not take the press either.
    event.preventDefault();
    event.stopPropagation();
  },
} as const;
