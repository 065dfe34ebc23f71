import { type TextKey, translate } from '@/platform/texts';
import { type ColumnValue, EMPTY_VALUE, isShared, multipleValues } from './columnValue';

/** A yes or no that stands for many; indeterminate when they don't agree. */
export interface TickValue extends ColumnValue {
  readonly isTicked: boolean;
  readonly isIndeterminate: boolean;
}

interface Tick<Item> {
  read(item: Item): unknown;
  /** What it is where the answer is yes. */
  yes: unknown;
  texts: readonly [yes: TextKey, no: TextKey];
}

export function summarizeTick<Item>(
  items: readonly Item[],
  { read, yes, texts }: Tick<Item>,
): TickValue {
  const [first] = items;
  if (first === undefined) return { ...EMPTY_VALUE, isTicked: false, isIndeterminate: false };
  if (!isShared(items, read))
    return { ...multipleValues(), isTicked: false, isIndeterminate: true };
  const isTicked = read(first) === yes;
  const label = translate(texts[isTicked ? 0 : 1]);
  return { label, unique: true, isTicked, isIndeterminate: false };
}
