import { figure } from './figures';

/**
 * Every text that a person reads, by key. A feature keeps its own in `<feature>.texts.ts`:
 *
 *   export const siteTexts = { 'SITES.EMPTY': 'No sites yet' };
 *   type SiteTexts = typeof siteTexts;
 *   declare module '@/platform/texts' {
 *     interface Texts extends SiteTexts {}
 *   }
 *   export const translate = withTexts(siteTexts);
 *
 * Texts travel with the files that show them: these take `translate` from there, and a file that only
 * names a key imports the texts file. The words in `kit/kit.texts.ts` are always there.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Texts {}

export type TextKey = keyof Texts & string;
export type TextParameters = Record<string, unknown>;

/** A text with `{{name}}` placeholders, or a function where the wording depends on the values. */
export type Text = string | ((parameters: TextParameters) => string);

/** Keys may be written in one piece ('LOGIN.TITLE') or as nested records. */
export interface Dictionary {
  [key: string]: Text | Dictionary;
}

const texts = new Map<string, Text>();

export function loadTranslations(dictionary: Dictionary, path = ''): void {
  for (const [name, text] of Object.entries(dictionary)) {
    if (typeof text === 'object') loadTranslations(text, `${path}${name}.`);
    else texts.set(path + name, text);
  }
}

/** What is counted reads "1,022"; a port, a year or a version stays as it is. */
const QUANTITIES = new Set(
  'count limit total all most used ended added offline inspected unlocked'.split(' '),
);
const written = (name: string, value: unknown): string =>
  typeof value === 'number' && QUANTITIES.has(name) ? figure(value) : String(value ?? '');

/** The text of a key; the key itself when it has none. Values are inserted as they are, but for quantities. */
export function translate(key: TextKey, parameters: TextParameters = {}): string {
  const text = texts.get(key);
  if (typeof text === 'function') return text(parameters);
  return String(text ?? key).replace(/\{\{\s*(\w+)\s*\}\}/g, (_, name: string) =>
    written(name, parameters[name]),
  );
}

/** Makes the texts known, and gives the common `translate`, so that nobody has the one without the other. */
export function withTexts(dictionary: Dictionary): typeof translate {
  loadTranslations(dictionary);
  return translate;
}

/** For keys that are put together at run time, such as the code of a server error. */
export function hasText(key: string): key is TextKey {
  return texts.has(key);
}
