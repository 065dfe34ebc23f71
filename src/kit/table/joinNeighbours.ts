import type { Column } from './column';
import type { PlacedColumn } from './placeColumns';

/** Neighbouring columns under one title, or with one text across them. */
interface JoinedColumns<Row> extends PlacedColumn<Row> {
  text: string;
  ids: string[];
}

/** Joins neighbours that have the same text; columns without one stay out. */
export function joinNeighbours<Row>(
  columns: readonly PlacedColumn<Row>[],
  textOf: (column: Column<Row>) => string | undefined,
): JoinedColumns<Row>[] {
  const joined: JoinedColumns<Row>[] = [];
  for (const place of columns) {
    const text = textOf(place.column);
    if (!text) continue;
    const last = joined.at(-1);
    if (last?.text === text && last.start + last.width === place.start) {
      last.width += place.width;
      last.ids.push(place.column.id);
      last.span = last.ids.length;
    } else joined.push({ ...place, text, ids: [place.column.id] });
  }
  return joined;
}
