import { compareKeys, sortKey, valueAt } from './values';

/** One condition on a field, as saved filters and searches write it. */
export interface Condition {
  field: string;
  values?: readonly (string | number)[] | null;
  operation?: 'IS_NULL' | 'GREATER_THAN' | 'NOT_GREATER_THAN' | 'MATCH' | null;
}

export interface Filtering {
  /** Every group must hold; the conditions inside a group are alternatives. */
  fields?: readonly (readonly Condition[])[] | null;
  text_match?: string | null;
}

export interface Sorting {
  field: string;
  direction?: 'ASCENDING' | 'DESCENDING' | null;
}

export interface Selection {
  filters?: Filtering | null;
  sorting?: readonly Sorting[] | null;
  from?: number | null;
  size?: number | null;
}

export interface Page<Row> {
  data: Row[];
  /** How many match, whatever the page holds. */
  hits_count: number;
  has_more: boolean;
}

/** Filters, sorts and pages plain records; `searched` names the fields that a free text looks in. */
export function select<Row extends object>(
  rows: Iterable<Row>,
  { filters, sorting, from, size }: Selection,
  searched: readonly string[],
): Page<Row> {
  const groups = (filters?.fields ?? []).map((group) => group.map(test));
  const words = filters?.text_match?.toLowerCase().split(/\s+/).filter(Boolean) ?? [];
  const found = [...rows].filter(
    (row) =>
      groups.every((group) => group.some((holds) => holds(row))) && hasWords(row, words, searched),
  );
  const start = from ?? 0;
  const end = size == null ? found.length : start + size;
  return {
    data: sort(found, sorting ?? []).slice(start, end),
    hits_count: found.length,
    has_more: end < found.length,
  };
}

/** Stand for one of several, so a part of them is another one: "LOCKED" of "UNLOCKED". */
const WHOLE = new Set([
  'status',
  'status.value',
  'health_status',
  'agent_status',
  'keeper.name',
  'software_integrations',
  'setup_integrations.type',
  'setup_integrations.status',
]);

/** Made once for all rows: lists of thousands of ids are common. */
function test({ field, values, operation }: Condition): (row: object) => boolean {
  const wanted = (values ?? []).map((value) => String(value).toLowerCase());
  switch (operation) {
    case 'IS_NULL':
      return (row) => membersAt(row, field).length === 0;
    case 'GREATER_THAN':
      return (row) => Number(valueAt(row, field) ?? 0) > Number(wanted[0]);
    case 'NOT_GREATER_THAN':
      return (row) => Number(valueAt(row, field) ?? 0) <= Number(wanted[0]);
    default: {
      const whole = new Set(wanted);
      // Other texts are found by any part of them, so that a column's filter works while typing.
      const parts = operation === 'MATCH' || WHOLE.has(field) ? [] : wanted;
      return (row) =>
        membersAt(row, field).some((member) => {
          const text = String(member).toLowerCase();
          const isText = typeof member === 'string';
          return whole.has(text) || (isText && parts.some((part) => text.includes(part)));
        });
    }
  }
}

function membersAt(row: object, field: string): unknown[] {
  const value = valueAt(row, field);
  return Array.isArray(value) ? value : value == null ? [] : [value];
}

function hasWords(row: object, words: string[], searched: readonly string[]): boolean {
  if (words.length === 0) return true;
  const text = searched
    .map((field) => String(valueAt(row, field) ?? ''))
    .join('\n')
    .toLowerCase();
  return words.every((word) => text.includes(word));
}

function sort<Row extends object>(rows: Row[], sorting: readonly Sorting[]): Row[] {
  if (sorting.length === 0) return rows;
  return rows
    .map((row) => ({ row, keys: sorting.map(({ field }) => sortKey(valueAt(row, field))) }))
    .sort((a, b) => {
      for (const [index, { direction }] of sorting.entries()) {
        const order = compareKeys(a.keys[index] ?? null, b.keys[index] ?? null);
        if (order) return direction === 'DESCENDING' ? -order : order;
      }
      return 0;
    })
    .map(({ row }) => row);
}
