/*
 * Checks what survives in the browser's storage when the page is loaded again: the session, the
 * person acted for, the cell and the connections to devices. Each test begins with a signed-in
 * owner, reloads, and then signs in from storage or by password. The sample service can be told to
 * fail or to delay, which separates a service that is down from a key that is refused.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { SampleService } from '../../sample-service/service';
import { reloadPage } from '../../tests/support/reloadPage';
import { signInAs } from '../../tests/support/sampleSession';

/**
 * Gives the user service of the reloaded page, so a test has to take a new one after each reload.
 */
const reload = async () => (await reloadPage()).inject('userService');

describe('after a reload', () => {
  let service: SampleService;
  // Storage is cleared first, then filled by the sign-in; the other way round there would be no
  // session to restore.
  beforeEach(async () => {
    localStorage.clear();
    service = await signInAs('owner');
  });

  it('the user is signed in again', async () => {
    const user = await (await reload()).loginWithStoredCredentials();
    expect(user.getUsername()).toBe('owner@sample.test');
  });

  it('whoever acts as another user goes on so, until that person signs in anew', async () => {
    const nameOf = async (user: Promise<{ name?: string | undefined }>) => (await user).name;
    let users = await reload();
    // The last argument names the user to act as. After the reload the name is therefore minion's,
    // although owner signed in; the later login without it brings owner back.
    await users.login('owner@sample.test', 'sample', undefined, '71003');
    users = await reload();
    expect(await nameOf(users.loginWithStoredCredentials())).toBe('minion@sample.test');
    await users.logout();
    await users.login('owner@sample.test', 'sample');
    users = await reload();
    expect(await nameOf(users.loginWithStoredCredentials())).toBe('owner@sample.test');
  });

  it('who follows a link meanwhile does not cut off the sign-in', async () => {
    service.records.failures.push({ path: '/token-api/', delay: 20 });
    const users = await reload();
    const first = users.loginWithStoredCredentials();
    // The wait of 10 ms is shorter than the delay of 20, so the second call comes while the first
    // is still open. Both must end in the very same user object.
    await new Promise((resolve) => setTimeout(resolve, 10));
    await expect(users.loginWithStoredCredentials()).resolves.toBe(await first);
  });

  it('a service that is down leaves the stored session for the next try', async () => {
    // Only one request fails. The second try uses the same page and succeeds, which it could not
    // if the failure had removed the stored key.
    service.records.failures.push({ path: '/token-api/', status: 503, times: 1 });
    const users = await reload();
    await expect(users.loginWithStoredCredentials()).rejects.toMatchObject({ status: 503 });
    await expect(users.loginWithStoredCredentials()).resolves.toMatchObject({
      name: 'owner@sample.test',
    });
  });

  it('a refused key is forgotten, and so are the connections to devices', async () => {
    // Revokes the keys at the service while the browser still holds its own, so the next use is
    // answered with 401.
    for (const key of service.records.keys.values()) key.isRevoked = true;
    // It opens a device without a password.
    localStorage.setItem('tarvex.agent7.device3.ip96354.c2ehttps443', '{}');
    const users = await reload();
    await expect(users.loginWithStoredCredentials()).rejects.toMatchObject({ status: 401 });
    expect(localStorage.getItem('tarvex.key')).toBeNull();
    expect(Object.keys(localStorage).join()).not.toContain('.c2e');
    // With no key left there is nothing to refuse: the rejection carries no error, unlike the 401
    // before.
    await expect(users.loginWithStoredCredentials()).rejects.toBeUndefined();
  });

  it('connections to devices are there for the same person, and for nobody else', async () => {
    const connection = 'tarvex.agent7.device3.ip96354.c2ehttps443';
    localStorage.setItem(connection, '{}');
    // The same owner returns, so the entry stays; minion's login below has to remove it.
    await (await reload()).login('owner@sample.test', 'sample');
    expect(localStorage.getItem(connection)).toBe('{}');
    await (await reload()).login('minion@sample.test', 'sample');
    expect(localStorage.getItem(connection)).toBeNull();
  });

  it('stays with its own cell when somebody else fails to sign in', async () => {
    const users = await reload();
    // Finding the cell succeeds and names another server, but the password is refused there. The
    // stored endpoint must not have moved by then.
    vi.stubGlobal('fetch', async (url: string) =>
      url.includes('/portal-api/')
        ? Response.json({ location: 'https://other.test/user-api/v1/user/9' })
        : new Response('', { status: 401 }),
    );
    await expect(users.login('minion@sample.test', 'wrong')).rejects.toMatchObject({ status: 401 });
    expect(localStorage.getItem('tarvex.cellApiEndpoint')).not.toContain('other.test');
  });

  it('is not taken for signed in while the application could not be loaded whole', async () => {
    const { inject } = await reloadPage();
    const { setServiceLoader } = await import('@/platform/serviceManifest');
    const users = inject('userService');
    // Makes the loading of the services fail although the session is good. The user must not count
    // as logged in after that, and once the loader works the same call succeeds.
    setServiceLoader(() => Promise.reject(new TypeError('Failed to fetch')));
    await expect(users.loginWithStoredCredentials()).rejects.toThrow('Failed to fetch');
    expect(users.getUser().isLogged()).toBe(false);
    setServiceLoader(async () => {});
    await expect(users.loginWithStoredCredentials()).resolves.toBeDefined();
  });

  it('is left alone by the demo', async () => {
    const { inject } = await reloadPage();
    const { switchDemoOn } = await import('@/platform/demo');
    switchDemoOn();
    const fetch = vi.spyOn(globalThis, 'fetch');
    await expect(inject('userService').loginWithStoredCredentials()).rejects.toMatchObject({
      status: 401,
    });
    // The first request goes to the demo's own path, so the 401 above does not come from using the
    // stored session.
    expect(fetch.mock.calls[0]?.[0]).toContain('/user/qvxj');
  });
});
