import { type RefCallback, useEffect, useState } from 'react';

/** Whether an element has been in view: what only it needs is asked for from then on. */
export function useSeen(): readonly [ref: RefCallback<Element>, isSeen: boolean] {
  const [element, setElement] = useState<Element | null>(null);
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    if (!element || isSeen) return;
    const observer = new IntersectionObserver((entries) => {
      if (entries.some(({ isIntersecting }) => isIntersecting)) setSeen(true);
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [element, isSeen]);
  return [setElement, isSeen];
}
