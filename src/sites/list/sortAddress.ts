/*
 * Turns the sort and group parameters of an address into a Sort and back. Reading checks both
 * against the options on offer; writing takes the order as it is.
 */
import type { RawParams } from '@uirouter/core';
import { readOrder, writeOrder } from '@/components/orderInAddress';
import type { Sort, SortOption } from './sort';

/** The order that an address names; what it can't mean counts as not given. */
export function readSort(
  { sort, group }: RawParams,
  initial: Sort,
  sortOptions: readonly SortOption[],
  groupOptions: readonly SortOption[],
): Sort {
  // The direction counts only together with a known property, otherwise both come from initial.
  // The group is judged separately.
  const { property: sortBy, isDescending: sortDesc } = readOrder(sort ?? '');
  const isSort = sortOptions.some(({ id }) => id === sortBy);
  const isGroup = groupOptions.some(({ id }) => id === group);
  return {
    ...(isSort ? { sortBy, sortDesc } : initial),
    groupBy: isGroup ? String(group) : initial.groupBy,
  };
}

export const writeSort = ({ sortBy, sortDesc, groupBy }: Sort): RawParams => ({
  sort: writeOrder(sortBy, sortDesc),
  group: groupBy,
});
