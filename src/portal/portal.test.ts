/*
 * Checks what leaves the application through the portal folder: addresses that carry the session,
 * the search for the public address, and downloads. The address tests run on a signed-in owner and
 * take the finished address apart again. The others replace `fetch`, so that the answers and their
 * order are fixed.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { signInAs } from '../../tests/support/sampleSession';
import { agentSetupAddress, aliasAddress, portalAddress } from './portalAddress';

beforeEach(async () => {
  await signInAs('owner', { sites: 1 });
  settings.DEVELOPMENT_PORTAL_URL = 'https://portal.test';
});
afterEach(async () => {
  vi.restoreAllMocks();
  await inject('userService').logout();
});

/**
 * Lists the parameter names in their order, so `x?a=1&e=2` gives `a e`.
 */
const names = (address: string) =>
  [...(address.split('?')[1] ?? '').matchAll(/(?:^|&)(\w+)=/g)].map(([, name]) => name).join(' ');

// A `null` state leaves the parameter out, while an omitted one falls back to `overview`, so
// `state` is back in the last check.
it('hands the session to the portal, in the form that it reads', () => {
  const address = portalAddress('HOME', 42);
  expect(address.startsWith('https://portal.test/webapp/#/sso?a=')).toBe(true);
  expect(names(address)).toBe('a e id kid k w agentid state');
  expect(names(portalAddress(null))).toBe('a e id kid k w');

  const parameters = new URLSearchParams(address.split('?')[1]);
  const key = parameters.get('k') ?? '';
  expect(key).toMatch(/^[\da-z]{5}$/);
  const { decode } = inject('XORCipher');
  expect(decode(key, parameters.get('a') ?? '')).toBe(inject('authService').getAuthKey());

  // With an impersonator, `id` tells who really acts and `iid` the user acted for.
  const user = inject('userService').getUser();
  vi.spyOn(user, 'getImpersonator').mockReturnValue(new User({ id: 5 }));
  expect(portalAddress()).toContain('&id=5&');
  expect(names(portalAddress())).toBe('a e id kid k w iid state');
});

it('hands the session over for another user, here and on the portal', () => {
  const address = aliasAddress(71_003, 'webapp');
  expect(address).toMatch(new RegExp(`^${location.origin}/#/sso\\?a=`));
  expect(names(address)).toBe('a e id kid k iid w');
  expect(address).toContain('&iid=71003&');
  expect(aliasAddress(71_003, 'portal')).toMatch(/^https:\/\/portal.test\/#\/sso\?a=/);
});

// One address is public, one is not plain http, and one only begins like a private address. The
// check comes before `handOff`, so no parameters are built for them.
it.each(['http://8.8.8.8:3000', 'https://192.168.1.4', 'http://192.168.1.4.evil.test'])(
  'keeps the session from %s',
  (base) => {
    expect(() => agentSetupAddress(base)).toThrow();
    expect(agentSetupAddress('http://192.168.1.4:3000')).toMatch(/^http:\/\/192.168.1.4:3000\/#/);
  },
);

// The first three answers are a failure, an empty address and a text that is no address. The
// fourth counts once its line break is removed.
it('takes the public address from the first service that tells one', async () => {
  settings.PUBLIC_IP_SERVICES = ['https://a.test', 'https://b.test', 'https://c.test', '/d'];
  const answers = [
    new Response('', { status: 500 }),
    Response.json({ ip: '' }),
    new Response('<script>alert(1)</script>'),
    new Response('203.0.113.24\n'),
  ];
  vi.stubGlobal('fetch', async () => answers.shift());
  expect(await inject('utilsService').getPublicIpAddress()).toBe('203.0.113.24');
});

// A web page in place of the text is rejected before anything is saved, so the link count stays at
// one.
it('keeps a text in an archive, under its whole name', async () => {
  vi.stubGlobal('fetch', async () => new Response('all is well'));
  const links = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();
  await inject('utilsService').downloadFile('https://files.test/1', 'report.final.txt');
  expect((links.mock.contexts[0] as HTMLAnchorElement).download).toBe('report.final.zip');

  vi.stubGlobal('fetch', async () => new Response('<!doctype html>Welcome to our hotel'));
  const download = inject('utilsService').downloadFile('https://files.test/1', 'report.txt');
  await expect(download).rejects.toMatchObject({ code: 'NO_ANSWER' });
  expect(links).toHaveBeenCalledOnce();
});
