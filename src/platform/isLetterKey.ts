/**
 * Whether a shortcut's letter was pressed. Keyboards of other scripts have it where the Latin one stands on
 * most others. What Alt writes is no shortcut, such as "[" on some keyboards.
 */
export const isLetterKey = ({ key, code, altKey }: KeyboardEvent, letter: string): boolean =>
  /^[a-z]$/i.test(key)
    ? key.toLowerCase() === letter
    : !altKey && code === `Key${letter.toUpperCase()}`;
