/*
 * Puts the questions of the inventory to the sample session and compares the answers with each
 * other, without drawing a table. A question is made from a list view, with a saved rule beside it
 * where one counts, and `ask` fetches the answer. The tests share one signed-in session of 200
 * sites, set up once before the first of them. The last test also reads the store, as ids have to
 * be numbers there as well.
 */
import { beforeAll, expect, it } from 'vitest';
import type { ListView } from '@/components/table/useServedList';
import { store } from '@/domain/core/store';
import { selectOwnedOrganizations } from '@/domain/organizations/tableSelectors';
import { selectCurrentPartnerUserId } from '@/domain/people/userSelectors';
import { signInAs } from '../../tests/support/sampleSession';
import { tellAsTexts } from '../../tests/support/tellAsTexts';
import { deviceCounters, searchedDevices } from './devices/deviceQueries';
import { deviceTiles } from './devices/deviceTiles';
import { allOrganizations } from './organizations/organizationQueries';
import { mappedSites, searchedSites, siteCounters } from './sites/siteQueries';
import { siteTiles } from './sites/siteTiles';

const { signal } = new AbortController();
/**
 * A view that narrows and sorts nothing; a test overrides just the part that it is about.
 */
const view = (part: Partial<ListView> = {}): ListView => ({
  text: '',
  filters: [],
  sortBy: [],
  page: 0,
  ...part,
});

beforeAll(async () => {
  await signInAs('owner', { sites: 200 });
});

it('tiles count what their filters find', async () => {
  const counters = await siteCounters().ask(signal);
  // Name and count are compared as one object, so that a failure tells which tile is wrong.
  for (const [name, { filters }] of Object.entries(siteTiles)) {
    const { count } = await searchedSites(view({ filters })).ask(signal);
    expect({ [name]: counters[name as keyof typeof siteTiles] }).toEqual({ [name]: count });
    expect(count).toBeGreaterThan(0);
    // Without these two bounds a filter that is ignored, or one that finds nothing, could still
    // agree with its counter.
    expect(count).toBeLessThan(counters.total);
    // The map has no pages: it gets as many entries as the search counts.
    expect(await mappedSites(view({ filters })).ask(signal)).toHaveLength(count);
  }

  const ofDevices = await deviceCounters([901]).ask(signal);
  for (const [name, { filters }] of Object.entries(deviceTiles)) {
    const { rows, count } = await searchedDevices(view({ filters })).ask(signal);
    expect({ [name]: ofDevices[name as keyof typeof deviceTiles] }).toEqual({ [name]: count });
    // The rows are one page, so they are not compared with the count.
    expect(rows.length).toBeGreaterThan(0);
    expect(count).toBeLessThan(ofDevices.total);
  }
});

it('what waits for credentials is found, and nothing that is open already', async () => {
  const { filters } = deviceTiles.setupToBeConfigured;
  const { rows } = await searchedDevices(view({ filters })).ask(signal);
  // No rows at all would pass this loop, but the test of the tiles has shown that each device tile
  // finds some.
  for (const { setup_integrations, status, agent_status } of rows) {
    expect(setup_integrations).toContainEqual(expect.objectContaining({ status: 'LOCKED' }));
    expect([status, agent_status]).toEqual(['ONLINE', 'ONLINE']);
  }
});

it('a saved filter counts in place of what the columns show of it', async () => {
  const saved = { fields: [[{ field: 'event_profile_ids', values: [950] }]] };
  const { count } = await searchedSites(view(), saved).ask(signal);
  // The view itself filters nothing, so 0 can come only from the saved condition.
  expect(count).toBe(0);
});

it('sites sorted by status come by the time since it changed', async () => {
  const sortBy = [{ id: 'status', desc: false }];
  const { rows } = await searchedSites(view({ sortBy })).ask(signal);
  const changes = rows.map(({ status }) => Date.parse(status.last_change ?? ''));
  // Ascending by the time since a change means the latest change first. `toSorted` copies, so the
  // answer is not compared with itself.
  expect(changes).toEqual(changes.toSorted((one, other) => other - one));
});

it('ids that come as texts are known all the same', async () => {
  // Has to come before the questions, whose answers it is to alter.
  tellAsTexts('/search', 'event_profile_ids', 'licence_owner_id', 'agents');
  const sites = await searchedSites(view()).ask(signal);
  const devices = await searchedDevices(view()).ask(signal);
  await allOrganizations().ask(signal);
  const state = store.getState();
  const owned = selectOwnedOrganizations(state, selectCurrentPartnerUserId(state));
  for (const ids of [
    sites.rows.flatMap(({ event_profile_ids }) => event_profile_ids ?? []),
    devices.rows.flatMap(({ event_profile_ids }) => event_profile_ids ?? []),
    owned.flatMap(({ details }) => details?.agents ?? []),
  ]) {
    // An empty list fails, too: its set of types would be empty and not hold "number".
    expect(new Set(ids.map((id) => typeof id))).toEqual(new Set(['number']));
  }
});
