/*
 * Plays through two dashboards with open windows and a third without, to see when the callbacks
 * given to whenNone run.
 */
import { expect, it } from 'vitest';
import { ownWindows } from './ownWindows';

it('a dashboard that is left goes with its last window, unless its page is there again', () => {
  const gone: number[] = [];
  const leave = (id: number) => ownWindows.whenNone(id, () => gone.push(id));
  for (const [dashboard, table] of [
    [1, 11],
    [1, 12],
    [2, 21],
  ] as const) {
    ownWindows.note(dashboard, table, true);
  }
  // Dashboard 3 has no window, so its callback runs at once; 1 and 2 wait.
  for (const id of [1, 2, 3]) leave(id);
  ownWindows.note(1, 11, false);
  expect(gone).toEqual([3]);
  ownWindows.note(1, 12, false);
  expect(gone).toEqual([3, 1]);

  expect(ownWindows.takeBack()).toEqual([2]);
  ownWindows.note(2, 21, false);
  expect(gone).toEqual([3, 1]);
});
