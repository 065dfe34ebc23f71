import { valueAt } from './valueAt';

/** Field path to the value or values that the field must hold; a leading "!" turns a rule round. */
export type Rules = Readonly<Record<string, unknown>>;

/**
 * The rule language over entities:
 *
 *   { '!is_blacklisted': true, protocol: ['IP', 'DUMMY'], 'type.id': 3, vendor: '^ubiq' }
 *
 * A path follows fields and getters, a list means any of its values, "^" matches a beginning.
 */
export function matchesRules(
  entity: object,
  rules: Rules | undefined,
  allMustHold = false,
  isLowerCased = false,
): boolean {
  let isMatch: boolean | undefined;
  for (const key in rules) {
    const isNegated = key.startsWith('!');
    const value = valueAt(entity, isNegated ? key.slice(1) : key);
    const field = isLowerCased && typeof value === 'string' ? value.toLowerCase() : value;
    const holds = holdsAny(field, rules[key]) !== isNegated;
    isMatch = isMatch === undefined ? holds : allMustHold ? isMatch && holds : isMatch || holds;
  }
  return isMatch ?? true;
}

function holdsAny(field: unknown, expected: unknown): boolean {
  return Array.isArray(expected)
    ? expected.some((one) => holdsOne(field, one))
    : holdsOne(field, expected);
}

const holdsOne = (field: unknown, expected: unknown): boolean =>
  field === expected ||
  (typeof expected === 'string' &&
    expected.startsWith('^') &&
    typeof field === 'string' &&
    field.startsWith(expected.slice(1)));
