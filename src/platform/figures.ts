/**
 * A number as screens write it: "1,022". The browser's own formatter is for fractions alone: it keeps a
 * phone waiting at its first use, which would be right after the sign-in.
 */
export function figure(value: unknown): string {
  const number = Number(value);
  if (!Number.isSafeInteger(number)) return number.toLocaleString('en');
  return String(number).replace(/\B(?=(\d{3})+$)/g, ',');
}

/** As clocks and dates write it: "07". */
export const twoDigits = (value: number): string => String(value).padStart(2, '0');
