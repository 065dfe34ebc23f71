/*
 * Sends requests through resources built by `tvxResource`, with `fetch` replaced: `sent` records
 * what goes out and `answer` makes what comes back. Both are set anew before each test, so a test
 * may give `answer` another value without touching the next one. The checks follow a call from its
 * address and body, by way of status and transform, to the refusal of an answer that has the wrong
 * shape or is a page.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { serveSample } from '../../tests/support/sampleSession';
import { create } from './created';
import { isSilence, refusalText } from './failure';
import { fileOf } from './fileAnswer';
import { tvxResource, type WithStatus } from './tvxResource';

let sent: { method: string; url: string; body: string }[];
/**
 * A function, because the body of a `Response` can be read only once: each request needs a new
 * one.
 */
let answer: () => Response;

beforeEach(() => {
  serveSample();
  inject('configService').setCellUrl('https://cell.test/user-api/v1/');
  sent = [];
  answer = () => new Response('{"id":1}', { status: 201 });
  vi.stubGlobal('fetch', async (url: string, { method = '', body }: RequestInit) => {
    sent.push({
      method,
      url: url.replace('https://cell.test/user-api/v1/', ''),
      body: String(body),
    });
    return answer();
  });
});

const resource = tvxResource('user/:user_id/tag/:tag?', {
  defaults: { user_id: () => 7 },
  actions: {
    query: {},
    rename: { method: 'PUT', parameters: { tag: 'old' } },
    count: { transform: (body: string) => ({ length: body.length }) },
    create,
    profile: { answer: 'bytes', transform: fileOf },
  },
});

// `rename` shows that the call's `a` wins over the action's own `old`. `String(null)` makes the
// `null` of the rows whose method sends no body, though each call passes one.
it.each([
  ['get', 'GET', 'user/7/tag/a', 'null'],
  ['save', 'POST', 'user/7/tag/a', '{"name":"b"}'],
  ['set', 'PUT', 'user/7/tag/a', '{"name":"b"}'],
  ['remove', 'DELETE', 'user/7/tag/a', 'null'],
  ['rename', 'PUT', 'user/7/tag/a', '{"name":"b"}'],
  // An action that is given replaces the default one whole: this is no list any more.
  ['query', 'GET', 'user/7/tag/a', 'null'],
] as const)('%s', async (action, method, url, body) => {
  await resource[action]({ tag: 'a' }, { name: 'b' });
  expect(sent).toEqual([{ method, url, body }]);
});

it('tells the status, but never sends it back', async () => {
  const tag = await resource.get<WithStatus<{ id: number }>>();
  expect(tag.$status).toBe(201);
  await resource.save({}, tag);
  expect(sent[1]?.body).toBe('{"id":1}');
});

it('reads an answer in its own way where one is given', async () => {
  expect(await resource.count()).toMatchObject({ length: 8 });
});

it('refuses a list in place of a record, and the other way round', async () => {
  // Asks a resource of its own, since `query` of the shared one no longer expects a list.
  await expect(tvxResource('tag').query()).rejects.toMatchObject({ status: 201 });
  answer = () => new Response('[]');
  await expect(resource.get()).rejects.toMatchObject({ status: 200 });
});

const PORTAL = '\n<!DOCTYPE html><html><body>Welcome to our hotel</body></html>';
/**
 * The comment holds 50 times 23, so 1,150 characters before the first tag: looking at the first
 * 1,024 would not find it.
 */
const LICENSED = `<!-- ${'Licensed to the hotel. '.repeat(50)}-->\n<body>Welcome</body>`;

it.each([
  ['get', PORTAL],
  ['count', PORTAL],
  ['save', PORTAL],
  ['remove', '<!-- Blocked --><HTML><HEAD>'],
  ['rename', '<?xml version="1.0"?>\n<!DOCTYPE html PUBLIC "-//W3C//DTD XHTML 1.0 Strict//EN">'],
  ['create', LICENSED],
  ['set', LICENSED],
  ['profile', PORTAL],
  ['profile', '<title>Welcome</title>'],
] as const)(
  'takes a page that stands in the place of an answer for none: %s',
  async (action, page) => {
    answer = () => new Response(page);
    const failure = await resource[action]().catch((error: unknown) => error);
    expect(failure).toMatchObject({ status: 200 });
    expect(isSilence(failure)).toBe(true);
    expect(refusalText(failure)).toMatch('does not answer');
    expect(sent).toHaveLength(1);
  },
);

it('takes a word, nothing, or what somebody has typed for the answer of an accepted change', async () => {
  // Text passes for methods other than GET, and `withStatus` puts an empty object in its place.
  // The content type alone makes no page of it.
  for (const word of ['OK', '', '"<script>alert(1)</script>"']) {
    answer = () => new Response(word, { headers: { 'Content-Type': 'text/html' } });
    expect(await resource.save()).toEqual({});
  }
});

it('takes a file that begins like a page for a file', async () => {
  const file = '<!-- Saved <html> -->\n<!-- by hand --><configuration>';
  answer = () => new Response(file);
  expect(await resource.count()).toEqual({ length: file.length });
});
