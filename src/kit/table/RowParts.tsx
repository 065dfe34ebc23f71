import type { ReactNode } from 'react';

interface RowPartsProps<Place> {
  layout: {
    left: readonly Place[];
    right: readonly Place[];
    pinnedWidth: number;
    rightWidth: number;
  };
  /** Those that are not pinned, as far as they are near the view. */
  columns: readonly Place[];
  /** Stands before the columns. */
  tick?: ReactNode;
  children: (place: Place) => ReactNode;
}

/** The cells of one line, of titles as well as of values: those pinned at its edges and those in view. */
export function RowParts<Place>({ layout, columns, tick, children }: RowPartsProps<Place>) {
  const { left, right, pinnedWidth, rightWidth } = layout;
  return (
    <>
      {pinnedWidth > 0 && (
        <div className="tvx-table-pinned" style={{ width: pinnedWidth }}>
          {tick}
          {left.map(children)}
        </div>
      )}
      {columns.map(children)}
      {rightWidth > 0 && (
        <div className="tvx-table-pinned tvx-table-pinned--right" style={{ width: rightWidth }}>
          {right.map(children)}
        </div>
      )}
    </>
  );
}
