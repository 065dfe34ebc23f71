/*
 * Joins the hooks that work out columns, rows and selection, and hands their results to the bar
 * and the grid. The declared columns go through switchOff first, then on to useColumns for what is
 * shown and to useRows for the rows; selection and export build on those. Bar, grid and the
 * message for an empty table read the same row model and filters, so they agree with each other.
 */
import { useMemo, useState } from 'react';
import { classNames } from '../htmlEnhancer';
import { MessageBanner } from '../messages/MessageBanner';
import { CellTextsContext } from './cellTexts';
import { switchOff } from './columnSwitches';
import { exportTable, readTable } from './exportTable';
import { TableBar } from './TableBar';
import type { TableProps } from './TableProps';
import { translate } from './table.texts';
import { TableFace } from './tableFaces';
import { useColumns } from './useColumns';
import { type RowId, useRows } from './useRows';
import { useSelection } from './useSelection';
import { useTableTools } from './useTableTools';
import { VirtualGrid } from './VirtualGrid';
import './Table.css';
import './StackedTable.css';

/**
 * Serves when no rowId is passed. The cast checks nothing, so rows without an id need a rowId of
 * their own.
 */
const idOf = (row: object) => (row as { id: RowId }).id;
/**
 * One empty array for all renders, so absent data or columnActions keep their identity and don't
 * look like a change.
 */
const none: never[] = [];

/** Rows and columns of anything, of which only those in view are drawn. */
export function Table<Row extends object>(props: TableProps<Row>) {
  const { rowId = idOf, selected, isDense = false, isServed = false, isBusy = false } = props;
  const data = props.data ?? none;
  const { disableSortBy, disableFilters, disableResizing, disableExport } = props;
  // The switches are listed one by one because props is a new object at each render and would
  // defeat the memo.
  const declared = useMemo(
    () =>
      switchOff(props.columns, { disableSortBy, disableFilters, disableResizing, disableExport }),
    [props.columns, disableSortBy, disableFilters, disableResizing, disableExport],
  );
  const columns = useColumns(declared, props.onColumnsChange, props.autoResetResize);
  // Gets the declared columns and not the arranged ones, so this step does not depend on how
  // useColumns has arranged them.
  const table = useRows({ ...props, columns: declared, data, rowId, isServed });
  const { rows } = table.getRowModel();
  // By now data is an empty array where none was passed, so isLoaded has to look at the prop to
  // tell no rows from none yet.
  const selection = useSelection({
    table,
    rowId,
    selected,
    onSelect: props.onSelect,
    onTick: props.onTick,
    canSelect: props.canSelect,
    isServed,
    isLoaded: props.data !== undefined,
  });
  const filters = table.state.columnFilters;
  // Takes the rows of the current row model and the columns as shown. Rows scrolled out of view
  // are in the file, those filtered away are not.
  function exportCSV() {
    const shown = rows.map(({ original }) => original);
    exportTable(readTable(columns.shown, shown), props.exportFileName, props.getExportFileBlob);
  }
  // Until there is data, exportCSV is undefined, so nothing can be exported too early.
  useTableTools(filters, {
    exportCSV: props.data && exportCSV,
    // An id that belongs to no column changes nothing.
    setFilter: (id, value) => table.getColumn(id)?.setFilterValue(value),
    setAllFilters: table.setColumnFilters,
  });
  // Made once for each mounted table and kept outside the cells, so a typed text outlasts a cell
  // that is unmounted while its row is out of view or filtered away.
  const [cellTexts] = useState(() => new Map<string, string>());

  return (
    <div
      className={classNames(
        'tvx-table',
        isDense && 'tvx-table--dense',
        isBusy && 'tvx-table--busy',
        props.animate && 'tvx-table--animated',
      )}
    >
      <TableBar
        {...props}
        table={table}
        columns={columns.columns}
        selection={selection}
        hasTicks={Boolean(selected)}
      />
      {columns.isRefused && (
        <MessageBanner
          variant="negative"
          titleText={translate('TABLE.COLUMNS_NOT_SAVED')}
          description={translate('TABLE.COLUMNS_NOT_SAVED_HINT')}
        />
      )}
      <CellTextsContext value={cellTexts}>
        <VirtualGrid
          ref={props.ref}
          name={props['aria-label']}
          columns={columns}
          table={table}
          selection={selection}
          data={data}
          question={props.question}
          rowId={rowId}
          isDense={isDense}
          rowTestId={props.rowTestId}
          isBusy={isBusy}
          hasTicks={Boolean(selected)}
          canSelect={props.canSelect}
          hasMultiSort={props.hasMultiSort ?? false}
          hasFilters={!props.areFiltersFolded && columns.shown.some(({ filter }) => filter)}
          isDragEnabled={props.isDragEnabled ?? false}
          columnActions={props.columnActions ?? none}
          openRow={props.openRow}
          isDimmed={props.isDimmed}
          onCellClick={props.onCellClick}
        >
          {rows.length === 0 && <TableFace {...props} filterCount={filters.length} />}
        </VirtualGrid>
      </CellTextsContext>
    </div>
  );
}
