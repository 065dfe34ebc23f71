/*
 * Holds the words of the pagination, adds their keys to the shared Texts interface, and makes the
 * translate function that PageRow calls.
 */
import { withTexts } from '@/platform/texts';

type PaginationTexts = typeof paginationTexts;
declare module '@/platform/texts' {
  interface Texts extends PaginationTexts {}
}

export const paginationTexts = {
  'PAGES.NEXT': 'Next page',
  'PAGES.NEXT_SHORT': 'Next',
  'PAGES.PAGE': 'Page {{page}}',
  'PAGES.PREV_SHORT': 'Prev',
  'PAGES.PREVIOUS': 'Previous page',
  'PAGES.TITLE': 'Pages',
};

export const translate = withTexts(paginationTexts);
