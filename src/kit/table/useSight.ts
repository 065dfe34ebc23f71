import { type RefObject, useCallback, useSyncExternalStore } from 'react';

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
  const follow = useCallback(
    (lookAgain: () => void) => {
      const element = area.current;
      if (!element) return () => {};
      element.addEventListener('scroll', lookAgain, { passive: true });
      let frame = 0;
      // What is drawn then may change the size once more, which an observer must not do at once.
      const observer = new ResizeObserver(() => {
        frame = requestAnimationFrame(lookAgain);
      });
      observer.observe(element);
      return () => {
        element.removeEventListener('scroll', lookAgain);
        observer.disconnect();
        cancelAnimationFrame(frame);
      };
    },
    [area],
  );
  return useSyncExternalStore(follow, () => (area.current ? read(area.current) : expected));
}
