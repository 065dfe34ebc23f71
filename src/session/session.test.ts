/*
 * Plays sign-ins, renewals and sign-outs against the sample service, stubbing fetch where an
 * answer must be late, odd or counted. The services for authentication and users are shared by all
 * tests, so each test of a running session begins with a new sign-in and ends with a sign-out. Two
 * levers in the service's records decide what happens to a refused request: cleared sessions make
 * the token worthless but let the key fetch another, while revoked keys make that renewal fail as
 * well.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ContainerRegistry, ContainerToken, TarvexHostToken } from '@/api/host/containerRegistry';
import { HttpClientService } from '@/api/host/httpClientService';
import { httpClient, sendForHandler } from '@/api/sessionClient';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { SampleService } from '../../sample-service/service';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { serveSample, signInAs } from '../../tests/support/sampleSession';
import { keepRequests } from '../../tests/support/sentRequests';
import { sessionRequests } from './sessionRequests';
import { storeSession } from './storedSession';

const auth = inject('authService');
const users = inject('userService');

/** The requests that are sent from now on. */
function recordRequests(): Request[] {
  const sent: Request[] = [];
  // Wraps the fetch that is in place now, so a test has to stub its answers first and record
  // afterwards; the other way round nothing would be recorded.
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', (input: string, init?: RequestInit) => {
    sent.push(new Request(new URL(input, location.href), init));
    return fetch(input, init);
  });
  return sent;
}

/**
 * A function, because the user's id is known only once somebody has signed in.
 */
const site = (id: number) =>
  `${inject('configService').getUrl()}user/${users.getUserId()}/agent/${id}`;

describe('a sign-in', () => {
  it.each(['/portal-api/', '/authentication', '/key-api/', '/token-api/'])(
    'goes no further when a page of text answers for %s',
    async (path) => {
      const service = serveSample();
      vi.stubGlobal('fetch', async (url: string, init: RequestInit) =>
        url.includes(path)
          ? new Response('<h1>Welcome to the hotel</h1>')
          : service.fetch(new Request(url, init)),
      );
      const sent = recordRequests();
      const signIn = users.login('owner@sample.test', 'sample');
      // The page comes with status 200, so a good status alone must not count as an answer; the
      // rejection carries that same status.
      await expect(signIn).rejects.toMatchObject({ status: 200 });
      // The last request is the one that got the page, which proves that no later step was tried.
      expect(sent.at(-1)?.url).toContain(path);
    },
  );

  it('takes no names that are none, which every screen would show', async () => {
    const service = serveSample();
    vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
      const answer = await service.fetch(new Request(new URL(url, location.href), init));
      // Only the record of the user is altered; the other answers of the sign-in pass unchanged.
      if (!url.includes('show_details')) return answer;
      const name = { first: 'Ada' };
      return Response.json({ ...(await answer.json()), name, details: { display_name: name } });
    });
    const { name, details } = await users.login('owner@sample.test', 'sample');
    // readUser turns a name that is no string into an empty one.
    expect([name, details?.display_name]).toEqual(['', '']);
    await users.logout();
  });

  it('waits for each of its answers for a while only', async () => {
    const sent = keepRequests(() => new Response());
    // Some of these may reject because the answers are empty; only what was sent matters here.
    await Promise.allSettled([
      sessionRequests.findCell('a'),
      sessionRequests.checkCredentials('a', 'b'),
      sessionRequests.createKey(1, 'a', 'b', { type: 'VOLATILE', device_name: 'c' }),
      sessionRequests.createToken(1, 'd'),
    ]);
    expect(sent.map((request) => request.split(' ').at(-1))).toEqual(Array(4).fill('15s'));
  });
});

