/**
 * A number as screens write it: "1,022". The browser's own formatter is for fractions alone: it keeps a
 * phone waiting at its first use, which would be right after the sign-in.
 */
export function figure(value: unknown): string {
  const number = Number(value);
  if (!Number.isSafeInteger(number)) return number.toLocaleString('en');
  return String(number).replace(/\B(?=(\d{3})+$)/g, ',');
}

/** Keyboards of other scripts have digits of their own: "٢" and "２" are a 2. */
export const latinDigits = (text: string): string =>
  text.replace(/[\u0660-\u0669\u06f0-\u06f9\uff10-\uff19]/g, (digit) =>
    String(digit.charCodeAt(0) % 16),
  );

/**
 * What people type as a number. A comma is a decimal point in much of the world, but "1,000" is a thousand,
 * as screens write it.
 */
export function typedNumber(text: string): number {
  const typed = latinDigits(text.trim());
  // "0,125", ",125", "1000,125" and "1.250,125"
  const isFraction = /^-?(0?|\d{4,}(?=,\d+$)|\d{1,3}(\.\d{3})+),/.test(typed);
  const number = typed.replace(isFraction ? /\./g : /,(?=\d{3}(\D|$))/g, '');
  return Number(number.replace(',', '.'));
}

/** As clocks and dates write it: "07". */
export const twoDigits = (value: number): string => String(value).padStart(2, '0');
