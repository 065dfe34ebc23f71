import type { Column } from './column';

type Columns<Row> = readonly Column<Row>[];

export type Side = 'before' | 'after';

/** Makes some columns wider or narrower; together they follow the pointer, each by its share. */
export function resizeColumns<Row>(
  columns: Columns<Row>,
  ids: readonly string[],
  distance: number,
): Column<Row>[] {
  const resized = columns.filter(({ id, disableResizing }) => ids.includes(id) && !disableResizing);
  const total = resized.reduce((sum, { width = 0 }) => sum + width, 0);
  return columns.map((column) => {
    const { width = 0, minWidth = 80, maxWidth = Infinity } = column;
    if (!resized.includes(column)) return column;
    // A column that fills a wide table may be beyond its limit already.
    const most = Math.max(maxWidth, width);
    return { ...column, width: Math.min(Math.max(width * (1 + distance / total), minWidth), most) };
  });
}

export function moveColumn<Row>(
  columns: Columns<Row>,
  id: string,
  target: { id: string; side: Side },
): Column<Row>[] {
  const moved = columns.filter((column) => column.id === id);
  return columns
    .filter((column) => column.id !== id)
    .flatMap((column) => {
      if (column.id !== target.id) return [column];
      return target.side === 'before' ? [...moved, column] : [column, ...moved];
    });
}

export const changeColumn = <Row>(
  columns: Columns<Row>,
  id: string,
  change: Partial<Column<Row>>,
): Column<Row>[] => columns.map((column) => (column.id === id ? { ...column, ...change } : column));
