/** What pasted texts bring along and nobody sees: soft hyphens, blanks without a width, marks of direction. */
const INVISIBLE = /[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060\u2066-\u2069\ufeff]/g;

export const withoutInvisible = (text: string): string => text.replace(INVISIBLE, '');

/** Other programs write several kinds. A line break is none: it keeps apart what is searched together. */
const BLANKS = /[^\S \n]/g;

/** Most texts have nothing of both, and a search reads those of thousands of devices with each key. */
const ODD = new RegExp(`${INVISIBLE.source}|${BLANKS.source}`);

/** In a search texts are alike that look alike. */
export const asSearched = (text: string): string =>
  ODD.test(text) ? withoutInvisible(text).replace(BLANKS, ' ') : text;

/** Whether a search finds this text, in any case. */
export const isFoundIn = (text: string | null | undefined, search: string): boolean =>
  asSearched(text ?? '')
    .toLowerCase()
    .includes(asSearched(search).toLowerCase());
