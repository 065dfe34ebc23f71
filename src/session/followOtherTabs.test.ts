import { beforeAll, beforeEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../tests/support/sampleSession';
import { followOtherTabs } from './followOtherTabs';

const users = inject('userService');
const stored = () => localStorage.getItem('tarvex.userId');

/** What a browser tells its other tabs. */
function removeElsewhere(userId: number): void {
  const change = { key: 'tarvex.userId', oldValue: String(userId), newValue: null };
  dispatchEvent(new StorageEvent('storage', change));
}

beforeAll(followOtherTabs);
beforeEach(async () => {
  await signInAs('owner');
});

it('signs out with the same person in another tab, and leaves a newer sign-in alone', async () => {
  removeElsewhere(users.getUserId() as number);
  expect(users.getUser().isLogged()).toBe(false);
  expect(stored()).not.toBeNull();
});

it('goes on when somebody else signs out', async () => {
  removeElsewhere(1);
  expect(users.getUser().isLogged()).toBe(true);
});

it('leaves the sign-in that somebody else has stored since', async () => {
  localStorage.setItem('tarvex.userId', '1');
  await users.logout();
  expect(stored()).toBe('1');
});
