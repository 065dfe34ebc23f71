import type { FilterRule } from '@/kit/table/useRows';

/** A count that filters the table below it when it is pressed. */
export interface Tile {
  /** Remembers which one is on. */
  keyId: string;
  filters: FilterRule[];
}
