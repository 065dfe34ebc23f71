/*
 * Tests four hooks that follow the router, against a real one with a few small states. Each test
 * starts on "sites" with a new router, goes elsewhere through `go` and checks what the hook has
 * called or returned. The polling tests run on fake timers, which `pass` moves on; the others wait
 * for real promises.
 */
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import { hashLocationPlugin } from '@uirouter/core';
import { servicesPlugin, UIRouter, UIRouterReact } from '@uirouter/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { rootScope } from '@/platform/rootScope';
import { useOnStateChangeSuccess } from './useOnStateChangeSuccess';
import { usePollingOnState } from './usePollingOnState';
import { useSelectedTab } from './useSelectedTab';
import { useStateChangeInProgress } from './useStateChangeInProgress';

let router: UIRouterReact;
/**
 * Reads `router` only when it renders, so each test gets the one that `beforeEach` has just made.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <UIRouter router={router}>{children}</UIRouter>
);
/**
 * Swallows the rejection of a failed change, so that a test can visit "broken" and go on.
 */
const go = (state: string, params?: object) =>
  act(async () => void (await router.stateService.go(state, params).catch(() => {})));

beforeEach(async () => {
  // The storage and the hash outlive a test; a remembered tab would otherwise leak into the next
  // one.
  localStorage.clear();
  location.hash = '';
  router = new UIRouterReact();
  router.plugin(servicesPlugin);
  router.plugin(hashLocationPlugin);
  router.stateService.defaultErrorHandler(() => {});
  // `dynamic` keeps the state when only the tab changes, though a transition still runs; `squash`
  // leaves the empty default out of the address.
  const tab = { value: '', squash: true, dynamic: true };
  router.stateRegistry.register({ name: 'sites', url: '/sites?tab', params: { tab } });
  router.stateRegistry.register({ name: 'alerts', url: '/alerts' });
  router.stateRegistry.register({
    name: 'broken',
    resolve: { data: () => Promise.reject(new Error('no answer')) },
  });
  await go('sites');
});

afterEach(() => {
  cleanup();
  vi.useRealTimers();
  router.dispose();
});

