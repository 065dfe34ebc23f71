/*
 * Signs in to a sample service as an owner with sites and devices, resolves the shell state, and
 * then checks what the client holds and asks for as time passes. Sites are looked up in two
 * places, the agent service and the store, and the tests expect them to agree. Each test moves a
 * faked clock forward instead of waiting, and changes the service's records or failures to play
 * out a lost site, a slow answer or a sign-out. Logging out after each test ends the session
 * before the real timers return.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { isGivenUp } from '@/api/failure';
import { store } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../sample-service/service';
import { PATIENCE } from '../../tests/support/patience';
import { signInAs } from '../../tests/support/sampleSession';
import { shellStateResolve } from './shellStateResolve';
import { siteStateResolve } from './siteStateResolve';

const CLINIC = 107_001;
const OFFICE = 107_002;
const A_MINUTE = 60_000;

const sites = inject('agentService');
const devices = inject('deviceService');
/**
 * Reads the store's copy of a site; `sites.getAgent` reads the one that the agent service holds.
 */
const storedSite = (id: number) => agentsSelectors.selectById(store.getState(), id);
const sitesOfDevices = () => new Set(devices.data.devices.map(({ agent_id }) => agent_id));

let service: SampleService;

beforeEach(async () => {
  // The clock is faked before the sign-in, so that timeouts set from then on can be moved by hand.
  // Other time functions, such as `Date`, stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  service = await signInAs('owner', { sites: 12, devices: 20 });
  await shellStateResolve();
});
afterEach(async () => {
  // Logs out while the clock is still faked, so that a timeout cleared here is looked for on the
  // clock that made it.
  await inject('userService').logout();
  vi.useRealTimers();
});

it('opens a site with all that its screens need', async () => {
  await siteStateResolve(String(CLINIC));

  expect(sites.getCurrentAgent()?.display_name).toBe('Harbour Clinic');
  expect(devices.data.devices).toHaveLength(20);
  expect(sites.getCurrentAgent()).toMatchObject({
    settings: { broadcast_discovery: true, rtd_scan: true },
    customer: [{ name: 'reception@harbour.test' }],
  });
  expect(sites.getCurrentAgent()?.getVigilCount()?.limit).toBe(300);
  expect(store.getState().dashboard.agent?.current.id).toBe(CLINIC);
});

it('takes a site that has vanished out of both copies at the next poll', async () => {
  // The service forgets the site only after the shell has loaded it, so the client goes on holding
  // it until a poll tells otherwise.
  service.records.sites.delete(OFFICE);
  expect(sites.getAgent(OFFICE)).toBeDefined();

  await vi.advanceTimersByTimeAsync(A_MINUTE);

  await vi.waitFor(() => expect(sites.getAgent(OFFICE)).toBeUndefined(), PATIENCE);
  expect(storedSite(OFFICE)).toBeUndefined();
  expect(storedSite(CLINIC)).toBeDefined();
});

it.each<[string, () => Promise<unknown>]>([
  [
    'has vanished',
    async () => {
      await siteStateResolve(String(CLINIC));
      service.records.sites.delete(CLINIC);
      await vi.advanceTimersByTimeAsync(2 * A_MINUTE);
    },
  ],
  [
    'could not be opened',
    () => {
      service.records.failures.push({ path: `/agent/${CLINIC}/settings`, status: 500, times: 1 });
      return expect(siteStateResolve(String(CLINIC))).rejects.toThrow('Agent fetch failed');
    },
  ],
])('asks nothing more about a site that %s', async (_, lose) => {
  await lose();
  // Spied on only after the site is lost: the requests made while opening or losing it do not
  // count.
  const fetched = vi.spyOn(service, 'fetch');
  await vi.advanceTimersByTimeAsync(5 * A_MINUTE);
  const asked = fetched.mock.calls.map(([{ url }]) => url);
  expect(asked.filter((url) => url.includes(`/agent/${CLINIC}`))).toEqual([]);
});

it('polls no more often when the first screen failed and a second one was opened', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch');
  await vi.advanceTimersByTimeAsync(A_MINUTE);
  // The measure is taken with the shell resolved once, in `beforeEach`. Were a second set of polls
  // added to the first, a minute with 2 requests would have 4.
  const onePoll = fetched.mock.calls.length;
  await shellStateResolve();

  // Drops the requests of the second resolve itself, so that just the following minute is
  // compared.
  fetched.mockClear();
  await vi.advanceTimersByTimeAsync(A_MINUTE);
  expect(fetched).toHaveBeenCalledTimes(onePoll);
});

it('asks for the sites at once when the network is back', async () => {
  const fetched = vi.spyOn(service, 'fetch');
  dispatchEvent(new Event('online'));
  // One second is far less than the minute between polls, so a search seen here comes from the
  // `online` event.
  await vi.advanceTimersByTimeAsync(1000);
  expect(fetched.mock.calls.map(([{ url }]) => url)).toContainEqual(
    expect.stringMatching(/\/search$/),
  );
});

it('lets nothing of a site that was left reach the next one', async () => {
  // Answers about the first site are held back for 5 seconds. It is left after 1 second, and the
  // 10 seconds waited later are enough for a late answer to do its harm.
  service.records.failures.push({ path: `/agent/${CLINIC}/`, delay: 5000 });
  // Turns the rejection into a value at once; otherwise it would count as unhandled while the
  // second site opens.
  const left = siteStateResolve(String(CLINIC)).catch((error) => error);
  await vi.advanceTimersByTimeAsync(1000);
  await siteStateResolve(String(OFFICE));
  const listed = devices.data.devices.length;
  await vi.advanceTimersByTimeAsync(10_000);

  expect(isGivenUp(await left)).toBe(true);
  expect(sites.getCurrentAgentID()).toBe(OFFICE);
  expect(sitesOfDevices()).toEqual(new Set([OFFICE]));
  expect(devices.data.devices).toHaveLength(listed);
});

it('leaves nothing of the user behind after signing out', async () => {
  await siteStateResolve(String(CLINIC));
  // The poll that starts within the next minute is kept waiting for its answer, so the sign-out
  // happens with a request under way.
  service.records.failures.push({ path: '/search', delay: 5000 });
  await vi.advanceTimersByTimeAsync(A_MINUTE);

  await inject('userService').logout();
  const fetched = vi.spyOn(globalThis, 'fetch');
  await vi.advanceTimersByTimeAsync(10 * A_MINUTE);

  expect(fetched).not.toHaveBeenCalled();
  expect(vi.getTimerCount()).toBe(0);
  expect(sites.data).toMatchObject({ agents: {}, current: {}, healthyCount: 0, loading: false });
  expect(devices.data.devices).toEqual([]);
  expect(agentsSelectors.selectTotal(store.getState())).toBe(0);
  // Searches the whole store as text, so a remnant is found in whichever part of the state it
  // sits.
  expect(JSON.stringify(store.getState())).not.toMatch(/Harbour|owner@/);
});
