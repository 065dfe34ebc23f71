/*
 * Defines, column by column, how a choice in a filter becomes a rule for the service and how a
 * rule is read back into a choice. Builders make most of the rules; that of importance is written
 * out because its choices and the service's values differ. Labels are translated once, while the
 * module loads. The constants depend on each other in order, so `labelOfIntegration` has to stand
 * before `setupRule`.
 */
import { translate } from '../columns.texts';
import { CONFIGURATION, CONTENT, chosenRule } from '../rules/chosenRule';
import { profilesRule } from '../rules/profilesRule';
import { typedRule } from '../rules/typedRule';
import { withStatus } from '../rules/withStatus';
import type { ColumnRule } from '../searchColumn';

export const deviceNameRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.DEVICE.NAME.LABEL'),
  fields: ['name'],
});

/** The sites of the devices, by name or by their status. */
export const deviceSiteRule = withStatus(
  chosenRule({
    label: translate('COLUMN_DEFINITIONS.DEVICE.AGENT_NAME.LABEL'),
    field: 'agent_id',
    // Ids 4 and 7 become { 4: "4", 7: "7" } under `CONTENT`: the filter holds them as texts.
    selectionOf: (ids) => ({ [CONTENT]: Object.fromEntries(ids.map((id) => [id, String(id)])) }),
    nameOf: (id, names) => names.site(id),
    keepsNameless: true,
  }),
  {
    label: translate(
      'COLUMN_DEFINITIONS.DEVICE.AGENT_NAME.CUSTOM_FILTER.CONFIGURATOR_FIELD.ROW_LABELS.STATUS',
    ),
    field: 'agent_status',
    group: CONFIGURATION,
    member: CONFIGURATION,
    content: CONTENT,
    isPlain: true,
  },
);

export const deviceStatusRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.DEVICE.STATUS.FORMATTER_LABEL'),
  fields: ['status'],
  isStatus: true,
});

/** The filter groups types as the catalogue does. */
export const deviceTypeRule = chosenRule({
  label: translate('COLUMN_DEFINITIONS.DEVICE.DEVICE_TYPE.LABEL'),
  field: 'type.id',
  // Undoes the grouping: { a: { 5: 5 }, b: { 9: 9 } } gives [5, 9].
  valuesOf: (groups) => Object.values(groups).flatMap((types) => Object.values(types) as number[]),
  // Puts ids back under their groups: 5 and 6, both of group "a", give { a: { 5: 5, 6: 6 } }. An
  // id whose group isn't known is left out, so the selection can be smaller than the rule.
  selectionOf(ids, names) {
    const selection: Record<string, Record<string, number>> = {};
    for (const id of ids) {
      const group = names.typeGroup(id);
      if (group) selection[group] = { ...selection[group], [id]: Number(id) };
    }
    return selection;
  },
  nameOf: (id, names) => names.deviceType(id),
});

export const serialRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.DEVICE.SERIAL.LABEL'),
  fields: ['details.serial'],
});

/**
 * `deviceColumns` sorts by these fields too, so they shape the order of the table and not just its
 * filter.
 */
export const makeRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.DEVICE.MAKE_MODEL.LABEL'),
  fields: ['vendor', 'model'],
});

export const deviceAddressRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.DEVICE.IP_MAC.LABEL'),
  fields: ['ip_addresses', 'hw_address'],
});

export const locationRule = typedRule({
  label: translate('COLUMN_DEFINITIONS.DEVICE.LOCATION_ZONE.LABEL'),
  fields: ['details.room', 'details.zone'],
});

/**
 * The keys serve as the values of the filter's choices; "NO_TAGS" exists only on this side and is
 * exchanged for "FLOATING" in rules.
 */
const importance = {
  VITAL: translate('IMPORTANT'),
  NO_TAGS: translate('NO_TAGS'),
};
const importanceLabel = translate('COLUMN_DEFINITIONS.DEVICE.IMPORTANCE.LABEL');
const importanceText = (value: unknown) =>
  value === 'VITAL' ? importance.VITAL : importance.NO_TAGS;

