/*
 * Checks both ways of getting a user ready: that a failure is made good by the next call, and that
 * a slow answer holds up the first screen no longer than the limit.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { serveSample } from '../../tests/support/sampleSession';
import { admitSoon, admitUser } from './admitUser';

afterEach(() => void vi.useRealTimers());

it('gets at the next navigation what the service refused at the one before', async () => {
  const { failures } = serveSample().records;
  // Refuses once, so the first call swallows the error and the second one loads the profiles.
  failures.push({ path: '/event-profile', status: 503, times: 1 });
  const users = inject('userService');
  await users.login('owner@sample.test', 'sample');
  await admitUser();
  await admitUser();
  expect(users.getUser().getEventProfiles()).toBeDefined();
});

it('keeps nobody waiting for what the first screen can do without', async () => {
  const users = inject('userService');
  await users.logout();
  serveSample();
  const answer = holdAnswers('/event-profile');
  await users.login('owner@sample.test', 'sample');
  // Only the timer of the limit is replaced; promises go on by themselves.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const admitted = admitSoon();
  // Just as long as the limit in admitSoon, so the timer wins the race against the held answer.
  vi.advanceTimersByTime(3000);
  await admitted;
  expect(users.getUser().getEventProfiles()).toBeUndefined();
  vi.useRealTimers();
  await answer();
});
