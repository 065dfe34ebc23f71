/*
 * Plays the browser's part for followOtherTabs: it dispatches the storage, pagehide and pageshow
 * events that another tab or the back button would cause. The tests then look at whether the user
 * is still logged in, what is left in localStorage and how often the page reloads. Each test
 * starts with the owner signed in.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import type { ApiFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { signInAs } from '../../tests/support/sampleSession';
import { actingAs } from './actingAs';
import { followOtherTabs } from './followOtherTabs';

const users = inject('userService');
const stored = () => localStorage.getItem('tarvex.userId');
const changeTo = (userId: string) => localStorage.setItem('tarvex.userId', userId);

/** What a browser tells its other tabs. */
function removeElsewhere(userId: number): void {
  // The event alone is sent and this tab's storage stays as it was, so the tests can see whether
  // the code under test removes the entry itself.
  const change = { key: 'tarvex.userId', oldValue: String(userId), newValue: null };
  dispatchEvent(new StorageEvent('storage', change));
}

function typeInto(autocomplete: string): void {
  const field = document.createElement('input');
  // The autocomplete value and a field that is not empty are what marks somebody as signing in.
  field.setAttribute('autocomplete', autocomplete);
  field.value = '12';
  document.body.append(field);
}

// Once for all tests, because the listeners stay on the window and a second round would react
// twice.
beforeAll(followOtherTabs);
beforeEach(async () => {
  await signInAs('owner');
});

it('signs out with the same person in another tab, and leaves a newer sign-in alone', async () => {
  removeElsewhere(users.getUserId() as number);
  expect(users.getUser().isLogged()).toBe(false);
  // Signing out because of another tab must leave the entry, which may belong to a newer sign-in
  // by then.
  expect(stored()).not.toBeNull();
});

it.each([
  ['says why where the service has ended the session', 'tarvex.refusedUserId', 401],
  ['is silent after a sign-out by hand', 'tarvex.userId', undefined],
])('%s in another tab', async (_what, key, status) => {
  const refusal = new Promise((resolve) => {
    const forget = rootScope.$on('UserLoggedOutEvent', (reason) => {
      forget();
      resolve((reason as ApiFailure | undefined)?.status);
    });
  });
  const userId = String(users.getUserId());
  // A refusal shows as an entry that appears with the person's id, a sign-out by hand as the
  // user's id that disappears.
  const [oldValue, newValue] = status ? [null, userId] : [userId, null];
  dispatchEvent(new StorageEvent('storage', { key, oldValue, newValue }));
  expect(await refusal).toBe(status);
  expect(stored()).not.toBeNull();
});

it.each<[string, () => unknown, boolean]>([
  ['goes on once its person has signed in', () => {}, true],
  ['stays while somebody else has', () => changeTo('1'), false],
  ['stays while a password is typed', () => typeInto('current-password'), false],
  ['stays while a one-time code is typed', () => typeInto('one-time-code'), false],
])('whose session the service has ended %s in another tab', async (_what, happen, goesOn) => {
  const reload = vi.spyOn(location, 'reload').mockReturnValue();
  const signIn = () =>
    dispatchEvent(new StorageEvent('storage', { key: 'tarvex.key', newValue: 'sealed' }));
  const comeBack = () => dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  // The session is not refused yet, so this sign-in must not reload the page.
  signIn();
  // The error is passed on as the reason for the sign-out, which marks the session as refused.
  await users.suspend(new Error('refused'));
  expect(reload).not.toHaveBeenCalled();
  happen();
  signIn();
  expect(reload).toHaveBeenCalledTimes(goesOn ? 1 : 0);
  // Nothing is told to a page that waits for the back button.
  comeBack();
  // No pagehide came before, so there is no former person to sign out, and the second reload comes
  // from goOn alone.
  expect(reload).toHaveBeenCalledTimes(goesOn ? 2 : 0);
  reload.mockRestore();
  // A field left behind would still count as somebody signing in.
  document.body.replaceChildren();
});

it('goes on when somebody else signs out', async () => {
  removeElsewhere(1);
  expect(users.getUser().isLogged()).toBe(true);
});

it('forgets whom the person who signs out acted as here', async () => {
  const ownerId = users.getUserId() as number;
  // The owner acts as 71003 here. The sign-out compares the id of the impersonator, so removing
  // the owner's id still applies to this tab.
  await users.login('owner@sample.test', 'sample', undefined, '71003');
  expect(actingAs(ownerId)).toBe('71003');
  removeElsewhere(ownerId);
  expect(actingAs(ownerId)).toBeUndefined();
});

it.each([
  ['signs out once it comes back after a sign-out', () => localStorage.removeItem('tarvex.userId')],
  ['signs out once it comes back after another sign-in', () => changeTo('1')],
  ['goes on when nothing has happened', () => {}],
])('a page that waits for the back button %s', async (what, happen) => {
  // Records person and key as the page is left; the pageshow below compares them with what is
  // stored by then.
  dispatchEvent(new Event('pagehide'));
  happen();
  // Only a page that was kept for the back button has persisted set; without it the listener
  // returns at once.
  dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  expect(users.getUser().isLogged()).toBe(what.startsWith('goes on'));
});

it('a page that waits for the back button loads anew once its person has another key', () => {
  const reload = vi.spyOn(location, 'reload').mockReturnValue();
  const comeBack = () => dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  dispatchEvent(new Event('pagehide'));
  comeBack();
  expect(reload).not.toHaveBeenCalled();
  // Same person, other key: the page reloads instead of signing out.
  localStorage.setItem('tarvex.keyId', '999');
  comeBack();
  expect(reload).toHaveBeenCalledOnce();
  reload.mockRestore();
});

it('leaves the sign-in that somebody else has stored since', async () => {
  changeTo('1');
  await users.logout();
  // The entry names somebody else by now, so this logout must not remove it.
  expect(stored()).toBe('1');
});
