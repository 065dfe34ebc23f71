import type { Selection } from '@/kit/multiSelect/panelState';
import type { ColumnRule } from '../searchColumn';
import { capitalize, onlyValue } from './typedRule';

interface StatusPart {
  /** Stands before the status in the editor. */
  label: string;
  field: string;
  /** Where the filter keeps the status, and where it keeps what was chosen by name. */
  group: string;
  member: string;
  content: string;
  /** Summaries tell it as the service writes it. */
  isPlain?: boolean;
}

const ALL = 'ALL';

/** For filters in which one status is chosen beside several things: sites that are online. */
export function withStatus(
  chosen: ColumnRule,
  { label, field, group, member, content, isPlain = false }: StatusPart,
): ColumnRule {
  return {
    label: chosen.label,
    ruleFields: [...chosen.ruleFields, field],
    toRule(value) {
      const status = (value as Selection | undefined)?.[group]?.[member];
      const isChosen = typeof status === 'string' && status !== ALL;
      return [
        ...chosen.toRule(value),
        ...(isChosen ? [[{ field, values: [status.toUpperCase()] }]] : []),
      ];
    },
    fromRule(rule, names) {
      const selection = chosen.fromRule(rule, names) as Selection | undefined;
      const status = onlyValue(rule.get(field));
      if (!selection && status === undefined) return undefined;
      return { [content]: {}, ...selection, [group]: { [member]: status ?? ALL } };
    },
    summary(rule, names) {
      const summary = chosen.summary(rule, names);
      const value = rule.find((one) => one.field === field)?.values?.[0];
      if (value === undefined) return summary;
      const status = String(isPlain ? value : capitalize(value));
      return { label: chosen.label, values: [], ...summary, status };
    },
    rows(rule, names) {
      const value = rule.find((one) => one.field === field)?.values?.[0];
      const status = { filterIds: [field], value, text: String(capitalize(value ?? '')) };
      return [
        ...chosen.rows(rule, names),
        ...(value === undefined ? [] : [{ label, values: [status] }]),
      ];
    },
  };
}
