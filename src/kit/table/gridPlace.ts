import type { GridPlace } from './gridParts';
import type { TableLayout } from './placeColumns';

/** What stands in a grid: each row and column keeps its id wherever it moves. */
export interface GridLines {
  rows: readonly { id: string }[];
  /** Rows of titles and filters, which have no id. */
  titleRows: number;
  layout: TableLayout<never>;
}

/** A cell that is found again after other rows and columns have come or gone. */
export interface KeptPlace extends GridPlace {
  rowId: string | undefined;
  columnId: string | undefined;
}

const columnsOf = ({ left, center, right }: TableLayout<never>) => [left, center, right].flat();

export function keepPlace({ row, column }: GridPlace, lines: GridLines): KeptPlace {
  return {
    row,
    column,
    rowId: lines.rows[row - lines.titleRows - 1]?.id,
    columnId: columnsOf(lines.layout).find(({ index }) => index === column)?.column.id,
  };
}

/**
 * Where the cell is now. If its row or column has gone, the title above takes its place: the key that
 * is pressed next was not meant for whatever stands there instead.
 */
export function findPlace(kept: KeptPlace, { rows, titleRows, layout }: GridLines): GridPlace {
  const { row, column, rowId, columnId } = kept;
  const columns = columnsOf(layout);
  const found = columns.find((place) => place.column.id === columnId)?.index;
  const isColumnGone = columnId !== undefined && found === undefined;
  const at = rows[row - titleRows - 1]?.id === rowId ? row : rowOf(rowId, rows, titleRows);
  return {
    row: isColumnGone ? 1 : at,
    column: found ?? Math.min(column, columns.at(-1)?.index ?? 1),
  };
}

function rowOf(id: string | undefined, rows: GridLines['rows'], titleRows: number): number {
  const at = rows.findIndex((row) => row.id === id);
  return at < 0 ? 1 : at + titleRows + 1;
}
