import type { RawParams } from '@uirouter/core';
import { allStatuses, type StatusId } from '../list/statusOptions';

/** An address without filters shows everything, so "nothing" has a word of its own. */
const NOTHING = 'none';

export function readFilters(status: RawParams[string]): readonly StatusId[] {
  if (status?.includes(NOTHING)) return [];
  const filters = allStatuses.filter((id) => status?.includes(id));
  return filters.length > 0 ? filters : allStatuses;
}

export const writeFilters = (filters: readonly StatusId[]): string[] =>
  filters.length === 0 ? [NOTHING] : filters.length === allStatuses.length ? [] : [...filters];
