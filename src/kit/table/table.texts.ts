/*
 * Holds the English texts of the table and makes their keys known to the shared texts. Most
 * entries are plain strings, some with a name in double braces to be filled in; those that depend
 * on numbers are functions, which choose the wording through `counted`. `translate` is what
 * `withTexts` makes of them.
 */
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

type TableTexts = typeof tableTexts;
/**
 * The interface is merged into the module's own `Texts`. As its type is taken from `tableTexts`, a
 * key added there is known here without a second entry.
 */
declare module '@/platform/texts' {
  interface Texts extends TableTexts {}
}

/**
 * Takes whole phrases, since the verb can change with the noun: "filter leaves" but "filters
 * leave". Only the number 1 takes the singular; 0 and the string "1" take the plural.
 */
const counted = (count: unknown, one: string, several: string) =>
  `${figure(count)} ${count === 1 ? one : several}`;

/**
 * In 'TABLE.ROWS' the noun follows `all`, not `shown`: 1 shown of 10 still says "rows", and where
 * both are equal only one figure is given. 'TABLE.SELECTED' leaves out the part about hidden rows
 * if there are none. The 255 in the text on long names is mere wording, so it has to be kept in
 * step with the limit that is applied.
 */
export const tableTexts = {
  ALL: 'All',
  DOWNLOAD_CSV: 'Download CSV',
  FILTERED_BY: 'Filtered by',
  LEFT: 'Left',
  RIGHT: 'Right',
  UNPIN: 'Unpin',
  'MONITORING_DASHBOARDS.WIDGETS.FILTERS_WITH_NO_RESULTS': ({
    appliedFilters,
  }: Record<string, unknown>) =>
    counted(appliedFilters, 'filter leaves no row', 'filters leave no row'),
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.COLUMN_NAME': 'Column name',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.COLUMN_NAME_EMPTY':
    'Give the column a name',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.COLUMN_NAME_TOO_LONG':
    'Use at most 255 characters',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.EDIT_COLUMN': 'Edit column',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.PIN': 'Pin',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.PIN_AT_LEFT': 'Pin at the left',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.PIN_AT_RIGHT':
    'Pin at the right',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.PIN_COLUMN': 'Pin',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.REMOVE_COLUMN': 'Remove column',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.RENAME_COLUMN': 'Rename column',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU.UNPINNED': 'Not pinned',
  'TABLE.CLEAR_FILTERS': 'Clear all filters',
  'TABLE.COLUMNS_NOT_SAVED': 'The columns were not saved',
  'TABLE.COLUMNS_NOT_SAVED_HINT': 'They are as they were before your change.',
  'TABLE.COLUMN_MENU': 'Edit the column {{title}}',
  'TABLE.COLUMN_WIDTH': 'Width of {{title}}',
  'TABLE.EDIT': 'Edit',
  'TABLE.EMPTY': 'Nothing here yet',
  'TABLE.FAILED': 'This table could not be loaded',
  'TABLE.FILTER': 'Filter by {{title}}',
  'TABLE.FILTERS_STAY': 'Titles and filters stay, so that each can be changed.',
  'TABLE.BROKEN_ROW': "This row can't be shown",
  'TABLE.LOADING': 'Loading the rows',
  'TABLE.NO_FILTER': 'Clear the filter {{title}}',
  'TABLE.NOT_FOUND': 'Nothing found for “{{text}}”',
  'TABLE.NOT_RENEWED': 'These rows could not be renewed',
  'TABLE.REMOVE_FILTER': 'No longer filter by {{title}}',
  'TABLE.ROWS': ({ shown, all }: Record<string, unknown>) =>
    shown === all
      ? counted(all, 'row', 'rows')
      : `${figure(shown)} of ${counted(all, 'row', 'rows')}`,
  'TABLE.SEARCH': 'Search',
  'TABLE.SELECTED': ({ count, hidden }: Record<string, unknown>) =>
    hidden
      ? `${figure(count)} selected, ${figure(hidden)} out of sight`
      : `${figure(count)} selected`,
  'TABLE.SELECT_ALL': 'Select all rows',
  'TABLE.SELECT_ROW': 'Select {{name}}',
  'TABLE.TRY_AGAIN': 'Try again',
};

export const translate = withTexts(tableTexts);
