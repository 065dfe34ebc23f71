import type { PlacedColumn } from './placeColumns';
import type { Sight } from './useSight';

/** First and last place of what is drawn, both included. */
export interface Range {
  first: number;
  last: number;
}

const widen = ({ first, last }: Range, by: number, count: number): Range => ({
  first: Math.max(first - by, 0),
  last: Math.min(last + by, count - 1),
});

/** The rows in view, and as many again on each side, so that a quick scroll finds them drawn. */
export function rowsToDraw(
  { top, height }: Pick<Sight, 'top' | 'height'>,
  { rowHeight, count }: { rowHeight: number; count: number },
): Range {
  const first = Math.floor(top / rowHeight);
  const last = Math.ceil((top + height) / rowHeight) - 1;
  return widen({ first, last }, last - first, count);
}

/** The columns in view, and half as many on each side. */
export function columnsToDraw(
  { left, width }: Pick<Sight, 'left' | 'width'>,
  columns: readonly Pick<PlacedColumn<unknown>, 'start' | 'width'>[],
): Range {
  const origin = columns[0]?.start ?? 0;
  const isSeen = ({ start, width: own }: { start: number; width: number }) =>
    start - origin + own > left && start - origin < left + width;
  const first = columns.findIndex(isSeen);
  const last = columns.findLastIndex(isSeen);
  return widen({ first, last }, Math.ceil((last - first) / 2), columns.length);
}
