/*
 * Plays whole speed tests against the sample service, with the timeouts under the tests' control.
 * Each test collects the steps it is shown, then moves the clock to just before or after a point
 * of the timeline. Covered are a test that succeeds, one that the collector refuses, and one whose
 * screen is left.
 */
import { screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../../sample-service/service';
import { PATIENCE } from '../../../../tests/support/patience';
import { signInAs } from '../../../../tests/support/sampleSession';
import { runSpeedTest, type SpeedTestStep } from './runSpeedTest';

const SITE = 107_001;
let service: SampleService;
let shown: SpeedTestStep[];

beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 5 });
  await store.dispatch(agentsThunks.loadParallel());
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  shown = [];
  // Signing in and loading come first, while the timers are still real. Only timeouts are
  // replaced.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(async () => {
  // The clock is real again before logging out, so that nothing there waits for a timeout that
  // nobody advances.
  vi.useRealTimers();
  vi.restoreAllMocks();
  await inject('userService').logout();
});

it('the result is read once both phases were shown, however early it was there', async () => {
  const done = vi.fn();
  void runSpeedTest(new AbortController().signal, (step) => shown.push(step)).then(done);
  await vi.waitFor(() => expect(shown).toHaveLength(1), PATIENCE);
  // 13 seconds lie between the steps at 12.7 and 13.2, so upload is 'active' but not yet 'play'.
  await vi.advanceTimersByTimeAsync(13_000);
  expect(shown.slice(1)).toEqual([
    { download: 'play' },
    { download: 'complete' },
    { upload: 'active' },
  ]);
  // This makes 26.5 seconds: all steps were shown, but the end at 26.7 isn't reached. The next 300
  // ms pass it.
  await vi.advanceTimersByTimeAsync(13_500);
  expect(done).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(300);
  expect(done).toHaveBeenCalledWith('MEASURED');
  // The result doesn't name its server.
  const { server } = inject('netToolsService').getLastSpeedTest();
  expect(server.value?.location?.siteName).toBe('Frankfurt');
});

it('a collector that runs another test says so at once', async () => {
  service.records.collectorTests.running.add(SITE);
  const alert = vi.spyOn(inject('tvxPopup'), 'alert').mockResolvedValue(true);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const outcome = runSpeedTest(new AbortController().signal, (step) => shown.push(step));
  await vi.waitFor(() => expect(alert).toHaveBeenCalled(), PATIENCE);
  expect(await outcome).toBe('NOT_STARTED');
  expect(alert.mock.lastCall?.[0].subTitle).toMatch(/running another test/);
  // Longer than the whole timeline: the refusal must have cancelled the steps still to come, so
  // only the first one was ever shown.
  await vi.advanceTimersByTimeAsync(30_000);
  expect(shown).toHaveLength(1);
});

it('nothing goes on once the screen is left', async () => {
  const left = new AbortController();
  const outcome = runSpeedTest(left.signal, (step) => shown.push(step));
  await vi.waitFor(() => expect(shown).toHaveLength(1), PATIENCE);
  left.abort();
  await expect(outcome).rejects.toMatchObject({ name: 'AbortError' });
  await vi.advanceTimersByTimeAsync(30_000);
  expect(shown).toHaveLength(1);
  // Leaving isn't a failure, so no message may open.
  expect(screen.queryByRole('dialog')).toBeNull();
});
