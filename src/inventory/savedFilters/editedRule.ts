import type { Condition } from '@/requests/search/condition';
import type { ColumnRule, RuleRow } from '../searchColumn';

export type RuleGroups = readonly Condition[][];
export type RuledColumn = ColumnRule & { id: string };

/** Changes the conditions; a group that has none left goes. */
const eachCondition = (
  groups: RuleGroups,
  change: (condition: Condition) => Condition[],
): Condition[][] =>
  groups.map((group) => group.flatMap(change)).filter((group) => group.length > 0);

/** The columns that a rule speaks of, in its own order. */
export function columnsIn<Column extends Pick<RuledColumn, 'ruleFields'>>(
  groups: RuleGroups,
  columns: readonly Column[],
): Column[] {
  const found = groups
    .flat()
    .flatMap(({ field }) => columns.find(({ ruleFields }) => ruleFields.includes(field)) ?? []);
  return [...new Set(found)];
}

/**
 * What a column says now takes the places of what it said before; what is new comes last. Alternatives stay
 * together: a tick more in a group of its own would find fewer, not more.
 */
export function updateField(
  groups: RuleGroups,
  ruleFields: readonly string[],
  next: RuleGroups,
): Condition[][] {
  const isEdited = ({ field }: Condition) => ruleFields.includes(field);
  const left = eachCondition(next, (condition) => (isEdited(condition) ? [condition] : []));
  const placed = eachCondition(groups, (condition) => {
    if (!isEdited(condition)) return [condition];
    const place = left.findIndex((group) => group.some(({ field }) => field === condition.field));
    return place < 0 ? [] : left.splice(place, 1).flat();
  });
  return [...placed, ...left];
}

/** Takes away one of several values, or all that the value stands for. */
export const removeValue = (
  groups: RuleGroups,
  { filterIds, value }: RuleRow['values'][number],
): Condition[][] =>
  eachCondition(groups, (condition) => {
    if (!filterIds.includes(condition.field)) return [condition];
    const left = condition.values?.filter((one) => String(one) !== String(value)) ?? [];
    return value === undefined || left.length === 0 ? [] : [{ ...condition, values: left }];
  });

export const removeField = (groups: RuleGroups, ruleFields: readonly string[]): Condition[][] =>
  eachCondition(groups, (condition) => (ruleFields.includes(condition.field) ? [] : [condition]));
