import type { ListedChoices } from '@/kit/table/column';

/**
 * Offers all of them, also those that no row has now: whoever watches only what is offline keeps that
 * filter when everything is back.
 */
export const filterOf = (...words: string[]): ListedChoices => ({
  choices: words.map((word) => ({ value: word, label: word })),
});
