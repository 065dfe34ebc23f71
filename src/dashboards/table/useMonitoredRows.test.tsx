/*
 * Counts how often the hook asks a mocked question while fake timers and a real router move time
 * and screens on. A table's visibility is changed by rendering again with other props, and the
 * open screen by going to another state. Timers and router are set up anew for each test, and the
 * tables are unmounted at the end.
 */
import { act, renderHook } from '@testing-library/react';
import { hashLocationPlugin } from '@uirouter/core';
import { servicesPlugin, UIRouter, UIRouterReact } from '@uirouter/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { question } from '@/api/question';
import type { MonitoredRows } from './monitoredRows';
import { useMonitoredRows } from './useMonitoredRows';

let router: UIRouterReact;
const wrapper = ({ children }: { children: ReactNode }) => (
  <UIRouter router={router}>{children}</UIRouter>
);
const go = (state: string) => act(async () => void (await router.stateService.go(state)));
/**
 * The async variant also lets promises settle between timers, so an answer can arrive before the
 * next poll; a pass of 0 only flushes what is due.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const INTERVAL = 120_000;

const ask = vi.fn(async (): Promise<MonitoredRows> => ({ rows: [], readAt: 0, hasMore: false }));
/**
 * The filter id never reaches the mock; it serves to tell the questions apart, and each test takes
 * its own number.
 */
const rows = question('rows', (_lifetime, _filterId: number) => ask());

beforeEach(async () => {
  vi.useFakeTimers();
  // Forgets the calls but keeps the implementation, so the default answer is still given.
  ask.mockClear();
  router = new UIRouterReact();
  router.plugin(servicesPlugin);
  router.plugin(hashLocationPlugin);
  router.stateRegistry.register({ name: 'app' });
  router.stateRegistry.register({ name: 'app.monitoringDashboard', url: '/monitoring' });
  router.stateRegistry.register({ name: 'sites', url: '/sites' });
  await go('app.monitoringDashboard');
});
afterEach(() => {
  vi.useRealTimers();
  router.dispose();
});

const show = (filterId: number, isShown: boolean, isIndependent = false) =>
  renderHook((props) => useMonitoredRows(rows(props.filterId), props), {
    wrapper,
    initialProps: { filterId, isShown, isIndependent },
  });

it('asks nothing unseen, once when it is shown, and then every two minutes', async () => {
  const table = show(1, false);
  await pass(3 * INTERVAL);
  expect(ask).not.toHaveBeenCalled();
  table.rerender({ filterId: 1, isShown: true, isIndependent: false });
  await pass(0);
  expect(ask).toHaveBeenCalledTimes(1);
  await pass(INTERVAL);
  expect(ask).toHaveBeenCalledTimes(2);

  // Away for a while it keeps its rows, and makes up for all missed polls by one.
  table.rerender({ filterId: 1, isShown: false, isIndependent: false });
  await pass(3 * INTERVAL);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(table.result.current.answer).toBeDefined();
  table.rerender({ filterId: 1, isShown: true, isIndependent: false });
  // Being shown again restarts the interval: the third question comes at once, and the fourth a
  // full 120,000 ms later, not a millisecond sooner.
  await pass(INTERVAL - 1);
  expect(ask).toHaveBeenCalledTimes(3);
  await pass(1);
  expect(ask).toHaveBeenCalledTimes(4);
  table.unmount();
});

it('a poll that is never answered does not end the polling', async () => {
  const table = show(9, true);
  await pass(0);
  ask.mockReturnValueOnce(new Promise(() => {}));
  // The first of these polls asks and gets no answer; the second finds it loading, notes the time
  // and holds back. One interval later more than a minute has passed, so the third poll asks
  // again.
  await pass(2 * INTERVAL);
  expect(ask).toHaveBeenCalledTimes(2);
  await pass(INTERVAL);
  expect(ask).toHaveBeenCalledTimes(3);
  table.unmount();
});

it('a slow answer is not asked for anew on the way through other screens', async () => {
  const table = show(10, true, true);
  await pass(0);
  ask.mockReturnValueOnce(new Promise(() => {}));
  for (const state of ['sites', 'app.monitoringDashboard', 'sites']) {
    await go(state);
    await pass(0);
  }
  // One question from the start and one on the way: the fake clock stands still meanwhile, so the
  // waiting limit isn't reached and further polls hold back.
  expect(ask).toHaveBeenCalledTimes(2);
  table.unmount();
});

it.each([
  ['in its tile', false, 0],
  ['in a window of its own', true, 2],
])('while another screen is open, a table %s polls as it should', async (_, isOwn, times) => {
  // Gives the ids 2 and 4, so the two cases don't share a question.
  const table = show(2 + times, true, isOwn);
  await pass(0);
  await go('sites');
  // Cleared after the change of screen, so that only the polls of the next two intervals count.
  ask.mockClear();
  await pass(2 * INTERVAL);
  expect(ask).toHaveBeenCalledTimes(times);
  table.unmount();
});
