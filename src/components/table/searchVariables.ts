import type { FilterRule } from '@/kit/table/useRows';
import type { Condition } from '@/requests/search/condition';
import { filtering } from '@/requests/search/rule';
import type { ServedColumn } from './ServedTable';
import { type ListView, PAGE_SIZE } from './useServedList';

type AskingColumn = Pick<ServedColumn<never>, 'id' | 'toRule' | 'sortFields'>;

/**
 * A view in the form of the service's searches. Columns say what they ask by `toRule` and `sortFields`;
 * the `id` of all others is the field that they show, such as `status.value`.
 */
export function searchVariables(
  { text, filters, sortBy, page }: ListView,
  columns: readonly AskingColumn[] = [],
) {
  const columnOf = (id: string) => columns.find((column) => column.id === id);
  const sorting = sortBy.flatMap(({ id, desc }) =>
    (columnOf(id)?.sortFields ?? [id]).map((field) => ({
      field: field.replace(/^-/, ''),
      direction: desc === field.startsWith('-') ? 'ASCENDING' : 'DESCENDING',
    })),
  );
  return {
    from: page * PAGE_SIZE,
    size: PAGE_SIZE,
    filters: filtering(conditionsOf(filters, columns), text),
    ...(sorting.length > 0 && { sorting }),
  };
}

/** What is filtered by, in groups that must all hold. */
export const conditionsOf = (
  filters: readonly FilterRule[],
  columns: readonly AskingColumn[],
): Condition[][] =>
  filters.flatMap(({ id, value }) => {
    const toRule = columns.find((column) => column.id === id)?.toRule;
    return toRule ? toRule(value) : [[{ field: id, values: [value].flat() as string[] }]];
  });
