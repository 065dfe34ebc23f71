/*
 * Puts titles and rows into one scrolling area and connects them with the view, the column tools
 * and the keyboard. `useGridView` comes first, because its layout feeds the tools, the head and
 * the rows. Changes and clicks bubble up to the area, where `findCell` turns the target into a
 * grid place and the place into a row. Places count the title rows, so the handlers and
 * `TableRows` must subtract the same `titleRows`.
 */
import {
  type ChangeEvent,
  type MouseEvent,
  type ReactNode,
  type Ref,
  useLayoutEffect,
} from 'react';
import { CONTROLS } from '../controls';
import { classNames } from '../htmlEnhancer';
import type { Column } from './column';
import type { ColumnAction } from './DropdownEditColumn';
import { findCell, gridPart } from './gridParts';
import { TableHead } from './TableHead';
import { TableRows } from './TableRows';
import type { useColumns } from './useColumns';
import { useColumnTools } from './useColumnTools';
import { useGridView } from './useGridView';
import type { RowId, RowTable } from './useRows';
import type { RowSelection } from './useSelection';
import { type TableHandle, useTableHandle } from './useTableHandle';

interface VirtualGridProps<Row extends object> {
  ref: Ref<TableHandle> | undefined;
  name: string;
  /**
   * Everything that `useColumns` returns; the head and the rows get the drawn columns under this
   * name instead.
   */
  columns: ReturnType<typeof useColumns<Row>>;
  table: RowTable<Row>;
  selection: RowSelection<Row>;
  data: readonly Row[];
  rowId: (row: Row) => RowId;
  isDense: boolean;
  rowTestId: string | undefined;
  question: string | undefined;
  isBusy: boolean;
  hasTicks: boolean;
  canSelect: ((row: Row) => boolean) | undefined;
  hasMultiSort: boolean;
  hasFilters: boolean;
  isDragEnabled: boolean;
  columnActions: readonly ColumnAction[];
  openRow: RowId | undefined;
  isDimmed: ((row: Row) => boolean) | undefined;
  onCellClick: ((row: Row, column: Column<Row>) => void) | undefined;
  /** Stands below the titles where there are no rows. */
  children: ReactNode;
}

/** Titles, filters and rows in one area that scrolls both ways and draws only what is near the view. */
export function VirtualGrid<Row extends object>(props: VirtualGridProps<Row>) {
  const { name, columns, table, isDense, hasTicks, onCellClick } = props;
  const { rows } = table.getRowModel();
  // Group titles aren't counted, in line with `TableHead`, where titles are row 1 and filters row
  // 2.
  const titleRows = props.hasFilters ? 2 : 1;
  const view = useGridView({ columns: columns.shown, hasTicks, rows, isDense, titleRows });
  const { layout, drawnColumns, keys, rowHeight } = view;
  const tools = useColumnTools<Row>({ ...props, layout });
  // Serves as the key of `TableRows`: another value builds all drawn rows anew.
  const drawing = useTableHandle({ ...view, ref: props.ref, columns, titleRows });

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever it is another one
  useLayoutEffect(() => {
    // A layout effect runs before the browser paints, so the new rows don't appear at the old
    // scroll position first.
    if (view.area.current) view.area.current.scrollTop = 0;
  }, [props.question]);

  // Heard here once, instead of in each of the cells.
  function onChange(event: ChangeEvent<HTMLElement>) {
    // Outside of a cell the place counts as 0, and the titles come out negative too, so `row` is
    // undefined. The box for all rows is therefore left to its own handler in `TableHead`.
    const row = rows[(findCell(event.target)?.place.row ?? 0) - titleRows - 1];
    // Other inputs inside a row also send changes; just those within `data-tick` select it.
    if (row && event.target.closest('[data-tick]')) props.selection.toggle(row);
  }
  function onClick({ target }: MouseEvent) {
    const place = findCell(target)?.place;
    // With filters, grid row 5 is `rows[2]`, the third one.
    const row = rows[(place?.row ?? 0) - titleRows - 1];
    const columnsInOrder = [layout.left, layout.center, layout.right].flat();
    const column = columnsInOrder.find(({ index }) => index === place?.column)?.column;
    // A press on a control inside the cell belongs to that control and doesn't count as one on the
    // cell.
    if (row && column && !(target as Element).closest(CONTROLS))
      onCellClick?.(row.original, column);
  }

  // `props` are spread first in the head and the rows, so that `layout` and the drawn `columns`
  // after them win.
  return (
    <>
      <span {...keys.before} />
      <div
        ref={view.area}
        {...gridPart(name, view.size)}
        {...keys.handlers}
        {...{ onChange, onClick }}
        aria-busy={props.isBusy}
        className={classNames(
          'tvx-table-area',
          layout.isStacked && 'tvx-table-area--stacked',
          onCellClick && 'tvx-table-area--pressable',
        )}
      >
        <TableHead {...props} layout={layout} columns={drawnColumns} tools={tools} />
        <TableRows
          key={drawing}
          {...props}
          area={view.area}
          rowHeight={rowHeight}
          titleRows={titleRows}
          layout={layout}
          columns={drawnColumns}
          place={keys.place}
        />
        {props.children}
      </div>
      <span {...keys.after} />
    </>
  );
}
