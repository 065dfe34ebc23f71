/*
 * Feeds everyPage lists that change between two requests, to show that it reads again from the
 * start and that this ends.
 */
import { expect, it, vi } from 'vitest';
import { everyPage } from './everyPage';

it('misses nothing when somebody removes a record between two pages', async () => {
  const stored = ['a', 'b', 'c', 'd', 'e'];
  const ask = vi.fn(async (from: number) => {
    const page = { rows: stored.slice(from, from + 2), count: stored.length };
    if (ask.mock.calls.length === 1) stored.shift();
    return page;
  });
  expect(await everyPage(2, ask)).toEqual(['b', 'c', 'd', 'e']);
});

it('ends also where records come and go all the time', async () => {
  let count = 10;
  const ask = vi.fn(async (from: number) => ({ rows: [from], count: ++count }));
  // Two readings break off at their second page, the third goes through: 2 + 2 + 3 calls.
  expect(await everyPage(6, ask)).toEqual([0, 6, 12]);
  expect(ask).toHaveBeenCalledTimes(7);
});
