/*
 * Checks that `layoutOf` copes with an absent, broken or outdated entry in local storage and puts
 * tables without a stored tile below the others.
 */
import { afterEach, expect, it } from 'vitest';
import { layoutEntry, layoutOf } from './storedLayout';

const limits = { minW: 1, maxW: 4, minH: 1 };
const tile = (i: string, x: number, y: number, w: number, h: number) => ({ i, x, y, w, h });

afterEach(() => localStorage.clear());

// In the last case the stored tile 5 ends at row 0 + 3, so table 7 begins at y 3.
it.each([
  ['nothing', null, [tile('5', 0, 0, 4, 2), tile('7', 0, 2, 4, 2)]],
  ['no JSON', '[{', [tile('5', 0, 0, 4, 2), tile('7', 0, 2, 4, 2)]],
  ['no list', '{"i":"5"}', [tile('5', 0, 0, 4, 2), tile('7', 0, 2, 4, 2)]],
  [
    'a table that a colleague has removed, and none of the new one',
    JSON.stringify([tile('4', 0, 0, 2, 2), tile('5', 2, 0, 2, 3)]),
    [tile('5', 2, 0, 2, 3), tile('7', 0, 3, 4, 2)],
  ],
])('tables keep their places when %s was stored', (_, stored, expected) => {
  if (stored) localStorage.setItem(layoutEntry(1), stored);
  expect(layoutOf(1, [5, 7])).toEqual(expected.map((one) => ({ ...one, ...limits })));
});
