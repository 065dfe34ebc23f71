import { type RefObject, useEffectEvent, useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';

/** The part of a scrolling area that can be seen. */
export interface Sight {
  top: number;
  left: number;
  width: number;
  height: number;
}

const isSame = (one: Sight, other: Sight) =>
  one.top === other.top &&
  one.left === other.left &&
  one.width === other.width &&
  one.height === other.height;

/**
 * Follows the scrolling and the size of an area. `snap` rounds each step of scrolling down to the
 * next edge of a row and of a column, so that nothing is drawn again in between.
 */
export function useSight(
  area: RefObject<HTMLElement | null>,
  snap: (place: { top: number; left: number }) => { top: number; left: number },
): Sight {
  const [sight, setSight] = useState<Sight>({ top: 0, left: 0, width: 0, height: 0 });
  const look = useEffectEvent((element: HTMLElement) => {
    const { scrollTop, scrollLeft, clientWidth: width, clientHeight: height } = element;
    const next = { ...snap({ top: scrollTop, left: scrollLeft }), width, height };
    if (!isSame(sight, next)) setSight(next);
  });

  useLayoutEffect(() => {
    const element = area.current;
    if (!element) return;
    look(element);
    // What comes into view is drawn in the same frame, or an empty strip would flash.
    const onScroll = () => flushSync(() => look(element));
    element.addEventListener('scroll', onScroll, { passive: true });
    const observer = new ResizeObserver(() => look(element));
    observer.observe(element);
    return () => {
      element.removeEventListener('scroll', onScroll);
      observer.disconnect();
    };
  }, [area]);
  return sight;
}
