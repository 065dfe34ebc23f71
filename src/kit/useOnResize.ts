import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { useFollowSize } from './useFollowSize';

/**
 * Calls back when the element of the ref changes its size, or the page while the ref has none. The
 * callback stays the same between renders: a new one starts the watch anew.
 */
export function useOnResize<Watched extends Element>(
  callback: (element: Element) => void,
  given?: RefObject<Watched | null>,
): RefObject<Watched | null> {
  const own = useRef<Watched>(null);
  const ref = given ?? own;
  const [element, setElement] = useState<Element>();
  const followSize = useFollowSize();
  useLayoutEffect(() => setElement(ref.current ?? document.body));
  useLayoutEffect(
    () => (element ? followSize(element, () => callback(element)) : undefined),
    [callback, element, followSize],
  );
  return ref;
}
