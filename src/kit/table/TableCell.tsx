import { memo, type ReactNode } from 'react';
import { classNames } from '../htmlEnhancer';
import { textOf } from './column';
import { cellPart } from './gridParts';
import type { PlacedColumn } from './placeColumns';

interface TableCellProps<Row> {
  place: PlacedColumn<Row>;
  row: Row;
}

/** Most cells are texts: they cost one element, which matters while thousands of them scroll by. */
export function TableCell<Row>({ place, row }: TableCellProps<Row>) {
  const { column } = place;
  const { cell, isFigure } = column;
  const text = cell ? undefined : textOf(column, row) || '-';
  return (
    <div
      {...cellPart(place)}
      title={text}
      className={classNames(
        'tvx-table-cell',
        cell && 'tvx-table-cell--drawn',
        isFigure && 'tvx-table-cell--figure',
      )}
    >
      {cell ? <DrawnCell cell={cell} row={row} /> : text}
    </div>
  );
}

interface DrawnCellProps<Row> {
  cell: (row: Row) => ReactNode;
  row: Row;
}

const DrawnCell = memo(<Row,>({ cell, row }: DrawnCellProps<Row>) => cell(row)) as <Row>(
  props: DrawnCellProps<Row>,
) => ReactNode;
