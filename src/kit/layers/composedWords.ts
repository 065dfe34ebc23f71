/**
 * Whoever writes Japanese or Chinese leads through the spellings of a word with these keys and ends it with
 * Enter. Browsers mark them by this code; in Safari the last one comes when the word is no longer composed.
 * Keyboards of phones send the code for every letter, but without the name of a key.
 */
const COMPOSES = 229;
const WORD_KEYS = /^(Enter|Escape|Tab|Arrow)/;

/**
 * Keys that are meant for a word being composed go to the browser alone: otherwise they would choose, send or
 * close something. Who listens to the window before this one hears them all the same.
 */
export function keepKeysOfWords(page: Document): void {
  page.defaultView?.addEventListener('keydown', keepKey, true);
}

function keepKey(event: KeyboardEvent): void {
  if (event.keyCode !== COMPOSES || !WORD_KEYS.test(event.key)) return;
  event.stopImmediatePropagation();
  // The browser would empty a search field.
  if (event.key === 'Escape') event.preventDefault();
}
