/*
 * Runs the network check against a faked browser state and timer, and verifies that the event is
 * sent on a change and not on every check.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import '../../../tests/support/sampleSession';

afterEach(() => {
  vi.useRealTimers();
});

it('tells once that the network has gone, and once that it is back', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const told = vi.fn();
  rootScope.$on('$getStatusEvent', told);
  const isOnline = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const { data } = inject('agentService');
  const page = new AbortController();
  void inject('networkStatusService').monitorNetworkStatus(page.signal);

  const seen = [];
  // Each turn advances 5000 ms, the interval of the check. The second reading of a pair changes
  // nothing, so the calls go 1, 1, 2, 2.
  for (const online of [false, false, true, true]) {
    isOnline.mockReturnValue(online);
    await vi.advanceTimersByTimeAsync(5000);
    seen.push([data.networkOffline, told.mock.calls.length]);
  }
  expect(seen).toEqual([
    [true, 1],
    [true, 1],
    [false, 2],
    [false, 2],
  ]);
  page.abort();
});
