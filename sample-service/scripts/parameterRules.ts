import { isOneOf, isText, refuseNonsense } from '../core/changes';
import { Refusal } from '../core/refusal';
import type { ScriptParameter } from './scripts.records';
import type { NewParameter } from './templates';

/** How often a script may run, in seconds. */
export const PERIODS = [300, 600, 900, 1800, 3600, 7200, 21_600, 43_200, 86_400];

const LONGEST = 100;
const MOST_VALUES = 50;

/** A parameter without a value of the right kind would only fail once the script runs. */
export function checkParameter(parameter: NewParameter): NewParameter {
  refuseNonsense(parameter, {
    name: (name) => typeof name === 'string' && name.trim() !== '',
    label: isText,
    value_type: isOneOf('STRING', 'NUMBER', 'LIST'),
    value: (value) => isValue(parameter.value_type, value),
  });
  return parameter;
}

function isValue(type: NewParameter['value_type'], value: unknown): boolean {
  if (type === 'LIST') {
    return (
      Array.isArray(value) &&
      value.length <= MOST_VALUES &&
      value.every((one) => typeof one === 'string' && one.trim() !== '' && one.length <= LONGEST)
    );
  }
  if (value === null) return true;
  if (type === 'NUMBER') return typeof value === 'number';
  return typeof value === 'string' && value.length <= LONGEST;
}

/** A value for one device names the parameter that it stands in for; one for a single run is it. */
export type SentParameter = Partial<ScriptParameter> & { custom_driver_parameter_id?: number };

/** Values for one device, or one run: they name the script's own parameters. */
export function valuesFrom(
  own: Map<number, ScriptParameter>,
  told: SentParameter[] = [],
  nameBy: 'custom_driver_parameter_id' | 'id' = 'custom_driver_parameter_id',
): Map<number, ScriptParameter['value']> {
  return new Map(
    told.map((one) => {
      const parameter = own.get(Number(one[nameBy]));
      const { value = null } = one;
      if (!parameter)
        throw new Refusal(400, 'UNKNOWN_PARAMETER', 'The script has no such parameter');
      if (!isValue(parameter.value_type, value)) {
        throw new Refusal(
          400,
          'INVALID_VALUE',
          `${parameter.name} can't be ${JSON.stringify(value)}`,
        );
      }
      return [parameter.id, value];
    }),
  );
}
