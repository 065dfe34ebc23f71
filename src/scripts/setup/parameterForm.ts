/*
 * Translates parameters between their stored values and the texts that people edit, and says what
 * is wrong with a text. toParameterForm builds the form by id, and toParameters puts the edited
 * values back into copies of the records. Ask valueProblem before converting back, since toValue
 * does not check a number.
 */
import { typedNumber } from '@/platform/figures';
import type {
  DriverParameter,
  NewDriverParameter,
  ParameterType,
  ParameterValue,
} from '@/requests/scripts/scriptRecords';
import { translate } from '../scripts.texts';

/**
 * Holds for one text, so in a list for each value by itself.
 */
export const LONGEST_VALUE = 100;
export const MOST_VALUES = 50;

/** What people edit: a text, or several. */
export type ParameterText = string | string[];

/**
 * 85 becomes '85' and null becomes an empty text. A list type without a list gives an empty list,
 * while a list under another type is joined into one text.
 */
export const toText = ({ value_type, value }: Pick<NewDriverParameter, 'value_type' | 'value'>) => {
  if (value_type === 'LIST') return Array.isArray(value) ? value : [];
  return Array.isArray(value) ? value.join(', ') : String(value ?? '');
};

/**
 * A list passes unchanged, whatever the type. For a number, '90,5' gives 90.5 and a blank text
 * gives null.
 */
export function toValue(type: ParameterType, text: ParameterText): ParameterValue {
  if (Array.isArray(text)) return text;
  if (type !== 'NUMBER') return text;
  return text.trim() === '' ? null : typedNumber(text);
}

export const toParameterForm = (
  parameters: readonly DriverParameter[],
): Record<number, ParameterText> =>
  Object.fromEntries(parameters.map((one) => [one.id, toText(one)]));

export const toParameters = (
  parameters: readonly DriverParameter[],
  form: Record<number, ParameterText>,
): DriverParameter[] =>
  parameters.map((one) => ({ ...one, value: toValue(one.value_type, form[one.id] ?? '') }));

/** What keeps a value from being sent, in words. */
export function valueProblem(
  { value_type }: Pick<NewDriverParameter, 'value_type'>,
  text: ParameterText = '',
  { isRequired = true } = {},
): string | undefined {
  // A list is empty when it has no values, a text when it has nothing but blanks.
  const isEmpty = Array.isArray(text) ? text.length === 0 : text.trim() === '';
  if (isEmpty) return isRequired ? translate('KIT.REQUIRED') : undefined;
  const isNumber = value_type !== 'NUMBER' || Number.isFinite(typedNumber(String(text)));
  return isNumber ? undefined : translate('KIT.NOT_A_NUMBER');
}
