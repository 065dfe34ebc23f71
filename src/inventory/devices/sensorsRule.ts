/*
 * Translates the sensor column's filter between what the panel holds and the conditions of a
 * search, in both directions, and puts a rule into words. Everything rests on one list of kinds,
 * each with its id, text and condition on a counter, so the directions cannot drift apart in which
 * kinds they know. Having no sensors is a separate condition on the total and takes precedence
 * over the kinds.
 */
import type { Selection } from '@/kit/multiSelect/panelState';
import type { Condition } from '@/requests/search/condition';
import { translate } from '../columns.texts';
import { configured, wordOf } from '../rules/chosenRule';
import { noneOf, says, some } from '../rules/countRule';
import type { ColumnRule } from '../searchColumn';

const NO_SENSORS = 'NO_SENSORS';
/**
 * The tile for devices with sensors writes this same key into its filter value, so both have to
 * change together.
 */
const GROUP = 'SENSORS';
const without = noneOf('counters.sensor_total');

/** The kinds of sensors, as the counters of a device name them. */
export const availableSensors: Readonly<Record<string, string>> = {
  sensor_overlay: translate(
    'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.FILTER.SELECTION.PRE_CONFIGURED_SNMP_SENSORS',
  ),
  sensor_snmp: translate('INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.FILTER.SELECTION.SNMP_SENSORS'),
  sensor_tcp: translate('INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.FILTER.SELECTION.TCP_SENSORS'),
  sensor_custom_driver: translate(
    'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.FILTER.SELECTION.AUTOMATION_AND_SCRIPTS',
  ),
};

/**
 * Its order decides the order of conditions and texts, whatever the order of ticking.
 */
const kinds = Object.entries(availableSensors).map(([id, text]) => ({
  id,
  text,
  condition: some(`counters.${id}`),
}));

const label = translate('COLUMN_DEFINITIONS.DEVICE.SENSORS.LABEL');
const noneText = translate('INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.FILTER.NO_SENSORS');

/** No sensors at all, or some of one of the chosen kinds. */
export const sensorsRule: ColumnRule = {
  label,
  ruleFields: [without.field, ...kinds.map(({ condition }) => condition.field)],
  toRule(value) {
    const selection = (value ?? {}) as Selection;
    // Ticks that are still in the selection are ignored in this mode.
    if (wordOf(selection) === NO_SENSORS) return [[without]];
    // Goes by the values, which are ids, and not by the names, which are translated labels.
    const ids = Object.values(selection[GROUP] ?? {});
    const chosen = kinds.filter(({ id }) => ids.includes(id));
    // Ticking two kinds gives one inner list with two conditions, of which either suffices; no
    // ticks give an empty rule, which narrows nothing.
    return chosen.length > 0 ? [chosen.map(({ condition }) => condition)] : [];
  },
  fromRule(rule) {
    const total = rule.get(without.field);
    // A condition on the total that says something else cannot be shown by this filter, so the
    // result is undefined even if kinds are present.
    if (total) return says(total, without) ? configured(NO_SENSORS) : undefined;
    const chosen = kinds.filter(({ condition }) => says(rule.get(condition.field), condition));
    if (chosen.length === 0) return undefined;
    return {
      ...configured('ALL'),
      [GROUP]: Object.fromEntries(chosen.map((one) => [one.text, one.id])),
    };
  },
  summary(rule) {
    if (hasNone(rule)) return { label, values: [noneText] };
    const values = chosenIn(rule).map(({ text }) => text);
    return values.length > 0 ? { label, values } : undefined;
  },
  rows(rule) {
    if (hasNone(rule)) {
      return [{ label, values: [{ filterIds: [without.field], text: noneText }] }];
    }
    const values = chosenIn(rule).map(({ condition, text }) => ({
      filterIds: [condition.field],
      text,
    }));
    return values.length > 0 ? [{ label, values }] : [];
  },
};

/**
 * Defined after the rule that uses it, which works because the methods run only once the module
 * has loaded.
 */
const hasNone = (rule: readonly Condition[]) =>
  rule.some((condition) => condition.field === without.field && says(condition, without));

const chosenIn = (rule: readonly Condition[]) =>
  kinds.filter(({ condition }) => rule.some(({ field }) => field === condition.field));
