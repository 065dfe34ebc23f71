import { memo, type ReactNode } from 'react';
import { rowPart } from './gridParts';
import type { Range } from './inView';
import type { TableLayout } from './placeColumns';
import { RowParts } from './RowParts';
import { TableCell } from './TableCell';

interface TableRowProps<Row> {
  row: Row;
  /** Counted from 1, with the titles. */
  index: number;
  top: number;
  layout: TableLayout<Row>;
  range: Range;
}

function DrawnRow<Row>({ row, index, top, layout, range }: TableRowProps<Row>) {
  return (
    <div
      {...rowPart(index)}
      className="tvx-table-row"
      style={{ transform: `translateY(${top}px)` }}
    >
      <RowParts layout={layout} range={range}>
        {(place) => <TableCell key={place.column.id} place={place} row={row} />}
      </RowParts>
    </div>
  );
}

export const TableRow = memo(DrawnRow) as <Row>(props: TableRowProps<Row>) => ReactNode;
