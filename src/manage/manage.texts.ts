/*
 * Holds the texts shown before a search, and loads the shared labels along with them.
 */
import './manage.labels.texts';
import { withTexts } from '@/platform/texts';

type ManageTexts = typeof manageTexts;
declare module '@/platform/texts' {
  interface Texts extends ManageTexts {}
}

export const manageTexts = {
  'MANAGE.SEARCH_FIRST': 'Find what you want to change',
  'MANAGE.SEARCH_FIRST_HINT': 'Enter three letters or more, or search by fields.',
};

export const translate = withTexts(manageTexts);
