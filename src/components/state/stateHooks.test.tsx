/*
 * Checks small hooks for values, effects, timers, lists and stored settings, mostly one test for
 * each. `renderHook` draws a hook by itself, `rerender` gives it the next input, and
 * `result.current` holds what the latest drawing returned. Each test starts with an empty
 * `localStorage` and a clock that stands still until `pass` moves it. Timers and `Date.now()`
 * follow that clock, so periods and lifetimes are checked to the millisecond.
 */
import { act, renderHook } from '@testing-library/react';
import { StrictMode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { computeColumnsLabel } from './computeColumnsLabel';
import { useExpiringLocalStorage } from './useExpiringLocalStorage';
import { useFilter } from './useFilter';
import { useHeldValue } from './useHeldValue';
import { useInterval } from './useInterval';
import { useLocalStorage } from './useLocalStorage';
import { usePrevious } from './usePrevious';
import { useScrollToLastAddedElement } from './useScrollToLastAddedElement';
import { useUpdateEffect } from './useUpdateEffect';
import { useWindowSize } from './useWindowSize';

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/**
 * Inside `act`, so that state set by a timer is drawn before the next line.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));

it('remembers the value of the drawing before', () => {
  const { result, rerender } = renderHook(usePrevious<string>, { initialProps: 'a' });
  expect(result.current).toBeUndefined();
  rerender('b');
  expect(result.current).toBe('a');
  // It is the value of the last drawing, not the last different one: a second 'b' pushes the 'a'
  // out.
  rerender('b');
  expect(result.current).toBe('b');
});

// Each inner list holds the dependencies of one drawing. Going from undefined to 2 is no change,
// but 2 to 3 after it is. A place that the first list didn't have doesn't count at all: there 2 to
// 3 still leaves 'first'.
it.each([
  ['a dependency changes', [[1], [2]], 'second'],
  ['none changes', [[1], [1]], 'first'],
  ['one appears', [[undefined], [2]], 'first'],
  ['one appears and then changes', [[undefined], [2], [3]], 'third'],
  ['one is added behind the others', [[1], [1, 2], [1, 3]], 'first'],
])('holds a value: when %s', (_, dependencies, expected) => {
  const { result, rerender } = renderHook(({ value, on }) => useHeldValue(value, on), {
    initialProps: { value: 'first', on: dependencies[0] ?? [] },
  });
  // The first list was used for the first drawing, so place 0 brings 'second' and place 1 brings
  // 'third'.
  dependencies.slice(1).forEach((on, place) => {
    rerender({ value: ['second', 'third'][place] ?? '', on });
  });
  expect(result.current).toBe(expected);
});

// `StrictMode` starts effects twice in development. A hook that merely skips one run would let the
// second start through.
it('leaves out the first run of an effect, also where components start twice', () => {
  const [effect, cleanUp] = [vi.fn(), vi.fn()];
  const { rerender, unmount } = renderHook(
    ({ filter }) =>
      useUpdateEffect(() => {
        effect(filter);
        return cleanUp;
      }, [filter]),
    { initialProps: { filter: 'all' }, wrapper: StrictMode },
  );
  // An equal dependency in a new array: nothing has changed, so the effect must stay quiet.
  rerender({ filter: 'all' });
  expect(effect).not.toHaveBeenCalled();
  rerender({ filter: 'down' });
  expect(effect.mock.calls).toEqual([['down']]);
  unmount();
  // Belongs to the run for 'down'. The runs left out at the start have nothing to clean up.
  expect(cleanUp).toHaveBeenCalledOnce();
});

it('runs at once and every period, and anew with another period', () => {
  const run = vi.fn();
  const { rerender, unmount } = renderHook(({ period }) => useInterval(run, period), {
    initialProps: { period: 1000 },
  });
  pass(2000);
  // Once at the start, then at 1000 and at 2000.
  expect(run).toHaveBeenCalledTimes(3);
  rerender({ period: 5000 });
  // The new period starts with a run of its own, the fourth. The next would be due after 5000, so
  // 4999 adds none.
  expect(run).toHaveBeenCalledTimes(4);
  pass(4999);
  expect(run).toHaveBeenCalledTimes(4);
  unmount();
  // Well past the due time: a timer left behind by `unmount` would show here as a fifth run.
  pass(5000);
  expect(run).toHaveBeenCalledTimes(4);
});

it('follows the size of the window', () => {
  const { result } = renderHook(useWindowSize);
  act(() => {
    Object.assign(window, { innerWidth: 390 });
    // The event carries no size, so `innerWidth` has to be set before it is sent.
    dispatchEvent(new Event('resize'));
  });
  expect(result.current.width).toBe(390);
});

it('shows the last element when the list has grown, and only then', () => {
  const { result, rerender } = renderHook(useScrollToLastAddedElement<HTMLElement>, {
    initialProps: [1, 2],
  });
  const scrollIntoView = vi.fn();
  // `renderHook` draws no list, so the ref is filled by hand with an element whose
  // `scrollIntoView` can be counted.
  result.current.current = Object.assign(document.createElement('li'), { scrollIntoView });
  // From two elements to one, and then another one in its place: neither makes the list longer.
  // Only the step from one to two does.
  rerender([1]);
  rerender([2]);
  expect(scrollIntoView).not.toHaveBeenCalled();
  rerender([2, 3]);
  expect(scrollIntoView).toHaveBeenCalledOnce();
});

it('finds items by their fields as they are shown', () => {
  // The second item has no name. The cast lets it pass, for the last search below.
  const items = [{ name: 'xaby', size: 12 }, { size: 340 }] as { name: string; size: number }[];
  const keys = [
    'name',
    { key: 'size' as const, formatter: (size: number) => `${size} GB` },
  ] as const;
  const { result } = renderHook(() => useFilter(items, keys));
  const search = (text: string) => {
    act(() => result.current[1](text));
    return result.current[2];
  };
  // Without a search text the very same array comes back, not a copy.
  expect(search('')).toBe(items);
  expect(search('AB')).toEqual([items[0]]);
  // Matches the formatted "340 GB" in part and in any case. The bare number 340 would not contain
  // it.
  expect(search('40 gb')).toEqual([items[1]]);
  // A field without a value must not be found by the word that it turns into as text.
  expect(search('undefined')).toEqual([]);
});

// 'by name' is not valid JSON and is taken as it stands. A stored 'null' counts as nothing stored,
// and the plain null in the last row stands for an entry that was never written.
it.each([
  ['42', 42],
  ['{"a":1}', { a: 1 }],
  ['by name', 'by name'],
  ['null', 'initial'],
  [null, 'initial'],
])('reads a stored %s as %j', (stored, expected) => {
  if (stored) localStorage.setItem('order', stored);
  const { result } = renderHook(() => useLocalStorage<unknown>('order', 'initial'));
  expect(result.current[0]).toEqual(expected);
  // Reading alone writes nothing: the initial value doesn't land in the storage.
  expect(localStorage.getItem('order')).toBe(stored);
});

it('stores what is chosen, and what an older choice was turned into', () => {
  localStorage.setItem('columns', '["name"]');
  // The third argument turns the stored value into today's form, and the result is written back at
  // the first drawing. The `Set` keeps 'status' from being added twice when it is already there.
  const { result } = renderHook(() =>
    useLocalStorage('columns', [''], (stored) => [...new Set([...(stored as string[]), 'status'])]),
  );
  expect(localStorage.getItem('columns')).toBe('["name","status"]');
  act(() => result.current[1]((columns) => [...columns, 'site']));
  expect(result.current[0]).toEqual(['name', 'status', 'site']);
  expect(localStorage.getItem('columns')).toBe('["name","status","site"]');
});

it('gives up nothing else where the storage is full', () => {
  // An entry of somebody else. The stub can also list and remove entries, so a hook that made room
  // by deleting would be caught below.
  const entries = new Map([['order', '"name"']]);
  vi.stubGlobal('localStorage', {
    getItem: (name: string) => entries.get(name) ?? null,
    setItem() {
      throw new Error('full');
    },
    removeItem: (name: string) => entries.delete(name),
    key: (index: number) => [...entries.keys()][index] ?? null,
    length: 1,
  });
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { result } = renderHook(() => useLocalStorage('columns', 'few'));
  act(() => result.current[1]('all'));
  // The choice holds for this drawing although it could not be stored, and the failure is logged
  // once.
  expect(result.current[0]).toBe('all');
  expect(told).toHaveBeenCalledOnce();
  expect([...entries.keys()]).toEqual(['order']);
});

it('forgets what happened longer ago than its lifetime', () => {
  const { result, rerender } = renderHook(() => useExpiringLocalStorage());
  // Taken from the first drawing and used throughout: `get` has to look at the storage at each
  // call.
  const [set, get, remove] = result.current;
  expect(get('reboot')).toBeNull();
  set('reboot');
  pass(600_000);
  // Exactly 600,000 ms after `set` the expiry equals the present time, and the entry still counts.
  // One millisecond later it is gone.
  expect(get('reboot')).toEqual({ expiry: Date.now() });
  pass(1);
  expect(get('reboot')).toBeNull();
  // Asking for an expired entry also removes it from the storage.
  expect(localStorage.getItem('expiringItem.reboot')).toBeNull();
  set('reboot');
  remove('reboot');
  expect(get('reboot')).toBeNull();
  rerender();
  // The functions stay the same from drawing to drawing, so they can stand among the dependencies
  // of an effect.
  expect(result.current[0]).toBe(set);
});

it('says what a renamed column is', () => {
  const same = { id: 'ram', label: 'Memory' };
  const columns = [{ id: 'cpu', label: 'CPU' }, same, { id: 'new', label: 'New' }];
  // The copy has an equal label but is another object, so `toBe(same)` proves that the column
  // itself comes back and not its reference.
  const labelled = computeColumnsLabel(columns, [{ id: 'cpu', label: 'Load' }, { ...same }]);
  // 'CPU' differs from its reference 'Load' and gets both names. 'Memory' equals its reference,
  // and 'New' has none, so both stay as they are.
  expect(labelled?.map(({ label }) => label)).toEqual(['Load (CPU)', 'Memory', 'New']);
  expect(labelled?.[1]).toBe(same);
  expect(computeColumnsLabel(undefined, columns)).toBeUndefined();
});
