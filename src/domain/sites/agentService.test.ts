/*
 * Runs the site service against a sample service with twelve sites and compares the live site
 * objects with the copies in the store. Before each test an owner signs in, the sites are loaded,
 * one is opened and the sample's `fetch` is wrapped so that the paths asked for are recorded.
 * Refusals are staged by pushing entries onto the sample's list of failures. Polls and retries
 * wait on faked timeouts, so a test has to advance the clock itself.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { compareVersions } from './compareVersions';
import { countSites } from './countSites';

const SITE = 107_001;
const OTHER = 107_002;
const ECHO = `/agent/${SITE}/echo`;

const sites = inject('agentService');
const errors = inject('errorService');
/**
 * The store's copy, read anew at each call because a change puts a new object in its place;
 * `getCurrentAgent` gives the live one.
 */
const stored = () => agentsSelectors.selectById(store.getState(), SITE);

let service: SampleService;
let asked: string[];

beforeEach(async () => {
  // Only the timeouts are faked. Dates and the other timers stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  service = await signInAs('owner', { sites: 12 });
  await sites.getAvailableAgents();
  sites.setCurrentAgentId(SITE);
  // The record starts after the sites were loaded, so the requests of the set-up are not in it.
  asked = [];
  // Taken before the spy replaces it; calling `service.fetch` inside the mock would call the mock
  // again without end.
  const { fetch } = service;
  vi.spyOn(service, 'fetch').mockImplementation((request) => {
    asked.push(new URL(request.url).pathname);
    return fetch(request);
  });
});
afterEach(async () => {
  await inject('userService').logout();
  vi.useRealTimers();
});

const echoes = () => asked.filter((path) => path.endsWith(ECHO)).length;

it('an answer that does not say which site it is about adds none', async () => {
  const known = Object.keys(sites.data.agents);
  // The answer has a platform but no id. The open site takes the platform, while the list of keys
  // must stay as it was.
  vi.spyOn(service, 'fetch').mockImplementation(async () => new Response('{"platform":"win"}'));
  await sites.getAgentFromEngine();
  expect(Object.keys(sites.data.agents)).toEqual(known);
  expect(sites.getCurrentAgent()?.platform).toBe('win');
  // Given back before the logout in `afterEach`, which could otherwise get this answer too.
  vi.mocked(service.fetch).mockRestore();
});

describe('the status of a site', () => {
  it('reaches both copies and the counters', async () => {
    // Destructuring copies the number, so the last check compares with the count from before the
    // change.
    const { downCount } = sites.data;
    const status = { value: 'OFFLINE', last_change: '2026-01-05T08:00:00Z' };
    // Changes only the sample's own record; the application learns of it when `getStatus` asks.
    Object.assign(service.records.sites.get(SITE) ?? {}, { status });
    await sites.getStatus();

    expect(sites.getCurrentAgent()).toMatchObject({ is_offline: true });
    expect(stored()?.status.lastSeenDate).toBeInstanceOf(Date);
    expect(sites.data.downCount).toBe(downCount + 1);
  });

  it('is not asked for where nobody can tell it', async () => {
    const expired = [...service.records.sites.values()].find(
      ({ access_right }) => access_right.mode === 'EXPIRED',
    );
    await expect(sites.getStatus(false, expired?.id)).rejects.toThrow('Agent expired');
    // `setCurrentAgentId` turns an expired site down before it cleans the open one, so `SITE`
    // stays open and only the notification is raised.
    sites.setCurrentAgentId(expired?.id ?? 0);
    expect(sites.getCurrentAgentID()).toBe(SITE);
    expect(inject('localNotification').data.notification).toBe(true);
    sites.cleanCurrentAgent();
    await expect(sites.getStatus()).rejects.toThrow('Agent undefined');
    await expect(sites.getAgentFromEngine()).rejects.toThrow('Agent undefined');
    // The refusals above come before anything is sent.
    expect(asked).toEqual([]);
  });

  it('tells whether the service can be reached', async () => {
    // The failure serves a single request, so the second status call gets through and must take
    // the error back.
    service.records.failures.push({ path: '/status', status: 503, times: 1 });
    await expect(sites.getStatus()).rejects.toThrow();
    expect(errors.data.serverError).toBe(true);
    await sites.getStatus();
    expect(errors.data.serverError).toBe(false);
  });

  it('brings an echo with the first poll and with every fifth after it', async () => {
    sites.startStatusPolling();
    const counts = [];
    // The first poll brings an echo, polls two to five bring none and the sixth brings the next,
    // so the running total turns from 1 to 2 at the sixth entry.
    for (let poll = 1; poll <= 7; poll++) {
      await vi.advanceTimersByTimeAsync(30_000);
      counts.push(echoes());
    }
    expect(counts).toEqual([1, 1, 1, 1, 1, 2, 2]);

    sites.clearTimeouts();
    // Twenty more intervals of thirty seconds: a timer still running would bring further echoes.
    await vi.advanceTimersByTimeAsync(600_000);
    expect(echoes()).toBe(2);
  });
});

