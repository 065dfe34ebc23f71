/*
 * Draws the part of the rows that is near the view, inside a box as high as all of them. Scroll
 * position and height of the area become row numbers, `rowsToDraw` turns these into a list of
 * positions, and each position becomes a `TableRow` moved down to its place. The row with the
 * focus is added if it isn't among them. Each row has its own boundary, so an error while drawing
 * one leaves the others standing.
 */
import type { RefObject } from 'react';
import { Boundary } from '../Boundary';
import { type GridPlace, onlyCellPart, rowPart } from './gridParts';
import { MOST_AT_ONCE, rowsToDraw } from './inView';
import type { PlacedColumn, TableLayout } from './placeColumns';
import { TableRow } from './TableRow';
import { translate } from './table.texts';
import { usePrinting } from './usePrinting';
import type { RowId, RowTable } from './useRows';
import type { RowSelection } from './useSelection';
import { useSight } from './useSight';

interface TableRowsProps<Row extends object> {
  area: RefObject<HTMLElement | null>;
  table: RowTable<Row>;
  selection: RowSelection<Row>;
  /**
   * Compared with `openRow`; the selection goes by the `id` of the table's row instead.
   */
  rowId: (row: Row) => RowId;
  rowHeight: number;
  rowTestId: string | undefined;
  /** Rows of titles and filters before the first one. */
  titleRows: number;
  layout: TableLayout<Row>;
  columns: readonly PlacedColumn<Row>[];
  /** The cell with the focus. */
  place: GridPlace | undefined;
  hasTicks: boolean;
  canSelect: ((row: Row) => boolean) | undefined;
  openRow: RowId | undefined;
  isDimmed: ((row: Row) => boolean) | undefined;
}

/** As high as all rows, with those near the view in it. */
export function TableRows<Row extends object>(props: TableRowsProps<Row>) {
  const { area, table, rowId, rowHeight, titleRows, layout, place } = props;
  const { rows } = table.getRowModel();
  // Whole rows, so the number stays the same while the view moves within one: at a height of 40, a
  // `scrollTop` of 130 gives 3.
  const first = useSight(area, ({ scrollTop }) => Math.floor(scrollTop / rowHeight));
  const inView = useSight(area, ({ clientHeight }) => Math.ceil(clientHeight / rowHeight));
  // Paper can't scroll, so printing takes all rows, but just up to `MOST_AT_ONCE`; a longer list
  // keeps to those near the view.
  const isWhole = usePrinting(area) && rows.length <= MOST_AT_ONCE;
  const drawn = isWhole
    ? rowsToDraw(0, rows.length, rows.length)
    : rowsToDraw(first, inView, rows.length);
  // Grid rows count from 1 and include the titles: with two title rows, grid row 3 is position 0.
  // A focus in the titles gives a negative number, as does none.
  const active = place ? place.row - titleRows - 1 : -1;
  // Scrolled out of sight, the focused row would otherwise be removed and the focus lost. Its
  // position at the end of the list doesn't matter, since `top` places it.
  if (active >= 0 && !drawn.includes(active)) drawn.push(active);

  return (
    <div
      data-testid="table-rows-container"
      className="tvx-table-rows"
      style={{
        width: layout.width,
        height: rows.length * rowHeight,
        ...{ '--pinned': `${layout.leftWidth}px` },
      }}
    >
      {drawn.map((at) => {
        // The focus may point past the end after rows have gone; such a position draws nothing.
        const row = rows[at];
        return (
          row && (
            <Boundary
              key={row.id}
              fallback={<BrokenRow index={at + titleRows + 1} top={at * rowHeight} />}
            >
              <TableRow
                row={row.original}
                testId={props.rowTestId}
                index={at + titleRows + 1}
                top={at * rowHeight}
                layout={layout}
                columns={props.columns}
                activeColumn={at === active ? place?.column : undefined}
                hasTicks={props.hasTicks}
                canSelect={props.canSelect?.(row.original) ?? true}
                isSelected={props.selection.ids.has(row.id)}
                isOpen={rowId(row.original) === props.openRow}
                isDimmed={props.isDimmed?.(row.original) ?? false}
              />
            </Boundary>
          )
        );
      })}
    </div>
  );
}

/** One odd record takes its own row alone. */
const BrokenRow = ({ index, top }: { index: number; top: number }) => (
  <div
    {...rowPart(index)}
    className="tvx-table-row tvx-table-row--dimmed"
    style={{ transform: `translateY(${top}px)` }}
  >
    <div {...onlyCellPart} className="tvx-table-cell">
      {translate('TABLE.BROKEN_ROW')}
    </div>
  </div>
);
