type ComponentTexts = typeof componentTexts;
declare module '@/platform/texts' {
  interface Texts extends ComponentTexts {}
}

export const componentTexts = {
  BREADCRUMBS: 'Path',
  'FORBIDDEN.TITLE': 'You may not see this',
  'FORBIDDEN.HINT': 'The owner of the account decides who does. Ask them for access.',
  'NO_RESULT_PLACEHOLDER.FIRST_LINE': 'Nothing matches',
  'NO_RESULT_PLACEHOLDER.SECOND_LINE': 'Check the spelling, or search for fewer letters.',
  NO_FETCHED_DATA: 'No values in this period',
  PROBLEMS_PERFORMING_THE_REQUEST: 'This could not be loaded',
  SEARCH_DOTS: 'Search...',
  SHOW_LESS: 'Show less',
  SHOW_MORE: 'Show more',
  TRY_AGAIN: 'Try again',
  'WIDGET_CARDS.SEARCH_PLACEHOLDER': 'Search widgets',
  'MONITORING_DASHBOARDS.WIDGETS.WIDGET_CARDS.FETCHING_WIDGETS': 'Looking for widgets',
};
