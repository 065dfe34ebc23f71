/** What pasted texts bring along and nobody sees: soft hyphens, blanks without a width, marks of direction. */
const INVISIBLE = /[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060\u2066-\u2069\ufeff]/g;

export const withoutInvisible = (text: string): string => text.replace(INVISIBLE, '');

/** Most texts have nothing else, and a search reads those of thousands of devices. */
const PLAIN = /^[ -~]*$/;

/** In a search texts are alike that look alike: other programs write several kinds of blanks. */
export const asSearched = (text: string): string =>
  PLAIN.test(text) ? text : withoutInvisible(text).replace(/\s/g, ' ');

/** Whether a search finds this text, in any case. */
export const isFoundIn = (text: string | null | undefined, search: string): boolean =>
  asSearched(text ?? '')
    .toLowerCase()
    .includes(asSearched(search).toLowerCase());
