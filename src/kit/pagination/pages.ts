/** Stands for the pages that are left out. */
export const DOT_DOT_DOT = '...';

export type PageEntry = number | typeof DOT_DOT_DOT;

/** The highest last index for which every page is shown. */
const MAX_PAGE_INDEX_DISPLAYED = 6;

const between = (from: number, to: number) =>
  Array.from({ length: Math.max(to - from + 1, 0) }, (_, index) => from + index);

/** Which pages a row shows, by their index. */
export function pages(current: number, last: number): PageEntry[] {
  if (last <= MAX_PAGE_INDEX_DISPLAYED) return between(0, last);
  return [
    0,
    ...gap(1, current - 2),
    ...pagesAround(current, last),
    ...gap(current + 2, last - 1),
    last,
  ];
}

function pagesAround(current: number, last: number): number[] {
  if (current <= 2) return between(1, 4);
  if (current >= last - 2) return between(Math.max(last - 4, 4), last - 1);
  return between(current - 1, current + 1);
}

/** A single page takes no more room than the dots. */
function gap(from: number, to: number): PageEntry[] {
  return to > from ? [DOT_DOT_DOT] : between(from, to);
}
