/*
 * Holds the rules that link column filters to search conditions, built mostly from shared makers
 * for typed text, single words and chosen values. siteColumns attaches each rule to its column,
 * and siteColumnFilters shares the words for "none" with them. Rules for chosen values also
 * rebuild a selection from a saved rule, looking up what an id or name stands for in the names
 * passed in. The rule for owners combines two others, as its field depends on the kind of company.
 */
import { translate } from '../columns.texts';
import { softwareIntegrationsNames } from '../integrations/softwareIntegrations';
import { CONFIGURATION, CONTENT, chosenRule, configured } from '../rules/chosenRule';
import { noneOf, some } from '../rules/countRule';
import { profilesRule } from '../rules/profilesRule';
import { typedRule } from '../rules/typedRule';
import { wordRule } from '../rules/wordRule';
import type { ColumnRule } from '../searchColumn';

export const siteNameRule = chosenRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.DISPLAY_NAME.LABEL'),
  field: 'id',
  // Ids 7 and 12 become { 7: '7', 12: '12' } under CONTENT: keys tell what is ticked, values are
  // the ids as text.
  selectionOf: (ids) => ({ [CONTENT]: Object.fromEntries(ids.map((id) => [id, String(id)])) }),
  nameOf: (id, names) => names.site(id),
  keepsNameless: true,
});

export const siteStatusRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.STATUS.LABEL'),
  fields: ['status.value'],
  isStatus: true,
});

export const importantOfflineRule = wordRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.IMPORTANT_DEVICES_OFFLINE.LABEL'),
  word: 'WITH_IMPORTANT_OFFLINE',
  text: translate(
    'COLUMN_DEFINITIONS.AGENT.IMPORTANT_DEVICES_OFFLINE.WITH_IMPORTANT_DEVICES_OFFLINE',
  ),
  condition: some('counters.important_devices_offline'),
});

/**
 * Concerns networks scanned in part, not the counts that the column shows. Its word happens to
 * equal the one for security issues, but the two are separate and belong to different columns.
 */
export const networksRule = wordRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.NETWORK_INTERFACES.LABEL'),
  word: 'WITH_ISSUES',
  text: translate('COLUMN_DEFINITIONS.AGENT.NETWORK_INTERFACES.WITH_ISSUES'),
  condition: { field: 'network_interfaces.partially_scanned', values: ['true'] },
});

/**
 * Serves both as the mode in the filter and as the rule's word for none; the two have to stay
 * equal for the choice to be recognised.
 */
export const NO_INTEGRATIONS = 'NO_INTEGRATIONS';

/** The filter groups integrations by their kind. */
export const integrationsRule = chosenRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.SOFTWARE_INTEGRATIONS.LABEL'),
  field: 'software_integrations',
  none: {
    word: NO_INTEGRATIONS,
    text: translate('COLUMN_DEFINITIONS.AGENT.SOFTWARE_INTEGRATIONS.NO_INTEGRATIONS'),
    condition: noneOf('counters.software_integrations'),
  },
  // Leaves out the mode and gathers the names from all groups: { a: { x: true }, b: { y: true, z:
  // true } } becomes x, y, z. The grouping itself does not reach the search.
  valuesOf: ({ [CONFIGURATION]: _, ...kinds }) => Object.values(kinds).flatMap(Object.keys),
  // The reverse of valuesOf: sorts a flat list of names back into groups.
  selectionOf(integrations, names) {
    const selection = configured('ALL');
    for (const integration of integrations) {
      const kind = names.integrationKind(integration);
      // Copies the group before adding, so earlier ticks of the same kind are kept. An integration
      // whose kind is unknown is left out, since no group could show it.
      if (kind) selection[kind] = { ...selection[kind], [integration]: true };
    }
    return selection;
  },
  nameOf: (integration) => softwareIntegrationsNames[integration] ?? String(integration),
});

export const siteAlertsRule = profilesRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.ALERT_PROFILES.LABEL'),
  noneText: translate('COLUMN_DEFINITIONS.AGENT.ALERT_PROFILES.NO_ALERTS'),
});

export const NO_KEEPER = 'NOT_SET';

/**
 * No keeper is asked for as a null name, whereas integrationsRule asks for a count of none.
 */
export const keeperRule = chosenRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.KEEPER_NAME.LABEL'),
  field: 'keeper.name',
  none: {
    word: NO_KEEPER,
    text: translate('COLUMN_DEFINITIONS.AGENT.KEEPER_NAME.NOT_SET'),
    condition: { field: 'keeper.name', operation: 'IS_NULL' },
  },
  // Names that isKeeper turns down get no tick. It is passed on as a bare function, so it must
  // work without its object.
  selectionOf: (keepers, names) => ({
    ...configured('ALL'),
    [CONTENT]: Object.fromEntries(
      keepers.filter(names.isKeeper).map((name) => [name, String(name)]),
    ),
  }),
  nameOf: String,
});

export const organizationRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.ORGANIZATION_NAME.LABEL'),
  fields: ['organization.name'],
});

/**
 * siteColumns hands this rule's ruleFields on as sortFields, so changing the fields affects
 * sorting as well as filtering.
 */
export const customerRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.CUSTOMER_ID_EMAIL.LABEL'),
  fields: ['installation_info.customer_id', 'installation_info.email'],
});

export const contractRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.INSTALLATION_INFO_CONTRACT_ID.LABEL'),
  fields: ['installation_info.contract_id'],
});

export const siteAddressRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.AGENT.IP_MAC.LABEL'),
  fields: ['ip_address', 'hw_address'],
});

/** Companies that are organised by areas have teams, others the accounts that sites belong to. */
export function ownerRule(isCorporate: boolean): ColumnRule {
  const label = isCorporate
    ? translate('COLUMN_DEFINITIONS.AGENT.TEAM_LICENCE_OWNER.CORPORATE_LABEL')
    : translate('COLUMN_DEFINITIONS.AGENT.TEAM_LICENCE_OWNER.LABEL');
  // Both rules are built for every company, because a saved rule may name either field. Only
  // toRule commits to one, by isCorporate.
  const team = typedRule({ label, fields: ['team.name'] });
  const owner = typedRule({ label, fields: ['licence.owner.name'] });
  return {
    label,
    filter: 'text',
    ruleFields: [...team.ruleFields, ...owner.ruleFields],
    toRule: (isCorporate ? team : owner).toRule,
    // Takes whichever field the rule names, teams first, so a filter on the other field can still
    // be read.
    fromRule: (rule, names) => team.fromRule(rule, names) ?? owner.fromRule(rule, names),
    // Here owners come first: a rule that names both fields is summed up by its owners, while rows
    // lists both.
    summary: (rule, names) => owner.summary(rule, names) ?? team.summary(rule, names),
    rows: (rule, names) => [...owner.rows(rule, names), ...team.rows(rule, names)],
  };
}
