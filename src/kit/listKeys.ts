import type { KeyboardEvent } from 'react';

export const horizontal = ['ArrowLeft', 'ArrowRight'] as const;
const vertical = ['ArrowUp', 'ArrowDown'] as const;

const CHOSEN = ':checked, [aria-selected="true"], [aria-current]';
const SEARCH = 'input[type="search"]';
const TAKES_LETTERS = 'textarea, input:not([type="checkbox"], [type="radio"])';

/** Letters that follow each other this quickly are one word. */
const LETTER_PAUSE = 700;
let typed = { word: '', time: 0 };

/**
 * The keys of every list, menu and tab strip: arrows lead from one control to the next and around at
 * the ends, Home and End to the first and last, letters to the one that begins with them. Enter
 * chooses, like the space bar.
 *
 * A search field among them gets the letters; Enter takes the first match, which is marked. Without a
 * search the arrows begin at the chosen control.
 */
export function listKeys(
  event: KeyboardEvent<HTMLElement>,
  controls: string,
  arrows: readonly [back: string, forward: string] = vertical,
): void {
  if (event.ctrlKey || event.metaKey || event.altKey) return;
  const elements = enabled(event.currentTarget, controls);
  const target = event.target as HTMLInputElement;
  const isSearch = target.matches(SEARCH) && target.value !== '';
  const current = isSearch ? elements[0] : elements.find((element) => element === target);
  if (event.key === 'Enter' && current?.matches('input')) {
    // The button that gets the focus back would take the same key for a press.
    event.preventDefault();
    current.click();
    return;
  }
  const next = nextControl(event, elements, current, arrows);
  if (!next) return;
  // A search field takes the letter that led to it.
  if (!next.matches(SEARCH)) event.preventDefault();
  next.focus();
}

/** For a list that opens: begins at the chosen control, or at the first. */
export function focusChosen(list: HTMLElement, controls: string): void {
  const elements = enabled(list, controls);
  (chosenOf(elements) ?? elements[0])?.focus();
}

function enabled(list: HTMLElement, controls: string): HTMLElement[] {
  const elements = [...list.querySelectorAll<HTMLElement>(controls)];
  return elements.filter((element) => !element.matches(':disabled'));
}

function chosenOf(elements: HTMLElement[]): HTMLElement | undefined {
  return elements.find((element) => element.matches(CHOSEN));
}

function nextControl(
  { key, target, currentTarget, timeStamp }: KeyboardEvent<HTMLElement>,
  elements: HTMLElement[],
  current: HTMLElement | undefined,
  [back, forward]: readonly [string, string],
): HTMLElement | undefined {
  const place = current ? elements.indexOf(current) : -1;
  const isLetter = key.length === 1 && key !== ' ';
  if (!isLetter) typed.word = '';
  if (key === back || key === forward) {
    const step = key === forward ? 1 : -1;
    if (place >= 0) return elements.at((place + step) % elements.length);
    return chosenOf(elements) ?? elements.at(step === 1 ? 0 : -1);
  }
  if ((target as Element).matches(TAKES_LETTERS)) return undefined;
  if (key === 'Home') return elements[0];
  if (key === 'End') return elements.at(-1);
  if (!isLetter) return undefined;
  const search = currentTarget.querySelector<HTMLElement>(SEARCH);
  return search ?? elements[findByLetter(elements.map(nameOf), place, key, timeStamp) ?? -1];
}

/** The place of the next name that begins with the letters typed in a row. */
export function findByLetter(
  names: readonly string[],
  place: number,
  key: string,
  time: number,
): number | undefined {
  const letter = key.toLowerCase();
  typed = { word: time - typed.time > LETTER_PAUSE ? letter : typed.word + letter, time };
  // The same letter again leads on among those that begin with it.
  const isRepeated = typed.word === letter.repeat(typed.word.length);
  const wanted = isRepeated ? letter : typed.word;
  const start = isRepeated ? place + 1 : Math.max(place, 0);
  const isMatch = (name: string) => name.trim().toLowerCase().startsWith(wanted);
  const after = names.findIndex((name, at) => at >= start && isMatch(name));
  const found = after < 0 ? names.findIndex(isMatch) : after;
  return found < 0 ? undefined : found;
}

function nameOf(element: HTMLElement): string {
  const { labels } = element as HTMLInputElement;
  return (labels?.[0] ?? element).textContent;
}
