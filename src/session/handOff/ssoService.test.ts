/*
 * Drives handleSso as the landing does and checks which screen opens, who is signed in afterwards
 * and whether the person was asked first. The router merely records where it is sent, while
 * signing in goes through the injected user service to a sample service. Tests start signed out,
 * with empty storages and a new sample service, since what an earlier person leaves behind decides
 * whether a link is questioned.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { inject, registerServices } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { ask } from '../../../sample-service/core/askAs';
import type { SampleService } from '../../../sample-service/service';
import { reloadPage } from '../../../tests/support/reloadPage';
import { serveSample } from '../../../tests/support/sampleSession';
import { expectedReturn, expectReturn, giveUpReturn } from './expectedReturn';
import { readHandOver } from './handOver';
import { ssoService } from './ssoService';

const users = inject('userService');
const KEY = 'scramble';
/**
 * The cell lies on the page's own host, which isTrustedCell accepts; otherwise signIn would leave
 * the key unused.
 */
const CELL = `${location.origin}/user-api/v1/`;
const scrambled = (text: string) => inject('XORCipher').encode(KEY, text);
const owner = { name: 'owner@sample.test', userId: 71001 };
const opened: unknown[] = [];
// Each call is kept as the array of its arguments, so opened[0][0] is the name of the first screen
// gone to.
registerServices({
  router: () =>
    ({ stateService: { go: async (...target: unknown[]) => opened.push(target) } }) as never,
});

let service: SampleService;
afterEach(() => {
  vi.restoreAllMocks();
});
beforeEach(async () => {
  // Signing out keeps the last person's name in storage, so the storages are cleared after it. The
  // other way round, the next test's link would be compared with that person.
  await users.logout();
  localStorage.clear();
  sessionStorage.clear();
  opened.length = 0;
  service = serveSample();
});

/**
 * Resolves to the first screen opened since the list was last emptied. The address must be bare
 * before handleSso runs and stay so after it: the parameters are then held in memory and taken
 * from there once.
 */
