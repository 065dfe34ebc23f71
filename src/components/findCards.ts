import { isFoundIn } from '@/platform/pastedText';

interface SearchedCard {
  title?: unknown;
  description?: unknown;
  tag?: unknown;
  tagDescription?: unknown;
  columnsDescription?: string | undefined;
}

/** The cards that speak of what is searched for, as it was typed; blanks alone search for nothing. */
export function findCards<Card extends SearchedCard>(cards: readonly Card[], text: string): Card[] {
  if (text.trim() === '') return [...cards];
  return cards.filter(({ title, description, tag, tagDescription, columnsDescription }) =>
    [title, description, tag, tagDescription, columnsDescription].some(
      (words) => typeof words === 'string' && isFoundIn(words, text),
    ),
  );
}
