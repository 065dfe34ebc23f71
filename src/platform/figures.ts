/** A number as screens write it: "1,022". */
export const figure = (value: unknown): string => Number(value).toLocaleString('en');

/** As clocks and dates write it: "07". */
export const twoDigits = (value: number): string => String(value).padStart(2, '0');
