/*
 * Finds the message for a text that breaks its rules, or undefined when there is nothing to say.
 * Length is checked first and has a message of its own; range, pattern and callback share the
 * other one.
 */
import { translate } from '../../forms.texts';

/** What a text must be like, as far as it is filled in. */
export interface FieldRules {
  fieldType?: string | undefined;
  fieldMinLength?: number | undefined;
  fieldMaxLength?: number | undefined;
  fieldMinValue?: number | undefined;
  fieldMaxValue?: number | undefined;
  /** The whole text matches it. An e-mail address needs none. */
  fieldRegex?: string | RegExp | undefined;
  checkValidityCallback?: ((value: string) => boolean) | undefined;
  fieldErrorMessage?: string | undefined;
  fieldLengthErrorMessage?: string | undefined;
}

/**
 * Holds no dot, so in an address dots can only stand singly between two such pieces.
 */
const name = String.raw`[^\s<>()[\]\\.,;:@"]+`;
const domain = String.raw`(\[\d{1,3}(\.\d{1,3}){3}]|([a-z\d-]+\.)+[a-z]{2,})`;
const MAIL_ADDRESS = new RegExp(String.raw`^(${name}(\.${name})*|".+")@${domain}$`, 'i');

export function fieldProblem(
  value: string,
  {
    fieldType,
    fieldMinLength = 0,
    fieldMaxLength = 255,
    fieldMinValue = Number.NEGATIVE_INFINITY,
    fieldMaxValue = Number.POSITIVE_INFINITY,
    fieldRegex = fieldType === 'email' ? MAIL_ADDRESS : undefined,
    checkValidityCallback = () => true,
    fieldErrorMessage = translate('FIELD.INVALID'),
    fieldLengthErrorMessage = fieldErrorMessage,
  }: FieldRules,
): string | undefined {
  // An empty text passes even with a minimum length; whether a field must be filled in is decided
  // by its caller.
  if (value === '') return undefined;
  if (value.length < fieldMinLength || value.length > fieldMaxLength)
    return fieldLengthErrorMessage;
  // The group keeps alternatives together: `a|b` becomes `^(?:a|b)$`, where `^a|b$` would also
  // accept `ax`.
  const pattern = typeof fieldRegex === 'string' ? new RegExp(`^(?:${fieldRegex})$`) : fieldRegex;
  // Text that is no number becomes NaN, which fails both comparisons even without limits.
  const isInside =
    fieldType !== 'number' || (Number(value) >= fieldMinValue && Number(value) <= fieldMaxValue);
  const isRight = isInside && (!pattern || pattern.test(value)) && checkValidityCallback(value);
  return isRight ? undefined : fieldErrorMessage;
}
