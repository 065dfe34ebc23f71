/*
 * Checks two ways to choose the page numbers of a row: `pages` of the kit, and `pageWindow`, which
 * fits the row to a given number of cells.
 */
import { expect, it } from 'vitest';
import { pages } from '@/kit/pagination/pages';
import { pageWindow } from './pageWindow';

it.each([
  [1, 12, '1 2 3 4 5 ... 12'],
  [4, 12, '1 2 3 4 5 ... 12'],
  [5, 12, '1 ... 4 5 6 ... 12'],
  [8, 12, '1 ... 7 8 9 ... 12'],
  [9, 12, '1 ... 8 9 10 11 12'],
  [12, 12, '1 ... 8 9 10 11 12'],
  [5, 8, '1 ... 4 5 6 7 8'],
  [3, 7, '1 2 3 4 5 6 7'],
  [1, 1, '1'],
])('shows around page %i of %i: %s', (current, count, row) => {
  // `pages` counts from 0, while the table counts from 1 like the row people see.
  const shown = pages(current - 1, count - 1);
  expect(shown.map((page) => (page === '...' ? page : page + 1)).join(' ')).toBe(row);
});

// The two arrows take cells as well: 11 cells leave nine entries. A size of 3 is raised to 7,
// which leaves five.
it.each([
  [1, 20, 11, '1 2 3 4 5 6 7 ... 20'],
  [10, 20, 11, '1 ... 8 9 10 11 12 ... 20'],
  [20, 20, 11, '1 ... 14 15 16 17 18 19 20'],
  [1, 20, 8, '1 2 3 4 ... 20'],
  [10, 20, 8, '1 ... 10 11 ... 20'],
  [10, 20, 3, '1 ... 10 ... 20'],
  [4, 7, 11, '1 2 3 4 5 6 7'],
])(
  'keeps the width of the row around page %i of %i in %i cells: %s',
  (current, count, maxSize, row) => {
    expect(pageWindow({ current, count, maxSize, hideArrows: false }).join(' ')).toBe(row);
  },
);
