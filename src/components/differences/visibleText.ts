/** All that a terminal, or the order of letters, would act on. */
const UNSEEN = /[\p{Cc}\p{Cf}\u2028\u2029]/gu;

/** What has no shape gets one: nothing in a text acts on the page, and nothing hides in it. */
export const visibleText = (text: string): string =>
  text.replace(UNSEEN, (character) => {
    if (character === '\t') return '→   ';
    const code = (character.codePointAt(0) ?? 0).toString(16);
    return code.length > 2 ? `\\u${code.padStart(4, '0')}` : `\\x${code.padStart(2, '0')}`;
  });
