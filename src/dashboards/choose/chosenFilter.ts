import type {
  CustomFilter,
  FilteredEntity,
  NewCustomFilter,
} from '@/requests/search/customFilters';

/** What decides which sites or devices a table shows; one that was just picked by hand has no id yet. */
export type ChosenFilter = NewCustomFilter & Partial<Pick<CustomFilter, 'id'>>;

/** Keeps exactly these sites or devices. */
export const pickedFilter = (
  entity_name: FilteredEntity,
  ids: readonly number[],
): ChosenFilter => ({
  entity_name,
  name: 'HIDDEN',
  visibility: 'HIDDEN',
  rule_sort: [],
  rule_filter: { fields: [[{ field: 'id', values: [...ids], operation: 'MATCH' }]] },
});

/** Those that were picked by hand; none of a saved filter. */
export function pickedIds(
  filter: Pick<ChosenFilter, 'visibility' | 'rule_filter'> | undefined,
): number[] {
  if (filter?.visibility !== 'HIDDEN') return [];
  // A table from which all were removed keeps a 0, since no filter can do without values.
  return (filter.rule_filter.fields[0]?.[0]?.values ?? []).map(Number).filter((id) => id > 0);
}
