import type { RawParams } from '@uirouter/core';
import type { Sort, SortOption } from './sort';

/** The order that an address names, "-" for descending; what it can't mean counts as not given. */
export function readSort(
  { sort, group }: RawParams,
  initial: Sort,
  sortOptions: readonly SortOption[],
  groupOptions: readonly SortOption[],
): Sort {
  const [, minus, sortBy = ''] = /^(-?)(.*)$/.exec(sort ?? '') ?? [];
  const isSort = sortOptions.some(({ id }) => id === sortBy);
  const isGroup = groupOptions.some(({ id }) => id === group);
  return {
    ...(isSort ? { sortBy, sortDesc: minus === '-' } : initial),
    groupBy: isGroup ? String(group) : initial.groupBy,
  };
}

export const writeSort = ({ sortBy, sortDesc, groupBy }: Sort): RawParams => ({
  sort: `${sortDesc ? '-' : ''}${sortBy}`,
  group: groupBy,
});
