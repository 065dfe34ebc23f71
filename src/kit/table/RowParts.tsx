import type { ReactNode } from 'react';
import type { Range } from './inView';
import type { PlacedColumn, TableLayout } from './placeColumns';

interface RowPartsProps<Row> {
  layout: TableLayout<Row>;
  range: Range;
  children: (place: PlacedColumn<Row>) => ReactNode;
}

/** The cells of one line, of titles as well as of values: those pinned at its edges and those in view. */
export function RowParts<Row>({ layout, range, children }: RowPartsProps<Row>) {
  const { left, center, right, leftWidth, rightWidth } = layout;
  return (
    <>
      {left.length > 0 && (
        <div className="tvx-table-pinned" style={{ width: leftWidth }}>
          {left.map(children)}
        </div>
      )}
      {center.slice(range.first, range.last + 1).map(children)}
      {right.length > 0 && (
        <div className="tvx-table-pinned tvx-table-pinned--right" style={{ width: rightWidth }}>
          {right.map(children)}
        </div>
      )}
    </>
  );
}
