/** A tab, and all that a terminal would act on. */
const UNSEEN = /[\p{Cc}\p{Cf}\u2028\u2029]/gu;

/** What has no shape gets one: nothing in a configuration acts on the page, and nothing hides in it. */
export const visibleText = (text: string): string =>
  text.replace(UNSEEN, (character) => {
    const code = character.codePointAt(0) ?? 0;
    if (character === '\t') return '→   ';
    if (code < 0x20) return String.fromCodePoint(0x2400 + code);
    return code === 0x7f ? '␡' : `⟨U+${code.toString(16).toUpperCase()}⟩`;
  });