describe('a session', () => {
  let service: SampleService;
  let signOuts: number;
  // Registered once for the whole group and never removed, hence the counter is set back before
  // each test.
  rootScope.$on('UserLoggedOutEvent', () => {
    signOuts += 1;
  });

  beforeEach(async () => {
    service = await signInAs('owner');
    // Comes after the sign-in, so that a sign-out on the way there is not counted.
    signOuts = 0;
  });
  afterEach(() => users.logout());

  it('keeps its user while the record of one is read', async () => {
    const current = users.getUser();
    const read = await users.fetchUser(users.getUserId() as number);
    // Reading a record creates a separate user and must not replace the one who is signed in.
    expect(read).not.toBe(current);
    expect(read.name).toBe(current.name);
    expect(users.getUser()).toBe(current);
  });

  it('tells the terms in force where its user lives', async () => {
    const versions = await users.getCurrentAgreementVersions(users.getUser().country);
    expect(versions?.TC).toMatchObject({ full: '3-2025' });
    expect(await users.getCurrentAgreementVersions()).toBeUndefined();
  });

  it('renews once for all requests that are refused together', async () => {
    // The service forgets the tokens but keeps the keys, so each request is refused once and a
    // renewal can succeed.
    service.records.sessions.clear();
    const sent = recordRequests();
    const ids = [...service.records.sites.keys()].slice(0, 10);

    const answers = await Promise.all(
      ids.map((id) => sendForHandler<{ id: number }>({ method: 'GET', url: site(id) })),
    );

    expect(answers.map(({ data }) => data.id)).toEqual(ids);
    expect(sent.filter(({ url }) => url.includes('/token-api/'))).toHaveLength(1);
    // Ten refused requests, one for the new token and ten repeats make 21.
    expect(sent).toHaveLength(21);
    expect(users.getUser().isLogged()).toBe(true);
  });

  it('repeats also what was refused before a renewal and answered after it', async () => {
    const url = `${inject('configService').getUrl()}user/${users.getUserId()}/settings`;
    const refused = auth.getSessionToken();
    const { fetch } = globalThis;
    let delay = 0;
    vi.stubGlobal('fetch', async (input: string, init: RequestInit) => {
      if (new Headers(init.headers).get('X-Session-Token') !== refused) return fetch(input, init);
      // The first refusal comes after 0 ms, the second after 100 ms, when the first has had time
      // to bring a new token. The second must then be repeated with that token.
      await new Promise((resolve) => setTimeout(resolve, delay++ * 100));
      return new Response('', { status: 401 });
    });
    const requests = [1, 2].map(() => sendForHandler({ method: 'GET', url }));
    await expect(Promise.all(requests)).resolves.toHaveLength(2);
  });

  it('outlasts a late refusal that was meant for the one before', async () => {
    const { fetch } = globalThis;
    let refuse = () => {};
    const refusal = new Promise<Response>((resolve) => {
      refuse = () => resolve(new Response('', { status: 401 }));
    });
    // Only the renewal meets this pending answer: it has to call fetch before the next lines put
    // the former one back, and nothing is awaited in between.
    vi.stubGlobal('fetch', () => refusal);
    const renewal = expect(auth.renewSession()).rejects.toMatchObject({ status: 401 });
    vi.stubGlobal('fetch', fetch);
    await users.logout();
    await users.login('minion@sample.test', 'sample');

    refuse();
    await renewal;
    // The 401 belongs to the owner's renewal and must not end the session of the person who signed
    // in since.
    expect(users.getUser().isLogged()).toBe(true);
  });

  it('ends once when the service refuses the key', async () => {
    service.records.sessions.clear();
    for (const key of service.records.keys.values()) key.isRevoked = true;

    const requests = [1, 2, 3].map((id) => httpClient.get(site(id)));
    const outcomes = await Promise.allSettled(requests);
    // The refusals have ended the session already; signing out again must not announce a second
    // end.
    await users.logout();

    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected']);
    expect(users.getUser().isLogged()).toBe(false);
    expect(signOuts).toBe(1);
  });

  /** The same person signs in anew in another tab. */
  async function signInElsewhere() {
    const userId = users.getUserId() as number;
    // Goes past the authentication service, so this tab still holds its former key in memory while
    // the storage has the newer one.
    const { key, keyId } = await sessionRequests.createKey(userId, 'owner@sample.test', 'sample', {
      type: 'VOLATILE',
      device_name: 'Another tab',
    });
    await storeSession('owner@sample.test', userId, key, keyId);
    return key;
  }

  it('goes on with the newer key of another tab when its own is refused', async () => {
    // Looked up before the other tab signs in, so that only this tab's key is revoked below and
    // the newer one stays valid.
    const former = service.records.keys.get(auth.getAuthKeyId() ?? 0);
    // Taken before the key changes, it stands for code that still holds the client of the former
    // descriptor; its request must succeed, too.
    const slowClient = HttpClientService.getClient();
    const key = await signInElsewhere();
    if (former) former.isRevoked = true;
    service.records.sessions.clear();

    await expect(httpClient.get(site(107_011))).resolves.toMatchObject({ status: 200 });
    const client = HttpClientService.getClient();
    await expect(client.get(site(107_011))).resolves.toMatchObject({ status: 200 });
    await expect(slowClient.get(site(107_012))).resolves.toMatchObject({ status: 200 });
    expect(signOuts).toBe(0);
    const host = ContainerRegistry.get(ContainerToken.TarvexHost);
    // The descriptor must carry the new key as well, or separately loaded modules would go on with
    // the revoked one.
    expect(host.get(TarvexHostToken.authDescriptor)).toMatchObject({ authKey: key });
    expect(localStorage.getItem('tarvex.key')).not.toBeNull();
  });

  it('ends when the newer key of another tab is refused, too', async () => {
    await signInElsewhere();
    // Revokes both the key in memory and the one in the storage, so there is nothing left to fall
    // back on.
    for (const key of service.records.keys.values()) key.isRevoked = true;
    service.records.sessions.clear();
    await expect(httpClient.get(site(1))).rejects.toMatchObject({ status: 401 });
    expect(users.getUser().isLogged()).toBe(false);
  });

  it('ends as well when the client of the queries is refused', async () => {
    service.records.sessions.clear();
    for (const key of service.records.keys.values()) key.isRevoked = true;
    await expect(HttpClientService.getClient().get(site(1))).rejects.toMatchObject({ status: 401 });
    expect(users.getUser().isLogged()).toBe(false);
  });

  it('stays while the token service is down', async () => {
    service.records.sessions.clear();
    // A 503 says nothing about the key, unlike a refusal: the request fails with its own 401, but
    // the user stays signed in.
    service.records.failures.push({ path: '/token-api/', status: 503 });

    await expect(httpClient.get(site(1))).rejects.toMatchObject({ status: 401 });
    expect(users.getUser().isLogged()).toBe(true);
  });

  // All of these arrive with status 200. Even a token on its own is not enough to replace the
  // current one.
  it.each(['', '{}', '{"token":"new"}', '<h1>Back soon</h1>'])(
    'keeps its token when it gets "%s" for a new one',
    async (answer) => {
      const token = auth.getSessionToken();
      vi.stubGlobal('fetch', async () => new Response(answer));
      await expect(auth.renewSession()).rejects.toMatchObject({ status: 200 });
      expect(auth.getSessionToken()).toBe(token);
    },
  );

  it('tells its token to the own hosts only', async () => {
    vi.stubGlobal('fetch', async () => new Response('{}'));
    const sent = recordRequests();
    const token = auth.getSessionToken();
    const cellHost = new URL(inject('configService').getUrl()).hostname;

    // The foreign addresses contain the own host in the query, the own host as the beginning of a
    // longer name, and a path like that of the service. A search for the host anywhere in the
    // address would be fooled by the first two.
    for (const url of [
      site(1),
      `https://elsewhere.test/?from=${cellHost}`,
      `https://${cellHost}.elsewhere.test/`,
      `https://elsewhere.test/user-api/v1/user/1`,
    ]) {
      await httpClient.get(url);
      await sendForHandler({ method: 'GET', url, headers: { Authorization: 'Basic x' } });
    }

    const received = sent.map(({ headers }) => headers.get('X-Session-Token'));
    // Four addresses, each asked through both clients, give eight requests; only the first pair
    // goes to the own host.
    expect(received).toEqual([token, token, null, null, null, null, null, null]);
    expect(sent.slice(2).some(({ headers }) => headers.has('Authorization'))).toBe(false);
  });

  it('leaves nothing to sign in with after the sign-out', async () => {
    await users.logout();

    // Catalogues are the same for everybody.
    const kept = Object.keys(localStorage).filter(
      (name) => !/^tarvex\.(user_types|tcp\.services)/.test(name),
    );
    // Endpoints, the name and the last person's id may stay, since none of them opens a session;
    // the key must be gone.
    expect(kept.sort()).toEqual([
      'tarvex.cellApiEndpoint',
      'tarvex.lastPersonId',
      'tarvex.username',
      'tarvex.wssEndpoint',
    ]);
    expect([auth.getAuthKey(), auth.getSessionToken()]).toEqual([null, null]);
    const host = ContainerRegistry.get(ContainerToken.TarvexHost);
    expect(host.has(TarvexHostToken.authDescriptor)).toBe(false);
    expect([...service.records.keys.values()].every(({ isRevoked }) => isRevoked)).toBe(true);
    await expect(users.loginWithStoredCredentials()).rejects.toBeUndefined();
  });

  it('forgets its key before the service has answered', async () => {
    const answer = holdAnswers('/key-api/');
    const signOut = users.logout();
    // The service's answer is still held back at this point, so the key cannot have been removed
    // in response to it.
    await waitFor(() => expect(localStorage.getItem('tarvex.key')).toBeNull());
    answer();
    await signOut;
  });

  it('takes its open questions along, so that nobody answers them in the next one', async () => {
    const answer = inject('tvxPopup').confirm({ title: 'Delete Riverside Office?' });
    await users.logout();
    // The question is settled without a choice, so whoever awaits it goes on instead of hanging.
    expect(await answer).toBeUndefined();
  });

  it('asks for no new token on its way out, so a silent service holds nobody back', async () => {
    // The token is now worthless, so the request that deletes the key would normally set off a
    // renewal.
    service.records.sessions.clear();
    const sent = recordRequests();
    await users.logout();
    expect(sent.map(({ method }) => method)).toEqual(['DELETE']);
  });

  it('keeps a sign-in that is made while the former user is still signing out', async () => {
    // Delays the deletion of the key by 50 ms, so that the next sign-in starts while the sign-out
    // is still waiting.
    service.records.failures.push({ path: '/key-api/', method: 'DELETE', delay: 50, times: 1 });
    const signOut = users.logout();
    await users.login('minion@sample.test', 'sample');
    await signOut;
    expect(users.getUserName()).toBe('minion@sample.test');
    // What the former sign-out clears at its end must not include the entries of the new session.
    expect(localStorage.getItem('tarvex.userId')).toBe(String(users.getUserId()));
  });
});
