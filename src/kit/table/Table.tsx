import { translate } from '@/platform/texts';
import { classNames } from '../htmlEnhancer';
import { LoadingBox } from '../LoadingBox';
import { MessageBanner } from '../messages/MessageBanner';
import { Placeholder } from '../Placeholder';
import { exportTable, readTable } from './exportTable';
import { TableBar } from './TableBar';
import type { TableProps } from './TableProps';
import { FailedTable, NothingLeft } from './tableFaces';
import { useColumns } from './useColumns';
import { type RowId, useRows } from './useRows';
import { useTableTools } from './useTableTools';
import { VirtualGrid } from './VirtualGrid';
import './Table.css';

const idOf = (row: object) => (row as { id: RowId }).id;
const none: never[] = [];

/** Rows and columns of anything, of which only those in view are drawn. */
export function Table<Row extends object>(props: TableProps<Row>) {
  const { rowId = idOf, selected, isDense = false, isServed = false } = props;
  const data = props.data ?? none;
  const columns = useColumns(props.columns, props.onColumnsChange);
  const table = useRows({
    columns: props.columns,
    data,
    rowId,
    selected: selected ?? none,
    onSelect: props.onSelect,
    initialSortBy: props.initialSortBy ?? none,
    initialFilters: props.initialFilters ?? none,
    isServed,
    onSortByChange: props.onSortByChange,
    onFiltersChange: props.onFiltersChange,
  });
  const { rows } = table.getRowModel();
  const filters = table.state.columnFilters;
  function exportCSV() {
    const shown = rows.map(({ original }) => original);
    exportTable(readTable(columns.columns, shown), props.exportFileName, props.getExportFileBlob);
  }
  useTableTools(filters, {
    exportCSV: data.length > 0 ? exportCSV : undefined,
    setFilter: (id, value) => table.getColumn(id)?.setFilterValue(value),
    setAllFilters: table.setColumnFilters,
  });

  if (!props.data && props.hasFailed) return <FailedTable onTryAgain={props.onTryAgain} />;
  // The service may have rows again for other filters.
  if (props.data?.length === 0 && !(isServed && filters.length > 0))
    return props.empty ?? <Placeholder iconName="generic" title={translate('TABLE.EMPTY')} />;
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
        {props.data && rows.length === 0 && <NothingLeft filterCount={filters.length} />}
      </VirtualGrid>
    </div>
  );
}
