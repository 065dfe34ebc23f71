import { type RefObject, useEffect, useRef } from 'react';

/** Brings the element of the returned ref into view when the list has grown. */
export function useScrollToLastAddedElement<Shown extends Element>(
  list: readonly unknown[],
): RefObject<Shown | null> {
  const element = useRef<Shown>(null);
  const length = useRef(list.length);
  useEffect(() => {
    if (list.length > length.current) element.current?.scrollIntoView({ block: 'nearest' });
    length.current = list.length;
  }, [list.length]);
  return element;
}
