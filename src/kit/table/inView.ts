import type { PlacedColumn, TableLayout } from './placeColumns';

/** Drawn beyond each edge, so that a turn of the wheel finds something there: more would slow it down. */
const MORE_ROWS = 6;
const MORE_COLUMNS = 1;

/** Where all rows are drawn, as on paper: more would hold up the page. */
export const MOST_AT_ONCE = 5000;

/** The places of the rows in view and of a few around them. */
export function rowsToDraw(first: number, inView: number, count: number): number[] {
  const from = Math.max(first - MORE_ROWS, 0);
  const to = Math.min(first + inView + MORE_ROWS, count);
  return Array.from({ length: Math.max(to - from, 0) }, (_, at) => from + at);
}

/** Which row stands at this height; below the last one it is the one that would come next. */
export function rowAt(ends: readonly number[], height: number): number {
  let from = 0;
  let to = ends.length;
  while (from < to) {
    const middle = Math.floor((from + to) / 2);
    if ((ends[middle] ?? 0) > height) to = middle;
    else from = middle + 1;
  }
  return from;
}

/** The columns that aren't pinned, as far as they are in view, with a neighbour on each side. */
export function columnsToDraw<Row>(
  { center }: TableLayout<Row>,
  first: number,
  last: number,
): PlacedColumn<Row>[] {
  return center.slice(Math.max(first - MORE_COLUMNS, 0), last + 1 + MORE_COLUMNS);
}

type Scrolled = Pick<HTMLElement, 'scrollLeft' | 'clientWidth'>;

/** The first column that shows from behind the pinned ones. */
export function firstColumnInView<Row>(
  { center, leftWidth }: TableLayout<Row>,
  { scrollLeft }: Scrolled,
): number {
  return center.findIndex(({ start, width }) => start + width > scrollLeft + leftWidth);
}

export function lastColumnInView<Row>(
  { center, rightWidth }: TableLayout<Row>,
  { scrollLeft, clientWidth }: Scrolled,
): number {
  return center.findLastIndex(({ start }) => start < scrollLeft + clientWidth - rightWidth);
}

/** A stretch in pixels. */
interface Stretch {
  start: number;
  size: number;
}

/** Where in the view something is to stand; "auto" scrolls as little as possible. */
export type Alignment = 'auto' | 'start' | 'center' | 'end';

/** Where to scroll to so that something can be seen. */
export function scrollTo(wanted: Stretch, view: Stretch, align: Alignment = 'auto'): number {
  const share = { auto: undefined, start: 0, center: 0.5, end: 1 }[align];
  if (share !== undefined) return wanted.start - share * (view.size - wanted.size);
  if (wanted.start < view.start) return wanted.start;
  return Math.max(view.start, wanted.start + wanted.size - view.size);
}
