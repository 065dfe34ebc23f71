import type { Condition } from '@/requests/search/condition';
import type { ColumnRule } from '../searchColumn';

interface WordRule {
  label: string;
  /** The only thing that can be chosen. */
  word: string;
  text: string;
  condition: Condition;
}

/** For filters that are on or off: "with important devices offline". */
export function wordRule({ label, word, text, condition }: WordRule): ColumnRule {
  const { field } = condition;
  const isSaid = (rule: readonly Condition[]) =>
    rule.some((one) => one.field === field && one.values?.[0] !== undefined);
  return {
    label,
    filter: { choices: [{ value: word, label: text }] },
    ruleFields: [field],
    toRule: (value) => (value === word ? [[condition]] : []),
    fromRule(rule) {
      const first = rule.get(field)?.values?.[0];
      // Of a count only that there are some can be chosen, not how many.
      const isMeant = condition.operation ? String(first) === '0' : first !== undefined;
      return isMeant ? word : undefined;
    },
    summary: (rule) => (isSaid(rule) ? { label, values: [text] } : undefined),
    rows: (rule) => (isSaid(rule) ? [{ label, values: [{ filterIds: [field], text }] }] : []),
  };
}