it('counts an echo as failed only after several tries', async () => {
  service.records.failures.push({ path: ECHO, status: 504, times: 3 });
  // The catch is attached at once, so a rejection that comes while the clock is advanced is
  // already handled. After fifteen seconds there are tries left and the mark is unset; by thirty
  // the call has given up.
  const echo = sites.getAgentEcho().catch(() => 'failed');
  await vi.advanceTimersByTimeAsync(15_000);
  expect(sites.getCurrentAgent()?.echo_failed).toBeUndefined();
  await vi.advanceTimersByTimeAsync(15_000);
  expect(await echo).toBe('failed');
  expect([sites.getCurrentAgent()?.echo_failed, stored()?.echoFailed]).toEqual([true, true]);

  // The three staged failures are used up, so this echo succeeds and takes the mark back.
  await sites.getAgentEcho();
  expect(stored()?.echoFailed).toBe(false);
});

it('changes a setting once the service has accepted it, and no other', async () => {
  // Keeps the settings from before the change, so the comparison shows that no other key has
  // moved.
  const settings = stored()?.settings;
  await sites.setDeviceDhcpDiscovery(!settings?.dhcpDeviceDiscovery, SITE);
  expect(stored()?.settings).toEqual({
    ...settings,
    dhcpDeviceDiscovery: !settings?.dhcpDeviceDiscovery,
  });

  // The call takes seconds and the setting holds milliseconds: 1_900_000_000 becomes
  // 1_900_000_000_000.
  const snooze = { alert_level: 'NONE', wake_up_timestamp: 1_900_000_000_000 };
  await sites.setAgentAlertLevel('NONE', 1_900_000_000);
  expect(sites.getCurrentAgent()?.settings).toMatchObject(snooze);
  // The settings, the site and the list are read again, and none of these answers may undo the
  // snooze.
  await sites.getAgentSettings();
  await sites.getAgentFromEngine();
  await sites.getAvailableAgents();
  expect(sites.getCurrentAgent()?.settings).toMatchObject(snooze);
  await sites.setAgentAlertLevel('ALL');

  // A refused write must leave the level at ALL, since a change is taken in only once it was
  // accepted.
  service.records.failures.push({ path: '/settings', status: 403 });
  await expect(sites.setAgentAlertLevel('NONE', 1_800_000_000)).rejects.toThrow();
  expect(sites.getCurrentAgent()?.settings?.alert_level).toBe('ALL');
});

it('keeps who looks after a site', async () => {
  await sites.setAgentRole({ role: 'keeper', user: 'ada@sample.test' });
  expect(sites.getCurrentAgent()?.roles).toEqual([
    { role: 'KEEPER', user: { name: 'ada@sample.test' } },
  ]);
  // The live site is checked by `roles`, the store by `keeper`. Removing the role leaves null
  // there, not undefined.
  expect(stored()?.keeper?.name).toBe('ada@sample.test');
  await sites.removeAgentRole({ role: 'keeper' });
  expect(stored()?.keeper).toBeNull();
});

