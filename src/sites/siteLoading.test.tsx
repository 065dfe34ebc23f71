/*
 * Tests the loading of sites against a sample service whose records the tests change. The loading
 * functions read these records, and the results are checked in two places: the data of the
 * agentService and the Redux store. Most tests begin with startAs, which signs in, loads once and
 * then sets the count of dispatches to zero, so that what follows is counted alone. The service
 * and the counters are shared variables, so the tests can't run side by side.
 */
import { render, waitFor } from '@testing-library/react';
import { Provider, useSelector } from 'react-redux';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import {
  selectCollaborationRequest,
  selectInactiveAgentCount,
} from '@/domain/organizations/tableSelectors';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { settings } from '@/platform/settings';
import {
  fetchUserAgentsDynamicData,
  fetchUserAgentsStaticData,
} from '@/requests/sites/siteRequests';
import { createSampleService, type SampleService } from '../../sample-service/service';
import type { Site } from '../../sample-service/sites/sites.records';
import { serveSample, signInAs } from '../../tests/support/sampleSession';
import { tellAsTexts } from '../../tests/support/tellAsTexts';
import { newAgentCheckPolling } from './newSiteCheck';
import { fetchAgents, fetchAgentsPolling } from './siteLoading';
import { fetchCurrentAgentResourcesProView } from './siteResources';

const FIRST = 107_001;
const SECOND = 107_002;
const THIRD = 107_003;

/**
 * Taken once for the whole run, so the tests rely on the service filling this same object and not
 * replacing it.
 */
const { data } = inject('agentService');
const stored = (id: number) => agentsSelectors.selectById(store.getState(), id);

/**
 * Changes the record in the service only; the application sees it after its next read. For an
 * unknown id the change lands in a throwaway object and has no effect.
 */
const changeSite = (id: number, changes: Partial<Site>) =>
  Object.assign(service.records.sites.get(id) ?? {}, changes);

let redraws = 0;
/**
 * Reads the sites from the store and from the service's data, so a change in either can draw it
 * again, and counts each time it is drawn.
 */
function Screen() {
  redraws++;
  const sites = useSelector(agentsSelectors.selectAll);
  const names = useLive(() => Object.values(data.agents).map((site) => site.display_name));
  return <>{sites.length + names.length}</>;
}

let service: SampleService;
let dispatches: number;
let stopCounting: () => void;

/**
 * The callback runs between the sign-in and the first load, for tests that need the service to
 * answer differently from the start. The feature is set before the load too, so that the load
 * already goes by it.
 */
async function startAs(account: string, fetchesExplorer = true, before = () => {}): Promise<void> {
  service = await signInAs(account, { sites: 12 });
  before();
  inject('userService').getUser().features.sites_explorer = { fetch: fetchesExplorer };
  await fetchAgents();
  // They change the user while the sites are refreshed.
  await Promise.all(inject('userService')._postLoginActions());
  // Sign-in and first load have dispatched by now; a test that expects 0 or 1 needs the count to
  // start here.
  dispatches = 0;
}

beforeEach(() => {
  // Redux calls its subscribers after a dispatch even when the state stays the same, so needless
  // dispatches are noticed as well.
  stopCounting = store.subscribe(() => dispatches++);
});
afterEach(async () => {
  stopCounting();
  // Done here and not in the test itself, so that real timers also return after a failure.
  vi.useRealTimers();
  await inject('userService').logout();
});

it('shows the sites also where the service does not know a detail, and reads an opened one whole', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await startAs('owner', true, () => {
    const { fetch } = service;
    const errors = [{ message: 'Cannot query field "is_tarvex_box" on type "Agent".' }];
    // Each request that names the field is refused as a whole, so sites can only appear if they
    // are asked for again without it. The body is read from a clone, because a body can be read
    // once and the request may still have to be passed on.
    vi.spyOn(service, 'fetch').mockImplementation(async (request) =>
      (await request.clone().text()).includes('is_tarvex_box')
        ? Response.json({ errors }, { status: 400 })
        : fetch(request),
    );
  });
  const site = service.records.sites.get(FIRST) as Site;
  // The store keeps flat names where the record nests its counters.
  expect(stored(FIRST)).toMatchObject({
    displayName: site.display_name,
    location: site.location,
    importantDevicesTotal: site.counters.important_devices,
    importantDevicesOffline: site.counters.important_devices_offline,
    discoveredIssuesCount: site.counters.security_issues.total,
  });

  // Opening a site reads it on its own; the version and the address are checked only after that.
  await fetchCurrentAgentResourcesProView(FIRST);
  expect(stored(FIRST)?.version).toEqual(site.version);
  expect(inject('agentService').getCurrentAgentIp()).toBe(site.ip_address);
});

