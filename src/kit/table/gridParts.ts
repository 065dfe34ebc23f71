import type { PlacedColumn } from './placeColumns';

// What is laid out by hand has no meaning to screen readers until each part tells its own.

export const gridPart = (name: string, rowCount: number, columnCount: number) => ({
  role: 'grid',
  'aria-label': name,
  'aria-rowcount': rowCount,
  'aria-colcount': columnCount,
});

/** Counted from 1, with the titles and filters. */
export const rowPart = (index: number) => ({ role: 'row', 'aria-rowindex': index });

export const cellPart = ({ index, start, width }: PlacedColumn<never>) => ({
  role: 'gridcell',
  'aria-colindex': index,
  tabIndex: -1,
  style: { left: start, width },
});

const orders = { asc: 'ascending', desc: 'descending' } as const;

export const titlePart = (place: PlacedColumn<never>, sorted: false | 'asc' | 'desc') => ({
  ...cellPart(place),
  role: 'columnheader',
  ...(sorted && { 'aria-sort': orders[sorted] }),
});
