/*
 * Checks the store's side of the sites against a sample service: the selectors, the links to
 * organizations, the networks behind routers and the sensor counts. Before each test an owner
 * signs in and `loadParallel` fills the store. Several tests change the sample's records directly,
 * as a colleague elsewhere would, and then look at how the thunks cope with a store that is out of
 * date.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { ChangedMeanwhile } from '@/api/meanwhile';
import { sitesWritten } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { store } from '../core/store';
import { updateSensorsConsumption } from '../devices/sensors/updateSensorsConsumption';
import { inventoryOrganizationActions } from '../organizations/inventoryOrganizationTable';
import { organizationActions } from '../organizations/organizationTable';
import { selectInventoryOrganization } from '../organizations/tableSelectors';
import { agentsSelectors } from './agentsSelectors';
import { agentsActions } from './agentsSlice';
import { agentsThunks } from './agentsThunks';

const SITE = 107_001;
const {
  selectAllNotNullByIds,
  selectAllByOrganizationId,
  selectAgentMetricsTotalById,
  selectAgentSensorLimit,
  selectAgentSubnetsById,
  selectById,
  selectOrganizationById,
} = agentsSelectors;

let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner', { sites: 12, devices: 20 });
  await store.dispatch(agentsThunks.loadParallel());
});
afterEach(() => inject('userService').logout());

/**
 * A function, because a dispatch may put a new state object in place of the old one.
 */
const state = () => store.getState();

/** Who puts it into an organization since, nobody has told this application. */
function storeOrganization(siteId: number, organizationId: number | null): void {
  const site = service.records.sites.get(siteId);
  if (!site) throw new Error('The site is missing');
  site.organization_id = organizationId;
}

it('finds a site by number or text, and tells nothing of one that is not there', () => {
  // `toBe` asks for the very same object, so text and number must lead to one row and not to equal
  // copies.
  expect(selectById(state(), String(SITE))).toBe(selectById(state(), SITE));
  expect(selectById(state(), SITE)?.displayName).toBe('Harbour Clinic');
  // Picked by name, so a new selector that ends in `ById` is tested without being listed.
  // `selectAllByOrganizationId` has another ending and stays out, as it gives a list.
  const facts = Object.entries(agentsSelectors).filter(([name]) => name.endsWith('ById'));
  for (const [, select] of facts) {
    expect((select as typeof selectById)(state(), 5)).toBeUndefined();
  }
});

it('tells the status in one way', () => {
  // The status goes in as small letters and must be read back in capitals.
  sitesWritten([{ id: SITE, status: { value: 'offline' } }]);
  expect(agentsSelectors.selectAgentStatusById(state(), SITE)).toBe('OFFLINE');
});

it('gives the same list as long as no site has changed', () => {
  const ids = [107_003, 5, SITE];
  const before = selectAllNotNullByIds(state(), ids);
  // The unknown id 5 drops out, and the others keep the order asked for.
  expect(before.map(({ id }) => id)).toEqual([107_003, SITE]);
  store.dispatch({ type: 'SOMETHING_ELSE' });
  // Needs the same `ids` array as before; a fresh one would count as a changed argument and give a
  // new list.
  expect(selectAllNotNullByIds(state(), ids)).toBe(before);
});

it('moves sites between organizations and counts those with sites offline', async () => {
  const inventoryId = 1;
  const taken = agentsSelectors.selectAll(state()).map(({ organization }) => organization?.id);
  const ids = [...service.records.organizations.keys()];
  // An organization without sites is chosen, so that the two sites linked below are the only ones
  // in it.
  const organizationId = ids.find((id) => !taken.includes(id)) ?? 0;
  const { id: agentId = 0 } =
    agentsSelectors.selectAll(state()).find(({ status }) => status.value === 'OFFLINE') ?? {};
  // Sets the counter to 4 as the starting point for the steps below.
  store.dispatch(
    inventoryOrganizationActions.COUNTERS_LOADED({
      id: inventoryId,
      totalOrganizationCount: 16,
      totalOrganizationWithSitesOfflineCount: 4,
    }),
  );
  const organization = { id: organizationId, name: 'Silver Birch', inventoryId };
  store.dispatch(organizationActions.CREATE_ORGANIZATION(organization));
  const counted = () =>
    selectInventoryOrganization(state(), inventoryId)?.totalOrganizationWithSitesOfflineCount;

  await store.dispatch(agentsThunks.linkToOrganization(organizationId, [agentId, SITE]));
  expect(selectAllByOrganizationId(state(), organizationId)).toHaveLength(2);
  expect(selectOrganizationById(state(), agentId)?.name).toBe('Silver Birch');
  // The live site has to follow the store.
  expect(inject('agentService').getAgent(agentId)?.organization?.id).toBe(organizationId);
  // An organization that had no sites now has an offline one, so the counter rises from 4 to 5.
  expect(counted()).toBe(5);

  // The offline site is still in the organization, so the counter stays at 5. It falls back to 4
  // only when that site leaves as well.
  await store.dispatch(agentsThunks.unlinkFromOrganization({ organizationId, agentId: SITE }));
  expect(counted()).toBe(5);
  await store.dispatch(agentsThunks.unlinkFromOrganization({ organizationId, agentId }));
  expect(counted()).toBe(4);
  expect(selectById(state(), agentId)?.organization).toBeNull();

  // A refused link must leave the store as it was, with no site in the organization.
  service.records.failures.push({ path: '/binding', status: 500 });
  const refused = store.dispatch(agentsThunks.linkToOrganization(organizationId, [SITE]));
  await expect(refused).rejects.toThrow();
  expect(selectAllByOrganizationId(state(), organizationId)).toEqual([]);
});

