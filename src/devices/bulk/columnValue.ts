import type { TextKey } from '@/platform/texts';
import { translate } from './bulk.texts';

/** What a selection has in common in one field. */
export interface ColumnValue {
  readonly label: string;
  /** The label is one value that holds for all, not a word for "none" or "several". */
  readonly unique: boolean;
  /** The field can't be edited for this selection. */
  readonly disabled?: boolean;
}

export const EMPTY_VALUE: ColumnValue = { label: '-', unique: false };

export const multipleValues = (text: TextKey = 'MULTIPLE_VALUES'): ColumnValue => ({
  label: translate(text),
  unique: false,
});

/** Exact, but nothing is nothing: an empty text, null and an absent value are the same. */
const haveSameValues = (a: unknown, b: unknown): boolean => a === b || (!a && !b);

const buildLabel = (value: string | null | undefined): ColumnValue =>
  value ? { label: value, unique: true } : EMPTY_VALUE;

/** Whether all items agree with the first one. */
export function isShared<Item>(items: readonly Item[], read: (item: Item) => unknown): boolean {
  const [first, ...others] = items.map(read);
  return others.every((value) => haveSameValues(value, first));
}

/** How most fields are summed up. */
export function summarize<Item>(
  items: readonly Item[],
  read: (item: Item) => string | null | undefined,
): ColumnValue {
  if (!isShared(items, read)) return multipleValues();
  const [first] = items;
  return first === undefined ? EMPTY_VALUE : buildLabel(read(first));
}
