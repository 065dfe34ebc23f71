import type { ReactNode, Ref } from 'react';
import type { Column } from './column';
import type { ColumnSwitches } from './columnSwitches';
import type { ColumnAction } from './DropdownEditColumn';
import type { ExportFileBuilder } from './exportTable';
import type { SortRule } from './sortedRowModel';
import type { StoreColumns } from './useColumns';
import type { FilterRule, RowId } from './useRows';
import type { Ticked } from './useSelection';
import type { TableHandle } from './useTableHandle';

export interface TableProps<Row extends object> extends ColumnSwitches {
  ref?: Ref<TableHandle> | undefined;
  /** Names the table to who can't see it. */
  'aria-label': string;
  /** Always the same list, unless columns change: made outside of the component, or in `useMemo`. */
  columns: readonly Column<Row>[];
  /**
   * Absent until the first answer is there. A row that changed is another object: answers see to that
   * by themselves, and `useLive` makes such rows of live objects.
   */
  data: readonly Row[] | undefined;
  /** Tells rows apart; their `id`, unless given: several rows of one device need more than that. */
  rowId?: ((row: Row) => RowId) | undefined;
  /** Low rows, one line each. */
  isDense?: boolean | undefined;
  /** Rows glide to their new places. */
  animate?: boolean | undefined;
  /** The `data-testid` of each row. */
  rowTestId?: string | undefined;
  /** The filters stand behind a button of the caller; what is filtered by still shows. */
  areFiltersFolded?: boolean | undefined;

  /** Stands below the titles when there are no rows at all. */
  empty?: ReactNode;
  /** Stands there when the filters leave no row, in place of the advice to change them. */
  notFound?: ReactNode;
  /** The latest question had no answer. Rows that are there stay, and the line above them tells it. */
  hasFailed?: boolean | undefined;
  onTryAgain?: (() => void) | undefined;

  /** The name of a downloaded file, without its ending. */
  exportFileName?: string | undefined;
  /** Makes the downloaded file in place of the usual one. */
  getExportFileBlob?: ExportFileBuilder<Row> | undefined;

  initialSortBy?: readonly SortRule[] | undefined;
  /** Given, the order is the caller's to keep: `onSortByChange` only asks for another one. */
  sortBy?: readonly SortRule[] | undefined;
  onSortByChange?: ((sortBy: SortRule[]) => void) | undefined;
  /** Shift and a click sort by one more column. */
  hasMultiSort?: boolean | undefined;
  initialFilters?: readonly FilterRule[] | undefined;
  /** Given, they are the caller's to keep, like `sortBy`. */
  filters?: readonly FilterRule[] | undefined;
  onFiltersChange?: ((filters: FilterRule[]) => void) | undefined;
  /** The service sorts and filters: the rows are shown as they come. */
  isServed?: boolean | undefined;
  /** How many rows the service has in all, where `data` is one page of them. */
  count?: number | undefined;
  /** The rows belong to the question before; those of the next one are on their way. */
  isBusy?: boolean | undefined;
  /** What the rows answer: those of another question begin at the top. */
  question?: string | undefined;

  /**
   * The selected rows, also those out of sight. Given, every row has a box. Rows that have gone leave it
   * by themselves, unless the service may still have them on another page.
   */
  selected?: readonly Row[] | undefined;
  onSelect?: ((rows: Row[]) => void) | undefined;
  /** Somebody ticks a row, or all of them; hears nothing of ticks that go. */
  onTick?: ((ticked: Ticked) => void) | undefined;
  /** Rows for which nothing can be done have no box. */
  canSelect?: ((row: Row) => boolean) | undefined;
  /** What can be done with the selected rows: buttons. */
  actions?: ReactNode;
  /** Stand above the table: a search field, a button behind the filters. */
  tools?: ReactNode;

  /** What people may do to columns in their menu. */
  columnActions?: readonly ColumnAction[] | undefined;
  /** Columns can be dragged to another place. */
  isDragEnabled?: boolean | undefined;
  /** Gets the columns as a person has arranged them. */
  onColumnsChange?: StoreColumns<Row> | undefined;
  /** Chosen widths end with the columns that they were chosen for, unless this is `false`. */
  autoResetResize?: boolean | undefined;

  /** The row that a panel beside the table shows. */
  openRow?: RowId | undefined;
  /** Grey: it or its site is offline. */
  isDimmed?: ((row: Row) => boolean) | undefined;
  onCellClick?: ((row: Row, column: Column<Row>) => void) | undefined;
}
