import { conditionsOf, type searchVariables } from '@/components/table/searchVariables';
import type { FilterRule } from '@/kit/table/useRows';
import { filtering, type Rule } from '@/requests/search/rule';
import type { ColumnRule, Names } from '../searchColumn';

type RuledColumn = ColumnRule & { id: string };

/** What a table is filtered by, in the form that can be saved. */
export const ruleOf = (filters: readonly FilterRule[], columns: readonly RuledColumn[]): Rule => ({
  fields: conditionsOf(filters, columns),
});

type Variables = ReturnType<typeof searchVariables>;

/** While a saved filter is chosen, its own rule is asked: columns may not show all of it. */
export const withSavedRule = (variables: Variables, saved?: Rule | null): Variables =>
  saved
    ? {
        ...variables,
        filters: filtering(
          saved.fields,
          [saved.text_match, variables.filters?.text_match].filter(Boolean).join(' '),
        ),
      }
    : variables;

/** A saved rule as filters of the columns; it may say more than they can show. */
export function filtersOf(
  { fields }: Pick<Rule, 'fields'>,
  columns: readonly (Partial<Pick<ColumnRule, 'fromRule'>> & { id: string })[],
  names: Names,
): FilterRule[] {
  // Of two conditions on one field the later counts.
  const byField = new Map(fields.flat().map((condition) => [condition.field, condition]));
  return columns.flatMap(({ id, fromRule }) => {
    const value = fromRule?.(byField, names);
    return value === undefined ? [] : [{ id, value }];
  });
}
