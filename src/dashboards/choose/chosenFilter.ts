import type {
  CustomFilter,
  FilteredEntity,
  NewCustomFilter,
} from '@/requests/search/customFilters';

/** What decides which sites or devices a table shows; one that was just picked by hand has no id yet. */
export type ChosenFilter = NewCustomFilter & Partial<Pick<CustomFilter, 'id'>>;

/** No filter can do without values: an id that nothing has stands for an empty table. */
const NOBODY = 0;

/** Keeps exactly these sites or devices. */
export const pickedFilter = (
  entity_name: FilteredEntity,
  ids: readonly number[],
): ChosenFilter => ({
  entity_name,
  name: 'HIDDEN',
  visibility: 'HIDDEN',
  rule_sort: [],
  rule_filter: {
    fields: [[{ field: 'id', values: ids.length > 0 ? [...ids] : [NOBODY], operation: 'MATCH' }]],
  },
});

/** Those that were picked by hand; none of a saved filter. */
export function pickedIds(
  filter: Pick<ChosenFilter, 'visibility' | 'rule_filter'> | undefined,
): number[] {
  if (filter?.visibility !== 'HIDDEN') return [];
  return (filter.rule_filter.fields[0]?.[0]?.values ?? [])
    .map(Number)
    .filter((id) => id !== NOBODY);
}
