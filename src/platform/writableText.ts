/** Names from the network may hold what no document may: it could not be opened again. */
export const writableText = (text: string): string =>
  // biome-ignore lint/suspicious/noControlCharactersInRegex: that is what it removes
  text.replace(/[\0-\x08\x0b\x0c\x0e-\x1f\x7f\ufffe\uffff\p{Surrogate}]/gu, '');
