import type { KeyboardEvent } from 'react';

export const vertical = ['ArrowUp', 'ArrowDown'] as const;
export const horizontal = ['ArrowLeft', 'ArrowRight'] as const;

const CHOSEN = ':checked, [aria-selected="true"], [aria-current]';
const TAKES_LETTERS = 'textarea, input:not([type="checkbox"], [type="radio"])';

/** Letters that follow each other this quickly are one word. */
const LETTER_PAUSE = 700;
let typed = { word: '', time: 0 };

/**
 * The keys of every list, menu and tab strip: arrows lead from one control to the next and around at
 * the ends, Home and End to the first and last, letters to the one that begins with them. From a
 * field or a button above, the arrows lead to the chosen control.
 */
export function listKeys(
  event: KeyboardEvent<HTMLElement>,
  controls: string,
  [back, forward]: readonly [string, string] = vertical,
): void {
  if (event.ctrlKey || event.metaKey || event.altKey) return;
  const elements = [...event.currentTarget.querySelectorAll<HTMLElement>(controls)].filter(
    (element) => !element.matches(':disabled'),
  );
  const target = event.target as HTMLInputElement;
  const place = elements.indexOf(target);
  const isLetter = event.key.length === 1 && event.key !== ' ';
  if (!isLetter) typed.word = '';
  const next = nextControl();
  if (!next) return;
  event.preventDefault();
  next.focus();

  function nextControl(): HTMLElement | undefined {
    if (event.key === back || event.key === forward) {
      const step = event.key === forward ? 1 : -1;
      if (place >= 0) return elements.at((place + step) % elements.length);
      // What a filter has found is read from its top.
      const chosen = target.value ? undefined : elements.find((one) => one.matches(CHOSEN));
      return chosen ?? elements.at(step === 1 ? 0 : -1);
    }
    if (target.matches(TAKES_LETTERS)) return undefined;
    if (event.key === 'Home') return elements[0];
    if (event.key === 'End') return elements.at(-1);
    return isLetter ? nextByLetter(elements, place, event) : undefined;
  }
}

function nextByLetter(
  elements: HTMLElement[],
  place: number,
  { key, timeStamp }: KeyboardEvent,
): HTMLElement | undefined {
  const letter = key.toLowerCase();
  const isNewWord = timeStamp - typed.time > LETTER_PAUSE;
  typed = { word: isNewWord ? letter : typed.word + letter, time: timeStamp };
  // The same letter again leads on among those that begin with it.
  const isRepeated = typed.word === letter.repeat(typed.word.length);
  const wanted = isRepeated ? letter : typed.word;
  const start = isRepeated ? place + 1 : Math.max(place, 0);
  return [...elements.slice(start), ...elements.slice(0, start)].find((element) =>
    nameOf(element).startsWith(wanted),
  );
}

function nameOf(element: HTMLElement): string {
  const { labels } = element as HTMLInputElement;
  return (labels?.[0] ?? element).textContent.trim().toLowerCase();
}
