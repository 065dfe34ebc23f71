/** A number as screens write it: "1,022". */
export const figure = (value: unknown): string => Number(value).toLocaleString('en');