/**
 * The async variant also lets promises settle between timers.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

it('polls on its own screen only, and on each arrival there', async () => {
  vi.useFakeTimers();
  const poll = vi.fn();
  const { unmount } = renderHook(() => usePollingOnState(poll, { stateName: 'sites' }), {
    wrapper,
  });
  expect(poll).not.toHaveBeenCalled();
  await pass(60_000);
  expect(poll).toHaveBeenCalledTimes(1);

  // Another tab on the same screen is no arrival, and three periods on "alerts" bring no poll: the
  // count stays at 1.
  await go('sites', { tab: 'devices' });
  await go('alerts');
  await pass(180_000);
  expect(poll).toHaveBeenCalledTimes(1);

  await go('sites');
  // The arrival itself polls, before any period has passed.
  expect(poll).toHaveBeenCalledTimes(2);
  unmount();
  await go('alerts');
  await go('sites');
  await pass(60_000);
  expect(poll).toHaveBeenCalledTimes(2);
});

it('polls at once when the polling starts anew, then a whole period later', async () => {
  vi.useFakeTimers();
  const asked: string[] = [];
  const { result, rerender } = renderHook(
    ({ filter }) =>
      usePollingOnState(
        () => asked.push(filter),
        { stateName: '*', interval: 1000, triggerAtBeginning: true },
        [filter],
      ),
    { wrapper, initialProps: { filter: 'all' } },
  );
  await pass(900);
  act(() => result.current());
  expect(asked).toEqual(['all', 'all']);
  // 1800 ms after the start: the first timer would have fired at 1000, the one restarted at 900 is
  // due at 1900.
  await pass(900);
  expect(asked).toHaveLength(2);

  rerender({ filter: 'down' });
  rerender({ filter: 'down' });
  // The second render has the same filter and starts nothing anew.
  expect(asked).toEqual(['all', 'all', 'down']);
  await go('alerts');
  await pass(1000);
  // One "down" for the arrival at "alerts", one for the period after it.
  expect(asked).toEqual(['all', 'all', 'down', 'down', 'down']);
});

it('tells of arrivals at the named screens, not of filters that change there', async () => {
  const onArrival = vi.fn();
  // The list may name a state that is not registered, such as "reports".
  renderHook(() => useOnStateChangeSuccess(['sites', 'reports'], onArrival), { wrapper });
  await go('sites', { tab: 'devices' });
  await go('alerts');
  expect(onArrival).not.toHaveBeenCalled();
  await go('sites');
  expect(onArrival).toHaveBeenCalledTimes(1);
});

it('knows while a change of the screen is under way, also when it fails or is overtaken', async () => {
  const arrive: Record<string, () => void> = {};
  for (const name of ['slow', 'slower']) {
    // Keeps the screen from coming until the test calls `arrive[name]`.
    const data = () => new Promise<void>((resolve) => Object.assign(arrive, { [name]: resolve }));
    router.stateRegistry.register({ name, resolve: { data } });
  }
  const { result } = renderHook(
    () => [useStateChangeInProgress(), useStateChangeInProgress(['alerts'])] as const,
    { wrapper },
  );
  const underWay = () => result.current.map(([isInProgress]) => isInProgress);

  act(() => void router.stateService.go('slow'));
  await waitFor(() => expect(underWay()).toEqual([true, false]));
  expect(result.current[0][1]).toMatchObject({
    toState: { name: 'slow' },
    fromState: { name: 'sites' },
  });
  act(() => void router.stateService.go('slower'));
  // The resolver must be there first, as the optional call below would silently do nothing without
  // it.
  await waitFor(() => expect(arrive).toHaveProperty('slower'));
  await act(async () => arrive.slow?.());
  // The end of the overtaken change must not clear the flag while its successor is under way. The
  // second hook watches "alerts" only and stays `false`.
  expect(underWay()).toEqual([true, false]);
  await act(async () => arrive.slower?.());
  await waitFor(() => expect(underWay()).toEqual([false, false]));

  await go('broken');
  expect(underWay()).toEqual([false, false]);

  // Somebody presses "Back" before the screen has come.
  act(() => void router.stateService.go('slow').catch(() => {}));
  await waitFor(() => expect(underWay()).toEqual([true, false]));
  // Aborting only marks the transition; the router notices it once the pending data has come.
  router.globals.transition?.abort();
  await act(async () => arrive.slow?.());
  await waitFor(() => expect(underWay()).toEqual([false, false]));
});

it.each([
  ['the one in the address', '/sites?tab=devices', 'alerts', 'devices'],
  ['the one seen last', '/sites', 'devices', 'devices'],
  [
    'the one seen last, for an address with a tab that is not there',
    '/sites?tab=x',
    'devices',
    'devices',
  ],
  ['the first without either', '/sites?tab=x', 'y', 'sites'],
])('opens a tab: %s', async (_, address, remembered, expected) => {
  const key = 'tarvex.inventory.lastVisitedTab.7';
  localStorage.setItem(key, JSON.stringify(remembered));
  const [, tab] = address.split('tab=');
  await go('sites', { tab });
  const { result } = renderHook(
    () => useSelectedTab(['sites', 'devices', 'alerts'], 'sites', key),
    { wrapper },
  );
  // A valid tab in the address wins over the remembered one; "x" and "y" are not among the tabs
  // and are passed over.
  expect(result.current[0]).toBe(expected);
  // The address is completed even if the tab came from the storage or the fallback.
  await waitFor(() => expect(location.hash).toBe(`#/sites?tab=${expected}`));

  act(() => result.current[1]('alerts'));
  await waitFor(() => expect(result.current[0]).toBe('alerts'));
  await waitFor(() => expect(location.hash).toBe('#/sites?tab=alerts'));
  expect(localStorage.getItem(key)).toBe('"alerts"');

  const told = vi.fn();
  rootScope.$on('menuTabChanged', told);
  for (const menu of ['nowhere', 'devices']) {
    act(() => rootScope.$broadcast('switchMenuTab', { menu }));
  }
  await waitFor(() => expect(result.current[0]).toBe('devices'));
  // "nowhere" is no tab, so it is neither opened nor announced. Listeners get the payload alone,
  // without an event before it.
  expect(told.mock.calls).toEqual([[{ menu: 'devices' }]]);
});
