import { type RefObject, useLayoutEffect, useRef, useState } from 'react';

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
  useLayoutEffect(() => setElement(ref.current ?? document.body));

  useLayoutEffect(() => {
    if (!element) return;
    let frame = 0;
    const observer = new ResizeObserver((changes) => {
      if (changes.length > 0) frame = requestAnimationFrame(() => callback(element));
    });
    observer.observe(element);
    return () => {
      observer.disconnect();
      cancelAnimationFrame(frame);
    };
  }, [callback, element]);
  return ref;
}
