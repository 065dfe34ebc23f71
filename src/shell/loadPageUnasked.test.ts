/*
 * Checks that the page reloads itself once, not again within the pause, and not where the session
 * would be lost. The reload is a spy, and only the page's own address is answered here; other
 * requests go on to the fetch that was there before.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { SampleService } from '../../sample-service/service';
import { signInAs } from '../../tests/support/sampleSession';
import { loadPageUnasked } from './loadPageUnasked';

const reload = vi.spyOn(location, 'reload').mockReturnValue();
const { signal } = new AbortController();
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner');
  const ask = fetch;
  // Without a page to be had, loadPageUnasked would give up early, and the tests that expect no
  // reload would prove nothing.
  vi.stubGlobal('fetch', async (address: string, init?: RequestInit) =>
    address === location.pathname ? new Response('<html>') : ask(address, init),
  );
  // The time of the last reload, left over from another test, would hold back the next one for
  // five minutes.
  sessionStorage.clear();
  reload.mockClear();
});

test('what does not come with the new page either is no reason to load it again and again', async () => {
  await loadPageUnasked(signal);
  expect(reload).toHaveBeenCalledOnce();
  await loadPageUnasked(signal);
  expect(reload).toHaveBeenCalledOnce();
});

test.each<[string, () => unknown]>([
  ['while the service is down', () => service.records.failures.push({ noAnswer: true })],
  ['after somebody else has signed in', () => localStorage.setItem('tarvex.userId', '71003')],
])('nobody loses their session %s', async (_, happen) => {
  happen();
  await loadPageUnasked(signal);
  expect(reload).not.toHaveBeenCalled();
});
