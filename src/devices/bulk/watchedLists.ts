import { sameValues } from '@/platform/live';
import { translate } from './bulk.texts';
import { type ColumnValue, EMPTY_VALUE, multipleValues } from './columnValue';

/** What is watched on each device. */
type Lists = readonly (readonly unknown[])[];

/** Sensors are the same in whatever order. */
export function summarizeSensors(lists: Lists): ColumnValue {
  if (holdTheSame(lists)) return configured(lists);
  return different(lists.every(({ length }) => length > 0));
}

/** Services have an order; the first device that differs from the first one decides. */
export function summarizeServices(lists: Lists): ColumnValue {
  const [first = [], ...others] = lists;
  const other = others.find((list) => !sameValues(list, first));
  return other ? different(first.length > 0 && other.length > 0) : configured(lists);
}

/** The same members, in whatever order. */
export function holdTheSame(lists: Lists): boolean {
  const union = new Set(lists.flat());
  return lists.every((list) => new Set(list).size === union.size);
}

function configured(lists: Lists): ColumnValue {
  if (!lists[0]?.length) return EMPTY_VALUE;
  const text = lists.length === 1 ? 'CONFIGURED' : 'CONFIGURED_SAME_VALUES';
  return { label: translate(text), unique: true };
}

const different = (areAllConfigured: boolean): ColumnValue =>
  multipleValues(areAllConfigured ? 'CONFIGURED_MULTIPLE_VALUES' : 'MULTIPLE_VALUES');
