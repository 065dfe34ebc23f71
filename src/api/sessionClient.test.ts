/*
 * Runs the clients of `sessionClient` and the GraphQL client against a sample service and checks
 * what reaches the caller: the failure, its text, or the request as it was sent. A sample owner
 * signs in before each test and logs out after it. Most tests replace `fetch`, so rules, session
 * headers and parsing run as they do in the application.
 */
import { parse } from 'graphql';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import type { SampleService } from '../../sample-service/service';
import { signInAs } from '../../tests/support/sampleSession';
import { keepRequests } from '../../tests/support/sentRequests';
import { refusalText } from './failure';
import { HttpClientService } from './host/httpClientService';
import { httpClient, sendForHandler } from './sessionClient';

let service: SampleService;
beforeEach(async () => {
  service = await signInAs('owner');
});
afterEach(() => inject('userService').logout());

const url = () => `${inject('configService').getUrl()}user/71001/profile`;
const ask = (lifetime?: AbortSignal) => sendForHandler({ method: 'GET', url: url(), lifetime });

it('tells once what the service forbids, unless a screen explains it', async () => {
  const { popups } = inject('tvxPopup');
  const refuseWith = (body: object) =>
    vi.stubGlobal('fetch', async () => Response.json(body, { status: 403 }));

  // Neither a refusal without a code nor one that its screen explains opens a notice:
  // `onForbidden` returns early for both.
  for (const body of [{}, { error: { code: 'CANNOT_COLLABORATE' } }]) {
    refuseWith(body);
    await expect(ask()).rejects.toMatchObject({ status: 403 });
  }
  // This code would open a notice, but `httpClient` has no `onForbidden`, so the popups stay
  // empty.
  refuseWith({ error: { code: 'NOT_ALLOWED' } });
  await expect(httpClient.get(url())).rejects.toMatchObject({ status: 403 });
  expect(popups).toEqual({});

  // The spy still calls the real `alert`. The first refusal has to leave `forbidden` among the
  // popups, or the second would open a notice too.
  const open = vi.spyOn(inject('tvxPopup'), 'alert');
  await Promise.allSettled([ask(), ask()]);
  expect(open).toHaveBeenCalledOnce();
});

it('tells a refusal nobody whose lifetime ended while the session was renewed', async () => {
  service.records.sessions.clear();
  for (const key of service.records.keys.values()) key.isRevoked = true;
  // The session's own lifetime ends during the renewal. `send` looks at it again after that wait,
  // so the caller gets an AbortError in place of the 401.
  await expect(ask(sessionLifetime.signal)).rejects.toMatchObject({ name: 'AbortError' });
});

it('does not try again what could not be written', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch');
  const body: Record<string, unknown> = {};
  // `JSON.stringify` throws a TypeError on a circle. The body is written before the `try` around
  // `fetch`, so this doesn't become a missing answer that would be repeated.
  body.self = body;
  await expect(sendForHandler({ method: 'POST', url: url(), body })).rejects.toThrow(TypeError);
  expect(fetched).not.toHaveBeenCalled();
});

it.each([
  ['a page that answers in its place', '<html>', 'failed with 200'],
  [
    'one with gaps',
    '{"data":{"agents":{"data":[]}},"errors":[{"message":"Too slow"}]}',
    'failed with 200: Too slow',
  ],
])('takes for no answer to a query or a change: %s', async (_what, answer, reason) => {
  vi.stubGlobal('fetch', async () => new Response(answer));
  const { query, mutate } = HttpClientService.getClient();
  // The mutation below passes no `operationName`, so its name in the failure has to come from its
  // text.
  const failure = `site_list, POST / ${reason}`;
  await expect(query({ query: '{ agents }', operationName: 'site_list' })).rejects.toThrow(failure);
  await expect(mutate({ mutation: 'mutation site_list { a }' })).rejects.toThrow(failure);
});

it('only what was to change something may be done all the same without an answer in time', async () => {
  vi.stubGlobal('fetch', async () => new Response('<h1>Time-out</h1>', { status: 504 }));
  const { query, mutate } = HttpClientService.getClient();
  // A request that succeeds gives 'none', which matches neither pattern and so fails the test.
  const reasonOf = (request: Promise<unknown>) => request.then(() => 'none', refusalText);
  for (const change of [httpClient.put(url()), mutate({ mutation: 'mutation { a }' })]) {
    expect(await reasonOf(change)).toMatch(/may have been done/);
  }
  // The query counts as a reading although GraphQL sends it by POST; the method alone would make
  // it a change.
  for (const reading of [ask(), query({ query: '{ agents }' })]) {
    expect(await reasonOf(reading)).toMatch(/^Something went wrong/);
  }
});

it('sends the text of a document that a module has parsed, and no parameter without a value', async () => {
  const sent = keepRequests(() => Response.json({ data: {} }));
  const { query, get } = HttpClientService.getClient();
  const document = parse('query sites($search: String) { agents(search: $search) { id } }');
  await query({ query: document, operationName: 'their_name' });
  // The name inside the document wins over the `operationName` of the caller.
  expect(sent.at(-1)).toContain('"operationName":"sites"');
  expect(sent.at(-1)).toContain('{"query":"query sites($search: String) {');
  await get(url(), { params: { show_details: true, since: undefined } });
  expect(sent.at(-1)).toBe('GET 71001/profile?show_details=true');
});