describe('a refresh', () => {
  beforeEach(() => startAs('owner'));

  it('brings all that has changed to the store at once', async () => {
    const status = { value: 'OFFLINE', last_change: '2026-01-05T08:00:00Z' } as const;
    for (const id of [FIRST, SECOND]) changeSite(id, { status });
    service.records.sites.delete(THIRD);
    const down = data.downCount;

    await fetchAgentsPolling();

    // Two sites went offline and one was removed, yet one dispatch carries all three changes.
    expect(dispatches).toBe(1);
    expect([FIRST, SECOND, THIRD].map((id) => data.agents[id]?.is_offline)).toEqual([
      true,
      true,
      undefined,
    ]);
    expect([FIRST, SECOND, THIRD].map((id) => stored(id)?.status.value)).toEqual([
      'OFFLINE',
      'OFFLINE',
      undefined,
    ]);
    expect(data.downCount).toBeGreaterThan(down);
    expect(stored(FIRST)?.timezone).toBe(data.agents[FIRST]?.timezone);
  });

  it('reaches neither the store nor a screen when nothing has changed', async () => {
    render(<Screen />, {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    // Noted after the first drawing, so only what the refresh causes makes a difference.
    const drawn = redraws;

    await fetchAgentsPolling();
    // A redraw may come a little after the refresh has ended; without this wait it would be
    // missed.
    await new Promise((resolve) => setTimeout(resolve, 5));

    expect(dispatches).toBe(0);
    expect(redraws).toBe(drawn);
  });

  it('asks for the lasting data of new sites only', async () => {
    const asked = vi.spyOn(globalThis, 'fetch');
    // Questions for lasting data are told apart by the word Static in the body of the request.
    const questions = () =>
      asked.mock.calls.map(([, init]) => String(init?.body)).filter((text) => /Static/.test(text));

    await fetchAgentsPolling();
    expect(questions()).toEqual([]);

    const site = service.records.sites.get(FIRST);
    // A copy of a known site under the id 999 is new to the application, so its id is the only one
    // that may be asked for.
    service.records.sites.set(999, { ...site, id: 999, display_name: 'New' } as Site);
    await fetchAgentsPolling();
    expect(questions()).toEqual([expect.stringContaining('"values":[999]')]);
    expect(stored(999)).toMatchObject({ displayName: 'New', timezone: site?.timezone });
  });

  it('changes nothing when the sites can not be read, but still tells of new offers', async () => {
    // The site is gone from the service, but the search that would tell so fails. A failed read
    // must not be taken for an empty answer, so the site has to stay in both places.
    service.records.sites.delete(FIRST);
    const [offer] = selectCollaborationRequest(store.getState());
    changeSite(offer?.id ?? 0, { display_name: 'Renamed offer' });
    service.records.failures.push({ path: '/search', status: 500, times: 1 });

    await fetchAgentsPolling();

    expect(stored(FIRST)).toBeDefined();
    expect(data.agents[FIRST]).toBeDefined();
    expect(selectCollaborationRequest(store.getState())[0]?.displayName).toBe('Renamed offer');
  });

  it.each([
    ['answer', {}],
    ['search', { textMatch: 'harbour' }],
  ])('is not undone by an older %s that comes late', async (_, search) => {
    const { fetch } = service;
    let deliver: (() => void) | undefined;
    // Only the first request is held back. Its answer is made from the records as they are now and
    // then waits until deliver is called.
    vi.spyOn(service, 'fetch').mockImplementationOnce(async (request) => {
      const answer = await fetch(request);
      await new Promise<void>((resolve) => {
        deliver = resolve;
      });
      return answer;
    });
    const slow = store.dispatch(agentsThunks.load(search));
    // The record may change only once the slow answer exists, or that answer could already hold
    // the new status and the test would prove nothing.
    await waitFor(() => expect(deliver).toBeDefined());
    changeSite(FIRST, { status: { value: 'OFFLINE', last_change: '2026-01-05T08:00:00Z' } });
    // This newer load overtakes the held one and brings the site as offline; the late answer,
    // which still has the former status, must not replace it.
    await store.dispatch(agentsThunks.load());
    deliver?.();
    await slow;

    expect(stored(FIRST)?.status.value).toBe('OFFLINE');
  });

  it('keeps the order of a search, and the sites that it does not find', async () => {
    const search = { textMatch: 'minion', sort: { displayName: true } };
    const ids = await store.dispatch(agentsThunks.load(search));
    const names = ids.map((id) => stored(id)?.displayName ?? '');

    // The search finds fewer sites than are held, so those it did not find are still there.
    expect(names.length).toBeLessThan(Object.keys(data.agents).length);
    // The names are compared from b to a, so true stands for a descending order here.
    expect(names).toEqual(names.toSorted((a, b) => b.localeCompare(a, 'en')));
    // One name alone would be in order whatever the sorting did.
    expect(names.length).toBeGreaterThan(1);
  });

  it('finds the same sites in the same order where one request may ask for a few only', async () => {
    const ids = await store.dispatch(agentsThunks.load());
    const { signal } = new AbortController();
    // With 5 sites to a request the list has to be put together from several, in the same order as
    // the ordinary load gives.
    const fresh = await fetchUserAgentsDynamicData({ size: 5 }, signal);
    const lasting = await fetchUserAgentsStaticData({ size: 5 }, signal);

    expect(fresh.map(({ id }) => id)).toEqual(ids);
    expect(lasting.map(({ id }) => id)).toEqual(ids);
    // Small and large requests must yield equal records, not only equal ids.
    expect(lasting).toEqual(await fetchUserAgentsStaticData({ size: 100 }, signal));

    // Searches often reach only so far.
    service.records.failures.push({ path: '/search', sends: '"from":10', status: 400 });
    const reached = await fetchUserAgentsDynamicData({ size: 5 }, signal);
    // The request from 10 on is refused, so those from 0 and 5 remain: the first 10 sites are
    // returned and the refusal does not reject the whole read.
    expect(reached.map(({ id }) => id)).toEqual(ids.slice(0, 10));
  });
});

describe('without the sites explorer', () => {
  it('holds what can not be used only where the classic screens look', async () => {
    await startAs('owner', false);
    const [offer] = selectCollaborationRequest(store.getState());

    expect(offer?.accessRight?.granting_user?.name).toMatch(/@/);
    // The offer is found in the service's data under its id, while the store has it among the
    // requests but not among its sites.
    expect(data.agents[offer?.id ?? 0]?.display_name).toBe(offer?.displayName);
    expect(stored(offer?.id ?? 0)).toBeUndefined();
    expect(selectInactiveAgentCount(store.getState())).toBe(1);

    service.records.sites.delete(FIRST);
    await fetchAgentsPolling();
    expect(data.agents[FIRST]).toBeUndefined();
    // The refresh took the removed site out of the service's data alone; the store keeps what it
    // had.
    expect(stored(FIRST)).toBeDefined();
  });

  it('marks the sites that stand in the own list of a deputy', async () => {
    await startAs('deputy', false);
    const owned = Object.values(data.agents).filter((site) => site.deputy_owned);

    expect(data.agents[FIRST]?.deputy_owned).toBe(false);
    // Each marked site has to be granted to the deputy's own id, whatever the number of such
    // sites.
    expect(owned.map(({ access_right }) => access_right?.target_user_id)).toEqual(
      owned.map(() => inject('userService').getUserId()),
    );
    // Without this an empty list would pass the comparison above.
    expect(owned.length).toBeGreaterThan(0);
  });
});

it('a deputy asks for itself about a site that was given to it, also where ids come as texts', async () => {
  const { records } = serveSample();
  tellAsTexts('/user/71002?', 'id', 'partner_id');
  tellAsTexts('/search', 'target_user_id');
  await inject('userService').login('deputy@sample.test', 'sample');
  await fetchAgents();
  // Both conditions matter: the right names this user, and it has been granted and is not just
  // offered.
  const given = [...records.sites.values()].find(
    ({ access_right }) =>
      access_right.target_user_id === 71_002 && access_right.status === 'GRANTED',
  );
  expect(given).toBeDefined();
  // For the site given to the deputy the request carries its own id as a number, though the
  // service told it as text; without a site the other id is used.
  expect(inject('userService').getRequestId(given?.id)).toBe(71_002);
  expect(inject('userService').getRequestId()).toBe(71_001);
});

describe('the wait for a first site', () => {
  it('ends with the first site, and tells so once', async () => {
    // Only these two are faked, so the test moves the polling on by hand while dates and promises
    // work as usual.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    await startAs('newcomer');
    const told = vi.fn();
    // The second call replaces this check, so its callback fails the test if it ever runs.
    newAgentCheckPolling(vi.fn(() => expect.unreachable('a check that was replaced')));
    newAgentCheckPolling(told);
    await vi.advanceTimersByTimeAsync(settings.NEW_AGENT_CHECK);
    // One interval has passed and the newcomer still has no site, so there is nothing to tell.
    expect(told).not.toHaveBeenCalled();

    // The site comes from a second sample service and is made over to the newcomer, so that the
    // next search finds it as theirs.
    const site = createSampleService({ sites: 1 }).records.sites.get(FIRST) as Site;
    site.access_right.target_user_id = inject('userService').getUserId() as number;
    service.records.sites.set(FIRST, site);
    // The first look is still under way when the second begins.
    service.records.failures.push({ path: '/search', delay: settings.NEW_AGENT_CHECK + 1 });
    // The delayed answer takes 1 ms longer than the interval, so two looks can overlap and both
    // find the site. Four intervals leave time for both to end, and the callback must still run
    // only once.
    await vi.advanceTimersByTimeAsync(4 * settings.NEW_AGENT_CHECK);

    expect(told).toHaveBeenCalledOnce();
  });
});
