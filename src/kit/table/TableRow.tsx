/*
 * Draws one row at its own height in the list, with a tick cell if the table has ticks and a
 * `TableCell` for each place. The boxes have no handler here: their changes bubble up to the grid.
 * Before the cells are drawn, `withGaps` replaces columns that have nothing to show for this row
 * with joined places.
 */
import { memo, type ReactNode } from 'react';
import { classNames } from '../htmlEnhancer';
import { textOf } from './column';
import { rowPart } from './gridParts';
import { joinNeighbours } from './joinNeighbours';
import type { PlacedColumn, TableLayout } from './placeColumns';
import { RowParts } from './RowParts';
import { TableCell } from './TableCell';
import { NoTickCell, TickCell } from './TickCell';
import { translate } from './table.texts';

interface TableRowProps<Row> {
  row: Row;
  testId: string | undefined;
  /** Counted from 1, with the titles. */
  index: number;
  top: number;
  layout: TableLayout<Row>;
  columns: readonly PlacedColumn<Row>[];
  /** The column of the cell with the focus. */
  activeColumn: number | undefined;
  isSelected: boolean;
  isOpen: boolean;
  isDimmed: boolean;
  hasTicks: boolean;
  /**
   * Without it the tick cell is empty, and `rowPart` gets no selected state at all.
   */
  canSelect: boolean;
}

function DrawnRow<Row>(props: TableRowProps<Row>) {
  const { row, index, top, isSelected, isOpen, isDimmed, hasTicks, canSelect } = props;
  // The first column, pinned or else in the center, gives the box its spoken name.
  const named = props.layout.left[0] ?? props.layout.center[0];
  return (
    <div
      {...rowPart(index, hasTicks && canSelect ? isSelected : undefined)}
      data-testid={props.testId}
      className={classNames(
        'tvx-table-row',
        isSelected && 'tvx-table-row--selected',
        isOpen && 'tvx-table-row--open',
        isDimmed && 'tvx-table-row--dimmed',
      )}
      style={{ transform: `translateY(${top}px)` }}
    >
      <RowParts
        layout={props.layout}
        columns={withGaps(row, props.layout, props.columns)}
        tick={
          hasTicks &&
          (canSelect ? (
            <TickCell
              name={translate('TABLE.SELECT_ROW', { name: named && textOf(named.column, row) })}
              checked={isSelected}
            />
          ) : (
            <NoTickCell />
          ))
        }
      >
        {(place) => (
          <TableCell
            key={place.column.id}
            place={place}
            row={row}
            isActive={place.index === props.activeColumn}
          />
        )}
      </RowParts>
    </div>
  );
}

/** Neighbours that wait for the same, or lack the same, are told once, across all of them. */
function withGaps<Row>(
  row: Row,
  { center }: TableLayout<Row>,
  columns: readonly PlacedColumn<Row>[],
): readonly PlacedColumn<Row>[] {
  // Looks through the whole center, not just the drawn columns; neighbours are compared by the
  // text of their gap.
  const gaps = joinNeighbours(center, ({ gap }) => gap?.(row)?.text);
  if (gaps.length === 0) return columns;
  // The joined places are appended at the end, so sorting by `index` brings them back in line.
  // `filter` has made a new array, so the shared `columns` keep their order.
  return [...columns.filter(({ column }) => !column.gap?.(row)), ...gaps].sort(
    (one, other) => one.index - other.index,
  );
}

/**
 * Skips a row whose props are all identical, so a changed record must be a new object, and
 * `layout` and `columns` must keep their identity between draws.
 */
export const TableRow = memo(DrawnRow) as <Row>(props: TableRowProps<Row>) => ReactNode;
