import { escapeHtml } from '@/platform/escapeHtml';
import { type TextKey, translate } from '@/platform/texts';

declare const made: unique symbol;

/**
 * A message with links, bold words and actions. Only the two functions below make one, and they escape
 * what they insert: a name from the network stays a name.
 */
export interface Markup {
  html: string;
  [made]: true;
}

/** markup`<b>${name}</b> refused the password` */
export function markup(texts: TemplateStringsArray, ...names: (string | number)[]): Markup {
  return { html: String.raw({ raw: texts }, ...names.map(escapeHtml)) } as Markup;
}

/** The text of a key that holds markup. */
export function translateMarkup(key: TextKey, names: Record<string, string | number>): Markup {
  const escaped = Object.entries(names).map(([name, value]) => [name, escapeHtml(value)]);
  return { html: translate(key, Object.fromEntries(escaped)) } as Markup;
}
