/*
 * Checks how lifetimes end one another and stop timers, on a clock that the tests move by hand.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { latestLifetime, renewable, runEvery } from './lifetime';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it('of a site ends with the session each time, but never ends the session', () => {
  const session = renewable();
  const site = renewable(session);
  // The session ends twice, since the site has to follow the new session's signal after the first
  // end.
  for (const end of [site.end, session.end, session.end]) {
    // Both signals are taken before the end, because afterwards the getters give the new ones.
    const { signal } = site;
    const ofSession = session.signal;
    end();
    expect(signal.aborted).toBe(true);
    expect(ofSession.aborted).toBe(end === session.end);
    expect([site.signal.aborted, session.signal.aborted]).toEqual([false, false]);
  }
});

it('of a search ends with the next search, and with its screen', () => {
  const screen = new AbortController();
  const next = latestLifetime(screen.signal);
  const searches = [next(), next()];
  expect(searches.map(({ aborted }) => aborted)).toEqual([true, false]);
  screen.abort();
  expect(searches.map(({ aborted }) => aborted)).toEqual([true, true]);
});

it('stops what repeats, also from within', () => {
  const screen = new AbortController();
  const run = vi.fn(() => {
    if (run.mock.calls.length === 3) screen.abort();
  });
  runEvery(1000, run, screen.signal);
  // Runs fall at 1000 and 2000; the third is due one millisecond later.
  vi.advanceTimersByTime(2999);
  expect(run).toHaveBeenCalledTimes(2);
  // The next run is already scheduled when the third one aborts, so the abort has to clear that
  // timer.
  vi.advanceTimersByTime(5000);
  expect(run).toHaveBeenCalledTimes(3);

  // A lifetime that is already over starts no timer at all.
  runEvery(1000, run, screen.signal);
  vi.advanceTimersByTime(5000);
  expect(run).toHaveBeenCalledTimes(3);
});
