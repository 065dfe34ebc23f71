import type { PlacedColumn } from './placeColumns';

/** A stretch in pixels. */
export interface Stretch {
  start: number;
  size: number;
}

interface Range {
  first: number;
  last: number;
}

function indices({ first, last }: Range, more: number, count: number): number[] {
  const from = Math.max(first - more, 0);
  const to = Math.min(last + more, count - 1);
  return Array.from({ length: Math.max(to - from + 1, 0) }, (_, at) => from + at);
}

/** The rows in view, and as many again on each side, so that a quick scroll finds them drawn. */
export function rowsToDraw(view: Stretch, rowHeight: number, count: number): number[] {
  const first = Math.floor(view.start / rowHeight);
  const last = Math.ceil((view.start + view.size) / rowHeight) - 1;
  return indices({ first, last }, last - first, count);
}

/** The columns in view, and half as many on each side. */
export function columnsToDraw(
  view: Stretch,
  columns: readonly Pick<PlacedColumn<unknown>, 'start' | 'width'>[],
): number[] {
  const isSeen = ({ start, width }: { start: number; width: number }) =>
    start + width > view.start && start < view.start + view.size;
  const first = columns.findIndex(isSeen);
  const last = columns.findLastIndex(isSeen);
  return indices({ first, last }, Math.ceil((last - first) / 2), columns.length);
}

/** Where to scroll to so that something can be seen: as little as possible. */
export function scrollTo(wanted: Stretch, view: Stretch): number {
  if (wanted.start < view.start) return wanted.start;
  return Math.max(view.start, wanted.start + wanted.size - view.size);
}
