import type { Condition } from './condition';

/** What a search or a saved filter selects. */
export interface Rule {
  /** Every group holds; inside a group one condition is enough. */
  fields: Condition[][];
  /** Words that are looked for in everything that names the entity. */
  text_match?: string;
}

export interface SortEntry {
  field: string;
  direction: 'ASCENDING' | 'DESCENDING';
}
