import { DOT_DOT_DOT, type PageEntry } from '@/kit/pagination/pages';

const LEAST_CELLS = 7;

interface PageWindow {
  current: number;
  count: number;
  /** Cells in the row, arrows included, when there are more pages than that. */
  maxSize: number;
  hideArrows: boolean;
}

/** Which page numbers the row shows: always the same number of cells, so that the arrows stay in place. */
export function pageWindow({ current, count, maxSize, hideArrows }: PageWindow): PageEntry[] {
  const size = Math.max(maxSize, LEAST_CELLS);
  if (count <= size) return Array.from({ length: count }, (_, index) => index + 1);

  const arrow = hideArrows ? 0 : 1;
  let left = Math.ceil(size / 2) - 1 - arrow;
  let right = Math.floor(size / 2) - arrow;
  // Room for the first page and the dots, and for the dots and the last page.
  for (let cell = 0; cell < 2; cell++) if (current > left + 1) left--;
  for (let cell = 0; cell < 2; cell++) if (current < count - right) right--;

  let from = current - left;
  let to = current + right;
  if (from < 1) {
    to += 1 - from;
    from = 1;
  }
  if (to > count) {
    from -= to - count;
    to = count;
  }
  const shown = Array.from({ length: to - from + 1 }, (_, index) => from + index);
  return [
    ...(from > 1 ? [1] : []),
    ...(from > 2 ? [DOT_DOT_DOT as PageEntry] : []),
    ...shown.filter((page) => page >= 1),
    ...(to < count - 1 ? [DOT_DOT_DOT as PageEntry] : []),
    ...(to < count ? [count] : []),
  ];
}
