import type { Selection } from '@/kit/multiSelect/panelState';
import type { Condition } from '@/requests/search/condition';
import type { ColumnRule, Names } from '../searchColumn';

type Value = string | number;

interface ChosenRule {
  label: string;
  /** Holds one of what was chosen. */
  field: string;
  /** What else can be chosen: that there is nothing. */
  none?: { word: string; text: string; condition: Condition };
  /** What was chosen, out of the groups of the filter. */
  valuesOf?(selection: Selection): Value[];
  /** The groups again; what has no name any more is left out. */
  selectionOf(values: readonly Value[], names: Names): Selection;
  nameOf(value: Value, names: Names): string | undefined;
  /** What has no name any more keeps its place in the editor, so that people can take it away. */
  keepsNameless?: boolean;
}

/** The group of a filter that holds its one word: everything, or nothing at all. */
export const CONFIGURATION = 'CONFIGURATION';
export const configured = (word: string): Selection => ({
  [CONFIGURATION]: { [CONFIGURATION]: word },
});
export const wordOf = (selection: Selection): string | undefined =>
  selection[CONFIGURATION]?.[CONFIGURATION] as string | undefined;

/** The things that were chosen by name. */
export const CONTENT = 'CONTENT';
const contentOf = (selection: Selection) => Object.values(selection[CONTENT] ?? {}) as Value[];

/** For filters in which several things can be chosen. */
export function chosenRule({
  label,
  field,
  none,
  valuesOf = contentOf,
  selectionOf,
  nameOf,
  keepsNameless = false,
}: ChosenRule): ColumnRule {
  const isNone = (condition: Condition) => {
    if (!none || condition.field !== none.condition.field) return false;
    if (none.condition.operation !== 'IS_NULL') return String(condition.values?.[0]) === '0';
    return condition.operation === 'IS_NULL' || !condition.values?.length;
  };
  const chosenIn = (rule: readonly Condition[]) =>
    rule.find((one) => one.field === field && !isNone(one))?.values ?? [];
  const namesOf = (values: readonly Value[], names: Names) =>
    values.flatMap((value) => nameOf(value, names) ?? []);

  return {
    label,
    ruleFields: none ? [none.condition.field, field] : [field],
    toRule(value) {
      const selection = (value ?? {}) as Selection;
      if (none && wordOf(selection) === none.word) return [[none.condition]];
      const values = valuesOf(selection);
      return values.length > 0 ? [[{ field, values }]] : [];
    },
    fromRule(rule, names) {
      const conditions = [...rule.values()];
      if (none && conditions.some(isNone)) return configured(none.word);
      const values = chosenIn(conditions);
      const selection = values.length > 0 ? selectionOf(values, names) : {};
      return Object.keys(selection).length > 0 ? selection : undefined;
    },
    summary(rule, names) {
      if (none && rule.some(isNone)) return { label, values: [none.text] };
      const values = chosenIn(rule);
      const texts = namesOf(values, names);
      const isSaid = (keepsNameless ? texts : values).length > 0;
      return isSaid ? { label, values: texts } : undefined;
    },
    rows(rule, names) {
      const chosen = chosenIn(rule).flatMap((value) => {
        const text = nameOf(value, names);
        return text === undefined && !keepsNameless ? [] : { filterIds: [field], value, text };
      });
      return [
        ...(none && rule.some(isNone)
          ? [{ label, values: [{ filterIds: [none.condition.field], text: none.text }] }]
          : []),
        ...(chosen.length > 0 ? [{ label, values: chosen }] : []),
      ];
    },
  };
}