it('leaves word of the last site without what opens its devices', async () => {
  sites.getCurrentAgent()?.setDefaultSnmpCredentials({ snmp_read_community: 'hush' });
  // Opening the site that is already open returns early, so only going away and back writes the
  // last site anew, now with the credentials on the live object.
  sites.setCurrentAgentId(OTHER);
  sites.setCurrentAgentId(SITE);
  const kept = () => localStorage.getItem(`tarvex.last_agent.71001`);
  expect(kept()).toContain('Harbour Clinic');
  expect(kept()).not.toContain('hush');
  const site = sites.getCurrentAgent();
  await inject('userService').logout();
  expect(kept()).toBeNull();
  // One that was still loading then.
  if (site) sites.data.agents[SITE] = site;
  // With nobody signed in the key would end in the text undefined, and nothing may be stored under
  // it.
  sites.setCurrentAgentId(SITE);
  expect(localStorage.getItem('tarvex.last_agent.undefined')).toBeNull();
});

it('finds the collector on the network of the phone', async () => {
  // Only a phone can tell whether the collector is near, so the test plays one and takes the
  // object away again at the end.
  window.tarvexNative = {
    ready: Promise.resolve(),
    networkInformation: { isOffline: () => false, onChange: () => {} },
  };
  const { fetch } = globalThis;
  const headers: unknown[] = [];
  let isReachable = true;
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    if (!url.startsWith('http://192.168.')) return fetch(url, init);
    // Gathered before the failure is thrown, so the names of headers from both attempts are in the
    // list, which must stay empty.
    headers.push(...new Headers(init.headers).keys());
    if (!isReachable) throw new TypeError('Failed to fetch');
    return new Response('{}');
  });
  await sites.attemptLANPairing();
  expect(sites.isCurrentAgentLANPaired()).toBe(true);
  // The failed attempt gives false, which replaces the former true; only null or undefined would
  // have kept the old answer.
  isReachable = false;
  await sites.attemptLANPairing();
  expect(sites.isCurrentAgentLANPaired()).toBe(false);
  expect(headers).toEqual([]);
  delete window.tarvexNative;
});

// The newer version comes first: -1 means the first one is newer, 1 the second. Parts count as
// numbers, so 1.2.10 is newer than 1.2.9 and b10 than b2, and 1.2.3-b4 ranks above plain 1.2.3. An
// empty or null version gives 0.
it.each([
  ['1.2.10', '1.2.9', -1],
  ['1.2.3-b2', '1.2.3-b10', 1],
  ['1.2.3', '1.2.3-b4', 1],
  ['1.2.3', '1.2.3', 0],
  ['2.0', '1.9.9', -1],
  ['', '1.0', 0],
  [null, '1.0', 0],
  [2.1 as never, '1.9', -1],
])('compares version %s with %s', (first, second, order) => {
  expect(compareVersions(first, second)).toBe(order);
});

// The rows rely on the order of the keys that `countSites` returns: healthy, in trouble, down. A
// site that is down with devices offline counts in the last two; an expired one, or one without a
// status value, counts nowhere.
it.each([
  ['healthy', {}, [1, 0, 0]],
  ['one with a device offline', { important_devices_offline: 2 }, [0, 1, 0]],
  ['one with findings', { discovered_issues_count: 1 }, [0, 1, 0]],
  [
    'down with devices offline',
    { status: { value: 'offline' }, important_devices_offline: 2 },
    [0, 1, 1],
  ],
  ['one whose state nobody tells', { status: {} as { value: string } }, [0, 0, 0]],
  ['an expired one', { access_right: { mode: 'EXPIRED' } }, [0, 0, 0]],
])('counts %s', (_, fields, counts) => {
  const site = inject('agentFactory').createAgent({
    id: 1,
    display_name: 'a',
    status: { value: 'ONLINE' },
    access_right: { mode: 'ACTIVE' },
    ...fields,
  });
  expect(Object.values(countSites([site]))).toEqual(counts);
});
