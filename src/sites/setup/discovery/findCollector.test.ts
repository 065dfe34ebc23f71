/*
 * Tests the search for a collector against the sample service, with the collectors' own answers
 * replaced by a stub. Each test moves fake timers forward and reads from asked which addresses
 * were tried, and in what order.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../../sample-service/service';
import { signInAs } from '../../../../tests/support/sampleSession';
import { findCollector } from './findCollector';

const asked: string[] = [];
let answering: string | undefined;
let service: SampleService;

/** A phone reaches the collectors past the service. */
beforeEach(async () => {
  service = await signInAs('newcomer');
  // Taken before the stub is set, so that requests to the service still get through; read inside
  // the stub, it would call itself without end.
  const askService = globalThis.fetch;
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    const [, host] = /^http:\/\/([\d.]+):3000\/api\/v1\/status$/.exec(url) ?? [];
    if (!host) return askService(url, init);
    asked.push(host);
    return Response.json({ mode: host === answering ? 'RESTRICTED' : 'OPEN' });
  });
  // The first address is a public one and must never be asked; the other three are private.
  for (const [id, private_ip] of ['8.8.8.8', '10.0.0.1', '10.0.0.2', '10.0.0.3'].entries()) {
    service.records.waitingCollectors.set(id, {
      id,
      private_ip,
      port: 3000,
      platform: 'win',
      mac_address: '',
      installation_date: '2026-01-02T10:00:00Z',
    });
  }
  // Comes after the sign-in, which thus runs on real timers.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(async () => {
  vi.useRealTimers();
  // Emptied in place, since the stub and the tests share this one array.
  asked.length = 0;
  answering = undefined;
  await inject('userService').logout();
});

it('asks the own network until one answers, and shows it a second later', async () => {
  const found = vi.fn();
  void findCollector(new AbortController().signal).then(found);
  await vi.advanceTimersByTimeAsync(29_000);
  expect(asked).toEqual(['10.0.0.1', '10.0.0.2', '10.0.0.3']);

  // The next round starts between 29 and 30.5 seconds. It stops at the second address, so the
  // third isn't asked again, and the result comes within the following second.
  answering = '10.0.0.2';
  await vi.advanceTimersByTimeAsync(1_500);
  expect(asked.slice(3)).toEqual(['10.0.0.1', '10.0.0.2']);
  expect(found).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(found).toHaveBeenCalledWith('http://10.0.0.2:3000');
});

it('goes on after a failure, and ends with the screen', async () => {
  service.records.failures.push({ path: '/not-configured-agent', status: 500, times: 1 });
  const screen = new AbortController();
  const search = findCollector(screen.signal).catch(() => 'ended');
  await vi.advanceTimersByTimeAsync(31_000);
  // The failed first request costs a round but doesn't end the search: the next one has asked all
  // three.
  expect(asked).toHaveLength(3);
  screen.abort();
  // Time enough for further rounds, so an unchanged count shows that the abort stopped them.
  await vi.advanceTimersByTimeAsync(90_000);
  expect(await search).toBe('ended');
  expect(asked).toHaveLength(3);
});
