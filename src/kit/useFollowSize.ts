import { useCallback } from 'react';
import { useNewWindow } from './layers/useNewWindow';

/**
 * Returns a function that calls back in the frame after an element has changed its size, until it is
 * called off. A browser window only sees the elements that stand in it, and a hidden one has no frames: it
 * is another function once the content moves to another window.
 */
export function useFollowSize() {
  const home = useNewWindow().document?.defaultView ?? window;
  return useCallback(
    (element: Element, callback: () => void): (() => void) => {
      let frame = 0;
      // What is drawn then may change the size once more, which an observer must not do at once.
      const observer = new home.ResizeObserver(() => {
        frame = home.requestAnimationFrame(callback);
      });
      observer.observe(element);
      return () => {
        observer.disconnect();
        home.cancelAnimationFrame(frame);
      };
    },
    [home],
  );
}
