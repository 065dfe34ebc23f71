/*
 * Checks when `placeColumns` gives the columns pinned at the left a line of their own, and where
 * each column then stands. The room of 390 pixels meets every condition for that; each case of the
 * second test takes one condition away and expects a single line.
 */
import { expect, it } from 'vitest';
import type { Column } from './column';
import { placeColumns } from './placeColumns';

const columns: Column<never>[] = [
  { id: 'name', title: 'Name', width: 200, pinned: 'left' },
  { id: 'port', title: 'Port', width: 200, pinned: 'left' },
  { id: 'state', title: 'State', width: 100 },
  { id: 'speed', title: 'Speed', width: 300 },
  { id: 'actions', title: '', width: 50, pinned: 'right' },
];
const room = { width: 390, hasTicks: true, isDense: false };

it('a narrow table has its name above the other columns, which take the whole width below', () => {
  // The right column takes 50 of the 390 pixels and the boxes 46, so the name grows from 200 to
  // the 294 that remain.
  const { isStacked, left, center, right, leftWidth, width } = placeColumns(columns, room);
  expect(isStacked).toBe(true);
  // The port finds no room beside the name and scrolls, still before what follows.
  expect(left).toMatchObject([{ column: { id: 'name' }, index: 2, start: 46, width: 294 }]);
  expect(center.map(({ column, start }) => [column.id, start])).toEqual([
    ['port', 0],
    ['state', 200],
    ['speed', 300],
  ]);
  // Index 6 comes after the boxes (1), the name (2) and three scrolling columns (3 to 5).
  expect(right).toMatchObject([{ index: 6, start: 0, width: 50 }]);
  // The name covers nothing from its own line: 600 for the scrolling columns and 50 at the right
  // make 650.
  expect([leftWidth, width]).toEqual([0, 650]);
});

it.each([
  ['it is wide enough', columns, { ...room, width: 600 }],
  ['all columns fit', columns.slice(0, 1), room],
  ['its rows are low', columns, { ...room, isDense: true }],
  ['no column is pinned there', columns.slice(2), room],
  ['nobody has measured it yet', columns, { ...room, width: 0 }],
])('all columns stand in one line where %s', (_, shown, given) => {
  expect(placeColumns(shown, given).isStacked).toBe(false);
});
