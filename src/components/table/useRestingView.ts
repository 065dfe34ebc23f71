import { useEffect, useEffectEvent, useState } from 'react';
import { runAfter } from '@/platform/lifetime';
import type { ListView } from './useServedList';

/** Milliseconds without another key or press. */
const REST = 275;

interface Viewed {
  view: ListView;
  change(part: Partial<ListView>): void;
}

/**
 * What people type and press shows at once, but the list hears of it only when they rest: so what it
 * asks, stores and writes into the address changes once.
 */
export function useRestingView({ view, change }: Viewed) {
  const [draft, setDraft] = useState<{ of: ListView; part: Partial<ListView> }>();
  // Whoever changed the view meanwhile wins.
  const part = draft?.of === view ? draft.part : undefined;
  const tell = useEffectEvent(change);
  useEffect(() => {
    if (!part) return;
    const waiting = new AbortController();
    runAfter(REST, () => tell(part), waiting.signal);
    return () => waiting.abort();
  }, [part]);

  return {
    shown: part ? { ...view, ...part } : view,
    choose: (more: Partial<ListView>) =>
      setDraft((before) => ({
        of: view,
        part: { ...(before?.of === view && before.part), ...more },
      })),
    /** Turns the page at once, together with the changes that still wait. */
    goTo: (page: number) => change({ ...part, page }),
  };
}
