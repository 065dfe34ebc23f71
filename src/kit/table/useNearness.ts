import { startTransition, useCallback, useState } from 'react';
import { isLookAway } from '../isLookAway';
import { followHover } from './followHover';

/** Whether the pointer or the focus is on an element, for what it offers only then. */
export function useNearness() {
  const [isHovered, setHovered] = useState(false);
  const [hasFocus, setFocus] = useState(false);
  const ref = useCallback((element: HTMLElement | null) => {
    if (!element) return;
    const listening = new AbortController();
    const { signal } = listening;
    followHover(element, setHovered, signal);
    element.addEventListener('focusin', () => setFocus(true), { signal });
    element.addEventListener(
      'focusout',
      // Until it has arrived elsewhere the focus is nowhere: a menu that goes now would give it to a neighbour.
      (event) => {
        if (isLookAway(event)) return;
        startTransition(() => setFocus(element.contains(event.relatedTarget as Node | null)));
      },
      { signal },
    );
    return () => listening.abort();
  }, []);
  return { isNear: isHovered || hasFocus, ref };
}
