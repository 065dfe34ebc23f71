/** How a value is compared, by the number that a profile names it with. */
interface Comparison {
  name: string;
  /** How many values it is compared with. */
  operands: number;
  /** Others than numbers are refused. */
  takesNumbers?: boolean;
  /**
   * Put before the operands when a condition is told, as in "between 5 and 10".
   */
  words: string;
  /**
   * Values and operands arrive as text. The former value is undefined when there was none.
   */
  holds(value: string, operands: string[], former: string | undefined): boolean;
}

const compared = (
  name: string,
  words: string,
  holds: (value: number, operand: number) => boolean,
): Comparison => ({
  name,
  operands: 1,
  takesNumbers: true,
  words,
  // Turned into numbers first, because as text "9" would be greater than "10".
  holds: (value, [operand]) => holds(Number(value), Number(operand)),
});

/**
 * Stored profiles hold these keys as function_id, so renumbering would change what they mean.
 * EQUAL and DIFFERENT compare text, so "5" and "5.0" are not equal.
 */
export const CONDITIONS: Record<number, Comparison> = {
  1: { name: 'EQUAL', operands: 1, words: 'equal to', holds: (value, [one]) => value === one },
  2: compared('GREATER_THAN', 'greater than', (a, b) => a > b),
  3: compared('GREATER_THAN_OR_EQUAL', 'at least', (a, b) => a >= b),
  4: compared('LESS_THAN', 'less than', (a, b) => a < b),
  5: compared('LESS_THAN_OR_EQUAL', 'at most', (a, b) => a <= b),
  6: {
    name: 'RANGE',
    operands: 2,
    takesNumbers: true,
    words: 'between',
    // Both ends belong to the range: from 5 to 10 holds for 5 and for 10. If the low end is above
    // the high one, nothing fits.
    holds: (value, [low, high]) => Number(value) >= Number(low) && Number(value) <= Number(high),
  },
  7: {
    name: 'CONTAIN',
    operands: 1,
    words: 'contains',
    holds: (value, [part = '']) => value.includes(part),
  },
  8: {
    name: 'NOT_CONTAIN',
    operands: 1,
    words: 'does not contain',
    holds: (value, [part = '']) => !value.includes(part),
  },
  9: {
    name: 'DIFFERENT',
    operands: 1,
    words: 'different from',
    holds: (value, [one]) => value !== one,
  },
  10: {
    name: 'CHANGED',
    operands: 0,
    words: 'changed',
    // A first value has nothing to differ from, so it is no change.
    holds: (value, _operands, former) => former !== undefined && value !== former,
  },
  11: { name: 'IP_CONFLICT', operands: 0, words: 'IP conflict', holds: () => false },
};
