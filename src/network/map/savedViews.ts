import { sessionLifetime } from '@/platform/lifetime';
import type { View } from './mapDrawing';

interface SavedView {
  view?: View;
  /** Devices whose groups were unfolded. */
  expandedLeafs: ReadonlySet<number>;
}

const sessions = new WeakMap<AbortSignal, Map<number, SavedView>>();

/** How the map of a site was left: who comes back from a device goes on where they were. */
export function savedViewOf(siteId: number): SavedView {
  const { signal } = sessionLifetime;
  const sites = sessions.get(signal) ?? new Map<number, SavedView>();
  const saved = sites.get(siteId) ?? { expandedLeafs: new Set() };
  sessions.set(signal, sites.set(siteId, saved));
  return saved;
}
