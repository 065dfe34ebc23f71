import type { Column } from './column';
import type { PlacedColumn } from './placeColumns';

// What is laid out by hand has no meaning to screen readers until each part tells its own.

/** A cell by its row and column, both counted from 1 with the titles. */
export interface GridPlace {
  row: number;
  column: number;
  /** How many columns it covers. */
  span?: number;
}

export const gridPart = (name: string, size: { rows: number; columns: number }) => ({
  role: 'grid',
  'aria-label': name,
  'aria-rowcount': size.rows,
  'aria-colcount': size.columns,
});

export const rowPart = (index: number, isSelected?: boolean) => ({
  role: 'row',
  'aria-rowindex': index,
  'aria-selected': isSelected,
});

export const cellPart = ({ index, start, width, span }: PlacedColumn<never>) => ({
  role: 'gridcell',
  'aria-colindex': index,
  'aria-colspan': span,
  tabIndex: -1,
  style: { left: start, width },
});

/** What stays in sight at the left tells which row it is: screen readers say it along with the other cells. */
export const valuePart = (place: PlacedColumn<never>) => ({
  ...cellPart(place),
  ...(place.column.pinned === 'left' && { role: 'rowheader' }),
});

/** The boxes that select rows stand in a column of their own, the first. */
export const tickPart = { role: 'gridcell', 'aria-colindex': 1, tabIndex: -1, 'data-tick': true };

/** For a row that has no columns. */
export const onlyCellPart = { role: 'gridcell', 'aria-colindex': 1, tabIndex: -1 };

const orders = { asc: 'ascending', desc: 'descending' } as const;

/** What stands in place of all rows is one cell of one row, which the arrow keys leave out. */
export const facePart = { row: { role: 'row' }, cell: { role: 'gridcell' } };

export const titlePart = (place: PlacedColumn<never>, sorted: false | 'asc' | 'desc') => ({
  ...cellPart(place),
  role: 'columnheader',
  'data-column': place.column.id,
  'aria-label': nameOf(place.column),
  ...(sorted && { 'aria-sort': orders[sorted] }),
});

/** Without the names of what stands in the title, such as its edge. Over buttons stands no word at all. */
const nameOf = ({ group, title, label }: Column<never>) =>
  group ? `${group}: ${title}` : title || label;

/** The edge of a column, which can be dragged, or moved by arrow keys. */
export const edgePart = (name: string, width: number) => ({
  role: 'separator',
  'aria-orientation': 'vertical' as const,
  'aria-label': name,
  'aria-valuenow': Math.round(width),
  tabIndex: 0,
});

/** The cell that something stands in, and its place. */
export function findCell(target: EventTarget): { cell: HTMLElement; place: GridPlace } | undefined {
  const cell = (target as Element).closest<HTMLElement>('[aria-colindex]');
  const row = cell?.closest('[aria-rowindex]')?.getAttribute('aria-rowindex');
  if (!cell || !row) return undefined;
  const span = Number(cell.getAttribute('aria-colspan') ?? 1);
  return { cell, place: { row: Number(row), column: columnOf(cell), span } };
}

/** The drawn cell at a place; a cell that covers several columns stands for each of them. */
export function cellAt(area: HTMLElement, { row, column }: GridPlace): HTMLElement | undefined {
  const cells = area.querySelectorAll<HTMLElement>(`[aria-rowindex="${row}"] [aria-colindex]`);
  return [...cells]
    .filter((cell) => columnOf(cell) <= column)
    .reduce<HTMLElement | undefined>(
      (best, cell) => (best && columnOf(best) > columnOf(cell) ? best : cell),
      undefined,
    );
}

const columnOf = (cell: Element) => Number(cell.getAttribute('aria-colindex'));
