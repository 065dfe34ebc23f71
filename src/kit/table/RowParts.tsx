import type { ReactNode } from 'react';
import type { PlacedColumn, TableLayout } from './placeColumns';

interface RowPartsProps<Row> {
  layout: TableLayout<Row>;
  /** Those that are not pinned, as far as they are near the view. */
  columns: readonly PlacedColumn<Row>[];
  /** Stands before the columns. */
  tick: ReactNode;
  children: (place: PlacedColumn<Row>) => ReactNode;
}

/** The cells of one line, of titles as well as of values: those pinned at its edges and those in view. */
export function RowParts<Row>({ layout, columns, tick, children }: RowPartsProps<Row>) {
  const { left, right, leftWidth, rightWidth } = layout;
  return (
    <>
      {leftWidth > 0 && (
        <div className="tvx-table-pinned" style={{ width: leftWidth }}>
          {tick}
          {left.map(children)}
        </div>
      )}
      {columns.map(children)}
      {right.length > 0 && (
        <div className="tvx-table-pinned tvx-table-pinned--right" style={{ width: rightWidth }}>
          {right.map(children)}
        </div>
      )}
    </>
  );
}