it('a site that a colleague has put into an organization stays there, and shows so', async () => {
  const [theirs = 0, mine = 0] = service.records.organizations.keys();
  // The store is told that the site is free, then the sample puts it into the colleague's
  // organization, so the two disagree when the link is tried.
  sitesWritten([{ id: SITE, organization: null }]);
  storeOrganization(SITE, theirs);
  const link = (options?: { areFree: boolean }) =>
    store.dispatch(agentsThunks.linkToOrganization(mine, [SITE], options));
  // The link has to fail without writing to the service, and the store must afterwards show the
  // organization that the site is really in.
  await expect(link()).rejects.toThrow(ChangedMeanwhile);
  expect(service.records.sites.get(SITE)?.organization_id).toBe(theirs);
  expect(selectById(state(), SITE)?.organization?.id).toBe(theirs);
  // A window may still show it as free.
  await expect(link({ areFree: true })).rejects.toThrow(ChangedMeanwhile);

  // Taken out by somebody else: that is what was wanted.
  storeOrganization(SITE, null);
  // The store still has the site in `theirs` while the service has it in none; unlinking must
  // settle on null instead of failing.
  await store.dispatch(
    agentsThunks.unlinkFromOrganization({ organizationId: theirs, agentId: SITE }),
  );
  expect(selectById(state(), SITE)?.organization).toBeNull();
  // Store and service now agree that the site is free, so the same link goes through.
  await link();
  expect(service.records.sites.get(SITE)?.organization_id).toBe(mine);
});

it('learns the name of an organization that was not loaded', async () => {
  storeOrganization(SITE, null);
  // Nothing in this test puts the organization into its own table, so linking has to bring the
  // name along.
  const [organization] = [...service.records.organizations.values()].slice(-1);
  await store.dispatch(agentsThunks.linkToOrganization(organization?.id ?? 0, [SITE]));
  expect(selectOrganizationById(state(), SITE)).toMatchObject({ name: organization?.name });
});

it('knows the networks behind routers once they were loaded', async () => {
  const subnet = { id: 4, name: 'Branch', address: '10.1.0.0', subnet_mask: '255.255.255.128' };
  const subnets = service.records.subnets.get(SITE);
  // Emptied so that loading finds nothing: the selector must go from undefined, not loaded yet, to
  // an empty list.
  subnets.clear();
  expect(selectAgentSubnetsById(state(), SITE)).toBeUndefined();
  await store.dispatch(agentsThunks.loadRoutedNetworks(SITE));
  expect(selectAgentSubnetsById(state(), SITE)).toEqual([]);

  subnets.set(4, { ...subnet, advanced_discovery: false });
  await store.dispatch(agentsThunks.loadRoutedNetworks(SITE));
  const [loaded] = selectAgentSubnetsById(state(), SITE) ?? [];
  expect(loaded?.netmask).toBe(25);
  // Only narrows the type; with nothing loaded the check above has already failed.
  if (!loaded) return;

  const { addSubnet, editSubnet, removeSubnet } = agentsActions;
  // The copy with id 5 goes to the end and keeps the name Branch. The edit then matches id 4 alone
  // and leaves it in its place, hence Depot before Branch.
  store.dispatch(addSubnet({ agentId: SITE, subnet: { ...loaded, id: 5 } }));
  store.dispatch(editSubnet({ agentId: SITE, subnet: { ...loaded, name: 'Depot' } }));
  expect(selectAgentSubnetsById(state(), SITE)?.map(({ name }) => name)).toEqual([
    'Depot',
    'Branch',
  ]);
  store.dispatch(removeSubnet({ agentId: SITE, id: 4 }));
  expect(selectAgentSubnetsById(state(), SITE)?.map(({ id }) => id)).toEqual([5]);
});

it('counts sensors, and tells a failure by counts of zero that it does not keep', async () => {
  const { sensorsCount } = await store.dispatch(updateSensorsConsumption(SITE));
  expect(sensorsCount).toBeGreaterThan(0);
  expect(selectAgentMetricsTotalById(state(), SITE)).toBe(sensorsCount);
  expect(selectAgentSensorLimit(state(), SITE)).toBe(300);

  service.records.failures.push({ path: '/graphql', status: 500 });
  // The thunk rejects with a result of zeros. The store must not take these over, so the total of
  // the first count is still there afterwards.
  await expect(store.dispatch(updateSensorsConsumption(SITE))).rejects.toMatchObject({
    id: SITE,
    sensorsCount: 0,
    devices: [],
  });
  expect(selectAgentMetricsTotalById(state(), SITE)).toBe(sensorsCount);
});
