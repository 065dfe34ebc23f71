/*
 * Checks with fake timers the moment at which a renewal falls due.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { scheduleRenewal } from './renewalTimer';

afterEach(() => void vi.useRealTimers());

it.each([
  ['two minutes before it ends', 3600, 3480],
  ['half-way through a short life', 180, 90],
  ['after some weeks, not at once, when it lasts for years', 10 ** 9, 2_147_483],
])('a token is renewed %s', (_when, life, seconds) => {
  vi.useFakeTimers();
  const renew = vi.fn();
  scheduleRenewal(life, renew, new AbortController().signal);
  vi.advanceTimersByTime(seconds * 1000 - 1);
  expect(renew).not.toHaveBeenCalled();
  // A whole second, since the longest delay is 2,147,483,647 ms and so ends 647 ms after the
  // seconds given above.
  vi.advanceTimersByTime(1000);
  expect(renew).toHaveBeenCalledOnce();
});
