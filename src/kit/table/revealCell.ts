/*
 * Scrolls the area just far enough, or to a given alignment, for one cell to be seen. Each
 * direction is worked out by `scrollTo` from the cell's stretch and the part of the view that
 * nothing covers.
 */
import type { GridPlace } from './gridParts';
import { type Alignment, scrollTo } from './inView';
import type { TableLayout } from './placeColumns';

interface GridMeasures<Row> {
  layout: TableLayout<Row>;
  /** Rows of titles and filters, which never scroll away. */
  titleRows: number;
  rowHeight: number;
  /**
   * An undefined alignment becomes "auto" in `scrollTo`.
   */
  align?: { row: Alignment | undefined; column: Alignment | undefined };
}

/** Scrolls a cell from behind the titles, the pinned columns or the edges. */
export function revealCell<Row>(
  area: HTMLElement,
  { row, column }: GridPlace,
  { layout, titleRows, rowHeight, align }: GridMeasures<Row>,
): void {
  const { scrollLeft, scrollTop, clientWidth, clientHeight } = area;
  const { center, leftWidth, rightWidth } = layout;
  // Only scrolling columns are searched: for a pinned one `scrollLeft` stays as it is.
  const place = center.find(({ index }) => index === column);
  if (place) {
    // Places in the center start at `leftWidth`, so it is taken off. With 246 pinned, a start of
    // 546 is 300 in scrolled pixels.
    area.scrollLeft = scrollTo(
      { start: place.start - leftWidth, size: place.width },
      { start: scrollLeft, size: clientWidth - leftWidth - rightWidth },
      align?.column,
    );
  }
  if (row <= titleRows) return;
  const head = area.firstElementChild?.clientHeight ?? 0;
  // Rows count from 1 with the titles: with two title rows, row 3 starts at 0.
  area.scrollTop = scrollTo(
    { start: (row - titleRows - 1) * rowHeight, size: rowHeight },
    { start: scrollTop, size: clientHeight - head },
    align?.row,
  );
}
