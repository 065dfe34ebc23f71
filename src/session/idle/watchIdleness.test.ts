/*
 * Plays one long scenario in the opened application with a faked clock: signs of life put the
 * question off, the right password restores the stored key, and leaving signs out. The steps
 * depend on their order, since clock, storage and session carry over.
 */
import { screen, waitFor } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { openApplication } from '../../../tests/support/openApplication';
import { watchIdleness } from './watchIdleness';

afterEach(() => void vi.useRealTimers());

/**
 * Without a delay between keystrokes, typing does not wait for the timers that are faked below.
 */
const person = userEvent.setup({ delay: null });
const storedKey = () =>
  inject('$localStorage')
    .getEncrypted('tarvex.key')
    .catch(() => undefined);

it('asks for the password after a quarter of an hour without a touch, and keeps the key away', async () => {
  await openApplication('owner', '/sites');
  const key = await storedKey();
  expect(key).toBeTruthy();
  // The faked clock also moves along with real time, so that waitFor and the findBy queries can go
  // on polling.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], shouldAdvanceTime: true });
  watchIdleness(inject('userService').getUser(), sessionLifetime.signal);

  vi.advanceTimersByTime(14 * 60_000);
  document.body.click();
  // A click is not among the watched signs, but this is: it moves the deadline from minute 15 to
  // minute 29.
  document.dispatchEvent(new Event('pointerdown'));
  vi.advanceTimersByTime(14 * 60_000);
  // The same person works in another tab, then somebody else does.
  const storage = inject('$localStorage');
  // Written at minute 28, which moves the deadline to minute 43; the check below happens at minute
  // 42.
  storage.set(`tarvex.lastSignOfLife.${inject('userService').getUserId()}`, Date.now());
  vi.advanceTimersByTime(14 * 60_000);
  expect(screen.queryByText('Session suspended')).toBeNull();
  storage.set('tarvex.lastSignOfLife.1', Date.now());

  // Minute 43. The sign stored for person 1 a minute ago changes nothing, as each person has an
  // entry of their own.
  vi.advanceTimersByTime(60_000);
  const password = await screen.findByLabelText('Enter your Password');
  expect(await storedKey()).toBeUndefined();
  await person.type(password, 'guess{Enter}');
  await screen.findByText('Wrong password');
  await person.clear(password);
  await person.type(password, 'sample');
  expect(screen.queryByText('Wrong password')).toBeNull();
  // The same person had signed in anew in a tab that is suspended as well.
  storage.set('tarvex.keyId', '7');
  await person.keyboard('{Enter}');
  // No newer key was stored meanwhile, so askForPassword writes its own back, and the key id with
  // it in place of 7.
  await waitFor(async () => expect(await storedKey()).toBe(key));
  expect(storage.get('tarvex.keyId')).toBe(String(inject('authService').getAuthKeyId()));

  // The device has slept, and with it the timers: the first touch asks, and the late timer not again.
  vi.setSystemTime(Date.now() + 60 * 60_000);
  document.dispatchEvent(new Event('pointermove'));
  await screen.findByText('Session suspended');
  vi.advanceTimersByTime(15 * 60_000);
  await waitFor(async () => expect(await storedKey()).toBeUndefined());
  const userId = String(storage.get('tarvex.userId'));
  storage.set('tarvex.userId', '1');
  // The stored key now belongs to person 1, so resuming must go on in this tab without writing
  // over it.
  await storage.setEncrypted('tarvex.key', 'of somebody else');
  await person.type(screen.getByLabelText('Enter your Password'), 'sample{Enter}');
  await waitFor(() => expect(screen.queryByText('Session suspended')).toBeNull());
  expect(await storedKey()).toBe('of somebody else');
  // The next suspension takes the stored key away only if the stored id is this person's again.
  storage.set('tarvex.userId', userId);

  vi.advanceTimersByTime(15 * 60_000);
  await person.click(await screen.findByText('Logout'));
  await waitFor(() => expect(inject('userService').getUser().isLogged()).toBe(false));
  const { globals } = inject('router');
  await waitFor(() => expect(globals.current.name).toBe('welcome'));
  // The next sign-in leads back.
  expect(globals.params.stateToGo).toBe('app.sitesExplorer');
});
