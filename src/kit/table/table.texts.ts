type TableTexts = typeof tableTexts;
declare module '@/platform/texts' {
  interface Texts extends TableTexts {}
}

const counted = (count: unknown, one: string, several: string) =>
  count === 1 ? `1 ${one}` : `${count} ${several}`;

export const tableTexts = {
  ALL: 'All',
  'MONITORING_DASHBOARDS.WIDGETS.FILTERS_WITH_NO_RESULTS': ({
    appliedFilters,
  }: Record<string, unknown>) =>
    counted(appliedFilters, 'filter leaves no row', 'filters leave no row'),
  'TABLE.EMPTY': 'Nothing here yet',
  'TABLE.FAILED': 'This table could not be loaded',
  'TABLE.FILTER': 'Filter by {{title}}',
  'TABLE.FILTERS_STAY': 'Titles and filters stay, so that each can be changed.',
  'TABLE.LOADING': 'Loading the rows',
  'TABLE.NO_FILTER': 'Clear the filter {{title}}',
  'TABLE.TRY_AGAIN': 'Try again',
};
