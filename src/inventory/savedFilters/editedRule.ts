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
 * What a column says now takes the places of what it said before. What is new joins the conditions that it
 * is an alternative to: in a group of its own it would leave fewer, not more. Without them it comes last.
 */
export function updateField(
  groups: RuleGroups,
  ruleFields: readonly string[],
  next: RuleGroups,
): Condition[][] {
  const wanted = next.flat();
  const placed = new Set<string>();
  const kept = eachCondition(groups, (condition) => {
    const { field } = condition;
    if (!ruleFields.includes(field)) return [condition];
    if (placed.has(field)) return [];
    placed.add(field);
    return wanted.filter((one) => one.field === field);
  });
  for (const group of next) {
    const added = group.filter(({ field }) => ruleFields.includes(field) && !placed.has(field));
    if (added.length === 0) continue;
    const names = new Set(group.map(({ field }) => field));
    const alternatives = kept.find((one) => one.some(({ field }) => names.has(field)));
    if (alternatives) alternatives.push(...added);
    else kept.push(added);
  }
  return kept;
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

/** Does to a rule, as a colleague has left it by now, what somebody has changed about it since it opened. */
export function joinRules(now: RuleGroups, opened: RuleGroups, edited: RuleGroups): Condition[][] {
  const onField = (groups: RuleGroups, field: string) =>
    JSON.stringify(groups.flat().filter((condition) => condition.field === field));
  const fields = [...opened, ...edited].flat().map(({ field }) => field);
  const changed = fields.filter((field) => onField(opened, field) !== onField(edited, field));
  return updateField(now, changed, edited);
}
