import { useLayoutEffect, useRef } from 'react';

/** Locks an element for a while. The focus, which that takes away, comes back to where it was. */
export function useLock<Locked extends HTMLElement>(isLocked: boolean) {
  const ref = useRef<Locked>(null);
  useLayoutEffect(() => {
    const page = ref.current?.ownerDocument;
    const focused = page?.activeElement as HTMLElement | null;
    if (!isLocked || !ref.current?.contains(focused)) return;
    return () => {
      if (page?.activeElement === page?.body) focused?.focus();
    };
  }, [isLocked]);
  return { ref, inert: isLocked };
}
