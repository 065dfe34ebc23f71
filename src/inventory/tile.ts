import type { FilterRule } from '@/kit/table/useRows';

/** A count that filters the table below it when it is pressed. */
export interface Tile {
  /** Remembers which one is on. */
  keyId: string;
  /** What analytics call it, if not by the second half of that. */
  trackedAs?: string;
  filters: FilterRule[];
}
