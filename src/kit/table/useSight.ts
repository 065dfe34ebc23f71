import { type RefObject, useCallback, useSyncExternalStore } from 'react';
import { useFollowSize } from '../useFollowSize';

/**
 * Reads a figure off a scrolling area, such as the first row in view, and draws again when it is
 * another one. That happens within the same frame, or an empty strip would flash.
 */
export function useSight(
  area: RefObject<HTMLElement | null>,
  read: (area: HTMLElement) => number,
  /** Holds for the first drawing, when there is nothing to read yet. */
  expected = 0,
): number {
  const followSize = useFollowSize();
  const follow = useCallback(
    (lookAgain: () => void) => {
      const element = area.current;
      if (!element) return () => {};
      element.addEventListener('scroll', lookAgain, { passive: true });
      const forget = followSize(element, lookAgain);
      return () => {
        element.removeEventListener('scroll', lookAgain);
        forget();
      };
    },
    [area, followSize],
  );
  return useSyncExternalStore(follow, () => (area.current ? read(area.current) : expected));
}
