/*
 * Checks what `send` does when an answer is missing, late, stamped with another time or a refusal.
 * `fetch` is replaced throughout, and the tests for missing answers also replace the timers, so
 * that pauses and quiet times pass at once.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { fromNow } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { serveSample } from '../../tests/support/sampleSession';
import { httpClient, sendForHandler } from './sessionClient';

const url = 'https://cell.test/somewhere';

describe('a request without an answer', () => {
  let attempts: number;
  let failAfter: number;

  beforeEach(() => {
    serveSample();
    vi.useFakeTimers();
    attempts = 0;
    failAfter = 0;
    // Never answers: it fails after `failAfter` milliseconds, or as soon as the signal of the
    // request ends.
    vi.stubGlobal('fetch', (_url: string, { signal }: RequestInit) => {
      attempts += 1;
      return new Promise((_resolve, reject) => {
        signal?.addEventListener('abort', () => reject(signal.reason));
        setTimeout(() => reject(new TypeError('Failed to fetch')), failAfter);
      });
    });
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  const outcome = async (request: Promise<unknown>) => {
    // The expectation is attached before the clock moves, or the rejection would come while nobody
    // handles it.
    const settled = expect(request).rejects.toMatchObject({ status: -1 });
    await vi.advanceTimersByTimeAsync(2000);
    await settled;
  };

  it('is repeated five times while it fails at once, and again after a quiet while', async () => {
    await outcome(sendForHandler({ method: 'GET', url }));
    // One attempt and five repeats. The allowance starts at 6 and falls by one with each repeat;
    // at 1 the next is refused.
    expect(attempts).toBe(6);
    // After 3000 quiet milliseconds the allowance is forgotten, so the same address gets five
    // repeats again.
    await vi.advanceTimersByTimeAsync(3000);
    await outcome(sendForHandler({ method: 'GET', url }));
    expect(attempts).toBe(12);
  });

  it('is not repeated when it failed slowly', async () => {
    // Longer than the 1000 milliseconds within which a failure counts as quick.
    failAfter = 1500;
    await outcome(sendForHandler({ method: 'GET', url }));
    expect(attempts).toBe(1);
  });

  it('is left to the caller by the other clients', async () => {
    await outcome(httpClient.get(url));
    expect(attempts).toBe(1);
  });

  it('reaches nobody once its lifetime has ended', async () => {
    failAfter = 500;
    const screen = new AbortController();
    const request = sendForHandler({ method: 'GET', url, lifetime: screen.signal });
    const given = expect(request).rejects.toMatchObject({ name: 'AbortError' });
    // The end of the lifetime is thrown as it is, not as an ApiFailure, so `send` passes it on
    // without a repeat.
    screen.abort();
    await given;
    expect(attempts).toBe(1);
  });
});

it('is given up after its time-out, also when only the body stays away', async () => {
  serveSample();
  vi.stubGlobal('fetch', async (_url: string, { signal }: RequestInit) => {
    // The answer itself arrives, but its body stays open until the time-out ends it. Reading the
    // body therefore has to stand under the same signal and `try` as `fetch`.
    const stuck = new ReadableStream({
      start: (body) => signal?.addEventListener('abort', () => body.error(signal.reason)),
    });
    return new Response(stuck);
  });
  await expect(httpClient.get(url, { timeout: 20 })).rejects.toMatchObject({ status: -1 });
});

it('counts by the clock of the service where that of the device is wrong', async () => {
  serveSample();
  const hour = 3_600_000;
  let ahead = 2 * hour;
  vi.stubGlobal('fetch', async () => {
    const date = new Date(Date.now() + ahead).toUTCString();
    return Response.json({}, { headers: { date } });
  });
  // An address of our own: the time of a foreign service is not taken.
  const own = `${inject('configService').getPivotUrl()}somewhere`;
  // The service is 2 hours ahead and this lies 1.6 hours ahead of the device, so by the service it
  // was 0.4 hours ago, which is 24 minutes.
  const happened = new Date(Date.now() + 1.6 * hour);
  await httpClient.post(own, {});
  expect(fromNow(happened)).toBe('24 mins ago');
  // From the cache of the browser, with the time of then.
  ahead = -5 * hour;
  // The date of a GET is ignored, so the 5 hours back change nothing.
  await httpClient.get(own);
  expect(fromNow(happened)).toBe('24 mins ago');
  ahead = 0;
  // A POST sets the clock anew: without a difference, 1.6 hours ahead reads as 2 hours.
  await httpClient.post(own, {});
  expect(fromNow(happened)).toBe('in 2 hrs');
});

it('says what failed without what was sent', async () => {
  serveSample();
  vi.stubGlobal('fetch', async () =>
    Response.json({ error: { code: 'LIMIT', description: 'Too many' } }, { status: 409 }),
  );
  // It stands in the path, the query and the body, and none of the three may show up in the
  // failure, which may be logged.
  const secret = 'd41d8cd98f00b204e9800998ecf8427e';
  const request = httpClient.post(`https://cell.test/token/${secret}?captcha=${secret}`, {
    secret,
  });
  const failure = await request.catch((error: Error) => error);
  expect(String(failure)).toBe('ApiFailure: POST /token/… failed with 409: LIMIT: Too many');
  expect(JSON.stringify(failure)).not.toContain(secret);
});
