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

/**
 * For a search within the page, in any case. The capital of a Turkish "i" keeps its dot, and "I" belongs to
 * one without: nobody has to know how a name is written.
 */
export const asCompared = (text: string): string =>
  asSearched(text)
    .toLowerCase()
    .replace(/i\u0307|ı/g, 'i');

/** Whether a search within the page finds this text. */
export const isFoundIn = (text: string | null | undefined, search: string): boolean =>
  asCompared(text ?? '').includes(asCompared(search));
