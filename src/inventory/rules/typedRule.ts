import type { Condition } from '@/requests/search/condition';
import type { ColumnRule } from '../searchColumn';

interface TypedRule {
  label: string;
  /** All fields that the text is looked for in; the first one names the column in summaries. */
  fields: readonly string[];
  /** Holds "ONLINE" or "OFFLINE". */
  isStatus?: boolean;
}

/** For filters that hold one text, or one status. */
export function typedRule({ label, fields, isStatus = false }: TypedRule): ColumnRule {
  const shown = (value: string | number) => String(isStatus ? capitalize(value) : value);
  return {
    label,
    filter: isStatus ? { choices: STATUSES } : 'text',
    ruleFields: fields,
    toRule(value) {
      const text = typeof value === 'string' ? value.trim() : '';
      if (!text) return [];
      const values = [isStatus ? text.toUpperCase() : text];
      return [fields.map((field) => ({ field, values }))];
    },
    fromRule: (rule) => fields.map((field) => onlyValue(rule.get(field))).find(isPresent),
    summary(rule) {
      const value = rule.find(({ field }) => field === fields[0])?.values?.[0];
      return isPresent(value) ? { label, values: [shown(value)] } : undefined;
    },
    rows(rule) {
      const value = rule
        .filter(({ field }) => fields.includes(field))
        .map(onlyValue)
        .find(isPresent);
      if (!isPresent(value)) return [];
      return [{ label, values: [{ filterIds: [...fields], value, text: shown(value) }] }];
    },
  };
}

export const onlyValue = (condition?: Condition) =>
  condition?.values?.length === 1 ? condition.values[0] : undefined;

const isPresent = <Value>(value: Value | undefined): value is Value =>
  value !== undefined && value !== '';

/** "ONLINE" as people read it; figures stay as they are. */
export function capitalize(value: string | number): string | number {
  if (typeof value !== 'string' || !Number.isNaN(Number(value))) return value;
  return value.charAt(0).toUpperCase() + value.slice(1).toLowerCase();
}

const STATUSES = ['ONLINE', 'OFFLINE'].map((value) => ({
  value,
  label: String(capitalize(value)),
}));
