import { type RefObject, useEffect } from 'react';
import { runAfter } from '@/platform/lifetime';

/** What opened the search is gone by then. */
const FOCUS_DELAY = 300;

/** Leads into a field whenever `focusOn` becomes true. */
export function useFocusOn(field: RefObject<HTMLElement | null>, focusOn: boolean): void {
  useEffect(() => {
    if (!focusOn) return;
    const waiting = new AbortController();
    runAfter(FOCUS_DELAY, () => field.current?.focus(), waiting.signal);
    return () => waiting.abort();
  }, [field, focusOn]);
}
