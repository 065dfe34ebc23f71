/*
 * Translates the filter of the security issues column into search conditions and back, and words
 * such conditions for people. toRule and fromRule are counterparts: a selection turned into a rule
 * has to be recognised again when the rule is read. summary and rows go by the fields that a rule
 * names, while fromRule looks at the value too.
 */
import type { Selection } from '@/kit/multiSelect/panelState';
import { translate } from '../columns.texts';
import { configured, wordOf } from '../rules/chosenRule';
import { some } from '../rules/countRule';
import type { ColumnRule } from '../searchColumn';

const TOTAL = 'counters.security_issues.total';
/**
 * The filter offers this same word as its mode; toRule compares with it, so both have to use this
 * constant.
 */
export const WITH_ISSUES = 'WITH_ISSUES';
export const ISSUE_KINDS = 'securityIssues';

/** What scans find, by the name that the filter has for it. */
export const SECURITY_ISSUE_KINDS = [
  {
    id: 'tcpOpenPort',
    field: 'counters.security_issues.tcp_open_port',
    text: translate('INVENTORY_DASHBOARD.SITES.SECURITY_ISSUES_CELL.FILTER.TCP_OPEN_PORT_SCANNER'),
  },
  {
    id: 'upnpPortForwarding',
    field: 'counters.security_issues.upnp_port_forwarding',
    text: translate('INVENTORY_DASHBOARD.SITES.SECURITY_ISSUES_CELL.FILTER.UPNP_PORT_FORWARDING'),
  },
];

const label = translate('COLUMN_DEFINITIONS.AGENT.SECURITY_ISSUES.LABEL');
const anyText = translate('INVENTORY_DASHBOARD.SITES.SECURITY_ISSUES_CELL.FILTER.WITH_ISSUES');

/** Any finding, or findings of one of the chosen kinds. */
export const securityIssuesRule: ColumnRule = {
  label,
  ruleFields: [TOTAL, ...SECURITY_ISSUE_KINDS.map(({ field }) => field)],
  toRule(value) {
    const selection = (value ?? {}) as Selection;
    // Kinds stay ticked while all sites show.
    if (wordOf(selection) !== WITH_ISSUES) return [];
    // With only tcpOpenPort ticked the result is one group with one condition, on tcp_open_port.
    // With nothing ticked the group holds the condition on the total instead.
    const chosen = SECURITY_ISSUE_KINDS.filter(({ id }) => selection[ISSUE_KINDS]?.[id]);
    return [chosen.length > 0 ? chosen.map(({ field }) => some(field)) : [some(TOTAL)]];
  },
  fromRule(rule) {
    // String makes 0 and '0' equal. A field that the rule lacks becomes 'undefined' and so counts
    // as not asked for.
    const asksFor = (field: string) => String(rule.get(field)?.values?.[0]) === '0';
    const kinds = SECURITY_ISSUE_KINDS.filter(({ field }) => asksFor(field));
    if (kinds.length === 0 && !asksFor(TOTAL)) return undefined;
    const chosen = Object.fromEntries(kinds.map(({ id }) => [id, true]));
    // A rule on the total alone yields no ticked kinds, which toRule turns into the total again.
    return { ...configured(WITH_ISSUES), ...(kinds.length > 0 && { [ISSUE_KINDS]: chosen }) };
  },
  summary(rule) {
    // Named kinds take precedence here and the total goes unmentioned beside them, whereas rows
    // lists both.
    const kinds = SECURITY_ISSUE_KINDS.filter((kind) => isIn(rule, kind.field));
    if (kinds.length > 0) return { label, values: kinds.map(({ text }) => text) };
    return isIn(rule, TOTAL) ? { label, values: [anyText] } : undefined;
  },
  rows(rule) {
    const kinds = SECURITY_ISSUE_KINDS.filter((kind) => isIn(rule, kind.field));
    const values = kinds.map(({ field, text }) => ({ filterIds: [field], text }));
    return [
      ...(isIn(rule, TOTAL) ? [{ label, values: [{ filterIds: [TOTAL], text: anyText }] }] : []),
      ...(values.length > 0 ? [{ label, values }] : []),
    ];
  },
};

const isIn = (rule: readonly { field: string }[], field: string) =>
  rule.some((condition) => condition.field === field);
