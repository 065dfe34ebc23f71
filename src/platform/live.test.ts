/*
 * Checks that `useLive` draws and reads no more than it must, and that `sameValues` compares by
 * content. The tests change plain objects in place and then call `lookAgain`, as nothing else
 * tells the hook of a change.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { liveChanged, sameValues, useLive } from './live';

const lookAgain = () =>
  act(async () => {
    liveChanged();
    // `liveChanged` calls the readers from a timer. This timer is set after it, so they have run
    // before `act` ends.
    await new Promise((resolve) => setTimeout(resolve));
  });

it('draws a screen again only when a value differs that it shows', async () => {
  const site = { name: 'Riverside', tags: ['office'], checks: 0 };
  const draw = vi.fn(() => useLive(() => ({ name: site.name, tags: [...site.tags] })));
  const { result } = renderHook(draw);
  // The hook does not read `checks`, so the new value equals the old one although its list is a
  // new array.
  site.checks = 1;
  await lookAgain();
  expect(draw).toHaveBeenCalledOnce();

  site.tags.push('vip');
  await lookAgain();
  expect(result.current).toEqual({ name: 'Riverside', tags: ['office', 'vip'] });
});

it('reads what is costly only when something changed that it depends on', async () => {
  const devices = { news: 0, names: ['Printer'] };
  const read = vi.fn(() => [...devices.names]);
  const since = () => [devices.news];
  const { result } = renderHook(() => useLive(read, since));
  devices.names.push('Camera');
  await lookAgain();
  // The list has grown, but `news` is still 0, so the old value stands without a read.
  expect(read).toHaveBeenCalledOnce();

  devices.news += 1;
  await lookAgain();
  expect(result.current).toEqual(['Printer', 'Camera']);
});

// Objects with equally many keys can still differ in their names, as `a` and `b` do, even if both
// values are undefined.
it.each([
  [{ a: [1, { b: null }] }, { a: [1, { b: null }] }, true],
  [new Date(5), new Date(5), true],
  [new Date(5), new Date(6), false],
  [Number.NaN, Number.NaN, true],
  [{ a: undefined }, { b: undefined }, false],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [[1, 2], [1], false],
  [[], {}, false],
  [null, {}, false],
])('compares %o with %o by content', (a, b, isSame) => {
  expect(sameValues(a, b)).toBe(isSame);
  expect(sameValues(b, a)).toBe(isSame);
});
