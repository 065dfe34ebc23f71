import type { ListedChoices } from '@/kit/table/column';
import { translate } from './table.texts';

/**
 * Offers all of them, also those that no row has now: whoever watches only what is offline keeps that
 * filter when everything is back.
 */
export const filterOf = (...words: string[]): ListedChoices => ({
  choices: words.map((word) => ({ value: word, label: word })),
});

export const stateFilter = filterOf(
  translate('MONITORING_TABLE.ONLINE'),
  translate('MONITORING_TABLE.OFFLINE'),
);
