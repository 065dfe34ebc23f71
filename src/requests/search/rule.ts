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

/** A rule as it is sent: what lets everything through is left out. */
export function filtering(fields: Condition[][], text?: string): Partial<Rule> | undefined {
  if (fields.length === 0 && !text) return undefined;
  return { ...(fields.length > 0 && { fields }), ...(text && { text_match: text }) };
}