async function arrive(parameters: Record<string, string>) {
  location.hash = `/sso?${new URLSearchParams(parameters)}`;
  readHandOver(); // As the entry does, long before the landing.
  expect(location.hash).toMatch(/#\/sso$/);
  await ssoService.handleSso('app.agent', 'welcome', { agentId: 7 });
  expect(location.hash).toBe('#/sso');
  return (opened[0] as string[])[0];
}

/** What an identity provider hands over for the owner. */
async function handOver() {
  const { body, headers } = await ask(service, '/key-api/v1/user/71001/key', {
    headers: { Authorization: `Basic ${btoa('owner@sample.test:sample')}` },
    body: {},
  });
  // The key's id is the last segment of the Location header: one that ends in /42 gives the kid
  // 42.
  const kid = headers.get('Location')?.split('/').at(-1) ?? '';
  return { k: KEY, a: scrambled(body), id: '71001', kid, e: scrambled(CELL) };
}

test('a name and a password sign in, ahead of a key', async () => {
  // signIn returns from its branch for u and p before it would use a key, so the value of a does
  // not matter.
  const parameters = { k: KEY, u: scrambled('minion@sample.test'), p: scrambled('sample'), a: 'x' };
  expect(await arrive(parameters)).toBe('app.agent');
  expect(users.getUserName()).toBe('minion@sample.test');
});

test('a key signs in, also after a reload', async () => {
  // The expected id equals the link's id, 71001, so mayBecome agrees at once. Signing in then uses
  // the expectation up.
  expectReturn(owner.name, owner.userId);
  expect(await arrive(await handOver())).toBe('app.agent');
  expect(expectedReturn()).toEqual({});
  expect(users.getUserName()).toBe('owner@sample.test');
  const nextPage = await reloadPage();
  // Without arguments the sign-in has only stored credentials to go by, so this shows that the
  // handed-over key was kept.
  await expect(nextPage.inject('userService').loginWithStoredCredentials()).resolves.toMatchObject({
    name: 'owner@sample.test',
  });
});

// Each row drops out of signIn at another point: nothing to read, no k to read it with, text that
// yields no name, and a cell that isTrustedCell turns down. What remains is the stored session,
// and there is none, so the fallback opens.
test.each([
  ['nothing', {}],
  ['no key to read it with', { u: 'eA==', p: 'eA==' }],
  ['what is no base64', { k: KEY, u: '%%%', p: '%%%' }],
  [
    "somebody else's host",
    { k: KEY, a: scrambled('1-2-x'), id: '2', e: scrambled('https://evil.test/user-api/v1/') },
  ],
])('%s leads to the fallback without a request', async (_case, parameters) => {
  const fetch = vi.spyOn(globalThis, 'fetch');
  expect(await arrive(parameters as Record<string, string>)).toBe('welcome');
  expect(fetch).not.toHaveBeenCalled();
});

test('whoever is signed in goes on when nothing is handed over', async () => {
  await users.login('owner@sample.test', 'sample');
  expect(await arrive({})).toBe('app.agent');
  expect(users.getUser().isLogged()).toBe(true);
});

// With the owner's own link the wrong password is never tried, because signIn goes on with the
// session that is already there. The minion's links suspend that session first, so a wrong
// password leaves nobody signed in on this page.
test.each([
  ["goes on with a link of one's own", 'owner', 'wrong', 'owner@sample.test', 'app.agent'],
  ["becomes the other by a stranger's link", 'minion', 'sample', 'minion@sample.test', 'app.agent'],
  ["is nobody once a stranger's link fails", 'minion', 'wrong', undefined, 'welcome'],
])('whoever is signed in on this page %s', async (_, account, password, name, screen) => {
  await users.login('owner@sample.test', 'sample');
  // Taken before the link arrives, to follow the old session: it ends when mayBecome suspends it
  // after a yes, and lives on when the link is the owner's own.
  const session = sessionLifetime.signal;
  vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(true);
  const link = { k: KEY, u: scrambled(`${account}@sample.test`), p: scrambled(password) };
  expect(await arrive(link)).toBe(screen);
  expect(users.getUserName()).toBe(name);
  expect(session.aborted).toBe(account !== 'owner');
  // Other tabs are still signed in until somebody else is.
  expect(localStorage.getItem('tarvex.userId')).toBe(
    name === 'minion@sample.test' ? '71003' : '71001',
  );
});

// After a refusal the minion's stored session is resumed, and app.overview opens instead of the
// link's app.agent, which concerns the other account.
test.each([
  ['goes on as before when that is refused', false, 'minion@sample.test', 'app.overview'],
  ['becomes the other once that is wanted', true, 'owner@sample.test', 'app.agent'],
])("whoever is signed in and opens a stranger's link %s", async (_, isSure, name, screen) => {
  await users.login('minion@sample.test', 'sample');
  // As in a new tab.
  await users.suspend();
  // Nor does a single sign-on as the other person let them in that was given up there.
  expectReturn(owner.name, owner.userId);
  giveUpReturn();
  const ask = vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(isSure);
  expect(await arrive(await handOver())).toBe(screen);
  expect(ask).toHaveBeenCalledOnce();
  expect(users.getUserName()).toBe(name);
});

// Here a refusal finds no session to resume. That rejection carries no error, so signIn turns it
// into a plain false and the fallback opens.
test.each([
  ['leads to the sign-in when that is refused', false, undefined, 'welcome'],
  ['signs in once that is wanted', true, 'owner@sample.test', 'app.agent'],
])("whoever has signed out and opens a stranger's link %s", async (_, isSure, name, screen) => {
  await users.login('minion@sample.test', 'sample');
  await users.logout();
  const ask = vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(isSure);
  expect(await arrive(await handOver())).toBe(screen);
  expect(ask).toHaveBeenCalledOnce();
  expect(users.getUserName()).toBe(name);
});

test.each([
  ['at the identity provider', () => {}],
  ['back on the sign-in', giveUpReturn],
])('a single sign-on that was given up %s lets no stranger in', async (_, giveUp) => {
  // With local storage empty, this expectation is all that tells personHere who was here last. Its
  // id, 71003, differs from the links' 71001.
  expectReturn('minion@sample.test', 71003);
  giveUp();
  const ask = vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(false);
  const password = { k: KEY, u: scrambled('owner@sample.test'), p: scrambled('sample') };
  // A refusal must not use the expectation up: the next link would then find nobody to compare
  // with and sign in unasked. The password link carries no id and is compared by name.
  for (const link of [await handOver(), password, await handOver()]) {
    // arrive reads the first entry, which would otherwise still be that of the previous link.
    opened.length = 0;
    expect(await arrive(link)).toBe('welcome');
  }
  expect(ask).toHaveBeenCalledTimes(3);
});

test.each([
  ['with it', '#/sso?k=1', undefined],
  ['in another way', '#/sites', true],
])(
  'a page that starts %s decides whether a return is still expected',
  async (_, hash, isGivenUp) => {
    expectReturn(owner.name, owner.userId);
    location.hash = hash;
    // clearAddress does its work while it is imported, so it has to be loaded afresh for each row.
    // The expectation lies in the tab's storage and outlasts the reset.
    vi.resetModules();
    await import('../clearAddress');
    expect(expectedReturn()).toMatchObject(owner);
    expect(expectedReturn().isGivenUp).toBe(isGivenUp);
  },
);

// Three ways to pass unasked: the last person's id matches; the id is unknown, so the link's own
// id is taken for it; or the expected return names 71001 although the minion was here last.
test.each([
  ['opens a link of their own', 'owner@sample.test', () => {}],
  [
    'opens one where an earlier version has kept only their name',
    'owner@sample.test',
    () => localStorage.removeItem('tarvex.lastPersonId'),
  ],
  [
    'comes back from single sign-on',
    'minion@sample.test',
    () => expectReturn(owner.name, owner.userId),
  ],
])('whoever has signed out and %s is not asked', async (_, last, leave) => {
  await users.login(last, 'sample');
  await users.logout();
  leave();
  const ask = vi.spyOn(inject('tvxPopup'), 'confirm');
  expect(await arrive(await handOver())).toBe('app.agent');
  expect(ask).not.toHaveBeenCalled();
});

test('links of their own ask nothing, also those to act as another user', async () => {
  await users.login('owner@sample.test', 'sample');
  await users.suspend();
  const ask = vi.spyOn(inject('tvxPopup'), 'confirm');
  // The link's id is compared, not its iid: 71001 is the stored person, so acting as 71003 needs
  // no question.
  expect(await arrive({ ...(await handOver()), iid: '71003' })).toBe('app.agent');
  expect(ask).not.toHaveBeenCalled();
  expect(users.getUserName()).toBe('minion@sample.test');
});

test('a refused key leaves the stored session alone', async () => {
  vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(true);
  // The stored id 9 differs from the link's 71001, so mayBecome asks, hence the yes above. Nobody
  // is signed in on this page, so nothing is suspended.
  for (const [name, value] of Object.entries({ key: 'stored', userId: '9', keyId: '8' })) {
    localStorage.setItem(`tarvex.${name}`, value);
  }
  // The wrong a comes after the spread and replaces the good key, while id and kid stay valid.
  expect(await arrive({ ...(await handOver()), a: scrambled('wrong') })).toBe('welcome');
  expect(localStorage.getItem('tarvex.userId')).toBe('9');
  expect(service.records.sessions.size).toBe(0);
});
