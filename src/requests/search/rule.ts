/** What one field of a searched site, device or organization must hold. */
export interface Condition {
  /** Its path, such as `status.value`. */
  field: string;
  /** One of them is enough. */
  values?: (string | number)[];
  /** Without one, a text matches any part of the field. */
  operation?: 'IS_NULL' | 'GREATER_THAN' | 'NOT_GREATER_THAN' | 'MATCH';
}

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
