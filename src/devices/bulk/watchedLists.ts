import { translate } from '@/platform/texts';
import { type ColumnValue, EMPTY_VALUE, multipleValues } from './columnValue';

type Lists = readonly (readonly unknown[])[];

/** What is watched on each device, summed up: whether it is anything, and the same everywhere. */
export function summarizeLists(lists: Lists, areAlike: (lists: Lists) => boolean): ColumnValue {
  const filled = lists.filter(({ length }) => length > 0).length;
  if (filled === 0) return EMPTY_VALUE;
  if (filled < lists.length) return multipleValues();
  if (!areAlike(lists)) return multipleValues('CONFIGURED_MULTIPLE_VALUES');
  const text = lists.length === 1 ? 'CONFIGURED' : 'CONFIGURED_SAME_VALUES';
  return { label: translate(text), unique: true };
}

/** The same members, in whatever order. */
export function holdTheSame(lists: Lists): boolean {
  const union = new Set(lists.flat());
  return lists.every((list) => new Set(list).size === union.size);
}
