import type { ReactNode } from 'react';
import { translate } from '@/platform/texts';
import { Button } from '../Button';
import { classNames } from '../htmlEnhancer';
import { LoadingBox } from '../LoadingBox';
import { MessageBanner } from '../messages/MessageBanner';
import { Placeholder } from '../Placeholder';
import type { Column } from './column';
import type { ColumnAction } from './DropdownEditColumn';
import type { SortRule } from './sortedRowModel';
import { TableBar } from './TableBar';
import { type StoreColumns, useColumns } from './useColumns';
import { type FilterRule, type RowId, useRows } from './useRows';
import { VirtualGrid } from './VirtualGrid';
import './Table.css';

export interface TableProps<Row extends object> {
  /** Names the table to who can't see it. */
  'aria-label': string;
  /** Always the same list, unless columns change: made outside of the component, or in `useMemo`. */
  columns: readonly Column<Row>[];
  /** Absent until the first answer is there. A row that changed is another object. */
  data: readonly Row[] | undefined;
  /** Tells rows apart; their `id`, unless given. */
  rowId?: ((row: Row) => RowId) | undefined;
  /** Low rows, one line each. */
  isDense?: boolean | undefined;

  /** Stands in place of the table when it has no rows at all. */
  empty?: ReactNode;
  hasFailed?: boolean | undefined;
  onTryAgain?: (() => void) | undefined;

  initialSortBy?: readonly SortRule[] | undefined;
  onSortByChange?: ((sortBy: SortRule[]) => void) | undefined;
  /** Shift and a click sort by one more column. */
  hasMultiSort?: boolean | undefined;
  initialFilters?: readonly FilterRule[] | undefined;
  onFiltersChange?: ((filters: FilterRule[]) => void) | undefined;
  /** The service sorts and filters: the rows are shown as they come. */
  isServed?: boolean | undefined;

  /** The ids of the selected rows. Given, every row has a box. */
  selected?: readonly RowId[] | undefined;
  onSelect?: ((ids: RowId[]) => void) | undefined;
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

  /** The row that a panel beside the table shows. */
  openRow?: RowId | undefined;
  /** Grey: it or its site is offline. */
  isDimmed?: ((row: Row) => boolean) | undefined;
  onCellClick?: ((row: Row, column: Column<Row>) => void) | undefined;
}

const idOf = (row: object) => (row as { id: RowId }).id;
const none: never[] = [];

/** Rows and columns of anything, of which only those in view are drawn. */
export function Table<Row extends object>(props: TableProps<Row>) {
  const { data, empty, hasFailed, onTryAgain } = props;
  if (hasFailed && !data) {
    return (
      <Placeholder role="alert" iconName="alert" title={translate('TABLE.FAILED')}>
        {onTryAgain && <Button onClick={onTryAgain}>{translate('TABLE.TRY_AGAIN')}</Button>}
      </Placeholder>
    );
  }
  if (data?.length === 0)
    return empty ?? <Placeholder iconName="generic" title={translate('TABLE.EMPTY')} />;
  return <FilledTable {...props} />;
}

function FilledTable<Row extends object>(props: TableProps<Row>) {
  const { rowId = idOf, selected, onSelect, isDense = false } = props;
  const data = props.data ?? none;
  const columns = useColumns(props.columns, props.onColumnsChange);
  const table = useRows({
    columns: props.columns,
    data,
    rowId,
    selected: selected ?? none,
    onSelect,
    initialSortBy: props.initialSortBy ?? none,
    initialFilters: props.initialFilters ?? none,
    isServed: props.isServed ?? false,
    onSortByChange: props.onSortByChange,
    onFiltersChange: props.onFiltersChange,
  });
  const filters = table.state.columnFilters;
  const isFilteredToNothing = props.data && table.getRowModel().rows.length === 0;

  return (
    <div className={classNames('tvx-table', isDense && 'tvx-table--dense')}>
      <TableBar {...props} table={table} columns={columns.columns} />
      {columns.isRefused && (
        <MessageBanner
          variant="negative"
          titleText={translate('TABLE.COLUMNS_NOT_SAVED')}
          description={translate('TABLE.COLUMNS_NOT_SAVED_HINT')}
        />
      )}
      <VirtualGrid
        name={props['aria-label']}
        columns={columns}
        table={table}
        data={data}
        rowId={rowId}
        rowHeight={isDense ? 34 : 50}
        hasTicks={Boolean(selected)}
        hasMultiSort={props.hasMultiSort ?? false}
        hasFilters={columns.columns.some(({ filter }) => filter)}
        isDragEnabled={props.isDragEnabled ?? false}
        columnActions={props.columnActions ?? none}
        openRow={props.openRow}
        isDimmed={props.isDimmed}
        onCellClick={props.onCellClick}
      >
        {!props.data && (
          <LoadingBox loading className="tvx-table-face" bottomText={translate('TABLE.LOADING')} />
        )}
        {isFilteredToNothing && (
          <Placeholder
            iconName="search"
            className="tvx-table-face"
            title={translate('MONITORING_DASHBOARDS.WIDGETS.FILTERS_WITH_NO_RESULTS', {
              appliedFilters: filters.length,
            })}
            hint={translate('TABLE.FILTERS_STAY')}
          />
        )}
      </VirtualGrid>
    </div>
  );
}