/** The service calls what has no tag "FLOATING". */
export const importanceRule: ColumnRule = {
  label: importanceLabel,
  filter: { choices: Object.entries(importance).map(([value, label]) => ({ value, label })) },
  ruleFields: ['importance'],
  // "NO_TAGS" gives [[{ field: "importance", values: ["FLOATING"] }]], "VITAL" stays as it is, and
  // no choice gives an empty rule.
  toRule: (value) =>
    value ? [[{ field: 'importance', values: [value === 'VITAL' ? 'VITAL' : 'FLOATING'] }]] : [],
  fromRule(rule) {
    // The filter can show one choice at a time, so a rule with no value or with several can't be
    // read back and gives undefined. A single "FLOATING" returns as "NO_TAGS", the reverse of
    // `toRule`.
    const [value, ...others] = rule.get('importance')?.values ?? [];
    if (value === undefined || others.length > 0) return undefined;
    return value === 'FLOATING' ? 'NO_TAGS' : value;
  },
  // Takes the conditions as a list, whereas `fromRule` looks them up by field. Only the first
  // value is told.
  summary(rule) {
    const value = rule.find(({ field }) => field === 'importance')?.values?.[0];
    return value === undefined
      ? undefined
      : { label: importanceLabel, values: [importanceText(value)] };
  },
  rows(rule) {
    const value = rule.find(({ field }) => field === 'importance')?.values?.[0];
    if (value === undefined) return [];
    // `value` stays as the service spells it, "FLOATING" for instance, and only `text` is meant
    // for people.
    const chosen = { filterIds: ['importance'], value, text: importanceText(value) };
    return [{ label: importanceLabel, values: [chosen] }];
  },
};

/** What the service can do with a device, in the order in which people see it. */
export const AVAILABLE_INTEGRATIONS = [
  { id: 'SNMP_MANAGEMENT', label: translate('SETUP_INTEGRATIONS.SNMP_MANAGEMENT') },
  { id: 'OS_MONITORING', label: translate('SETUP_INTEGRATIONS.OS_MONITORING') },
  {
    id: 'CONFIGURATION_MANAGEMENT',
    label: translate('SETUP_INTEGRATIONS.CONFIGURATION_MANAGEMENT'),
  },
  { id: 'ONVIF_CAMERA', label: translate('SETUP_INTEGRATIONS.ONVIF_CAMERA') },
  { id: 'DEVICE_MANAGEMENT', label: translate('SETUP_INTEGRATIONS.DEVICE_MANAGEMENT') },
] as const;

/**
 * Gives undefined for an id that isn't in the list above, which `selectionOf` below relies on to
 * skip it.
 */
const labelOfIntegration = (wanted: string | number) =>
  AVAILABLE_INTEGRATIONS.find(({ id }) => id === wanted)?.label;

/**
 * Also the id of the group in `setupIntegrationsFilter`; the two have to stay equal.
 */
const SERVICES = 'services';

export const setupRule = withStatus(
  chosenRule({
    label: translate('COLUMN_DEFINITIONS.DEVICE.SETUP_INTEGRATIONS.LABEL'),
    field: 'setup_integrations.type',
    // With nothing chosen the group may be absent; the default turns that into an empty list of
    // values.
    valuesOf: ({ [SERVICES]: services = {} }) => Object.values(services) as string[],
    // Keyed by label, as the filter names its options: "OS_MONITORING" is stored as the value
    // under its translated label.
    selectionOf: (ids) => ({
      [SERVICES]: Object.fromEntries(
        ids.flatMap((id) => {
          const label = labelOfIntegration(id);
          // An id without a label has no option in the filter, so it is dropped from the
          // selection.
          return label ? [[label, id]] : [];
        }),
      ),
    }),
    nameOf: labelOfIntegration,
  }),
  {
    label: translate(
      'COLUMN_DEFINITIONS.DEVICE.SETUP_INTEGRATIONS.CUSTOM_FILTER.CONFIGURATOR_FIELD.ROW_LABELS.STATUS',
    ),
    field: 'setup_integrations.status',
    group: 'statusGroup',
    member: 'status',
    content: SERVICES,
  },
);

export const deviceAlertsRule = profilesRule({
  label: translate('COLUMN_DEFINITIONS.DEVICE.ALERT_PROFILES.LABEL'),
  noneText: translate('COLUMN_DEFINITIONS.DEVICE.ALERT_PROFILES.NO_ALERTS'),
});
