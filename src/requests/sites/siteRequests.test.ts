/*
 * Tests the request functions for sites, subnets and asset catalogues in two ways. The first group
 * asks the sample session that beforeAll signs in to and checks the answers themselves. The table
 * after it swaps in a recorder that replies with an empty list, and checks only what is sent. The
 * last table needs no service, since it tests plain arithmetic.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { fetchTcpServices, getSoftwareIntegrationAssets } from '../catalogues/assetRequests';
import { getDhcpRequests, getIPConflict } from './dhcpRequests';
import {
  associateSitesToOrganization,
  dissociateSiteFromOrganization,
} from './organizationSiteRequests';
import { getAgentImportantDevices, getAgentsFeatures } from './siteFeatureRequests';
import { getAgentVigils, getSensorsConsumption } from './siteSensorRequests';
import {
  migrateAgent,
  setAgentLocalInterface,
  setBigNetworksAlertFlag,
  setReadingsPerHour,
} from './siteSettingRequests';
import {
  addAgentSubnet,
  calculateMask,
  getAgentSubnets,
  removeSubnet,
  updatedAgentSubnet,
} from './subnetRequests';

const SITE = 107_001;
/**
 * Serves both adding and updating; the update adds an id.
 */
const subnet = {
  agentId: 7,
  name: 'Tills',
  address: '10.41.0.0',
  subnet_mask: '255.255.255.0',
  advancedDiscovery: false,
};
/**
 * The body expected for the subnet above. The agentId is missing because it belongs in the path,
 * advancedDiscovery changes its spelling, and the order of the members counts because the
 * comparison is between strings.
 */
const SUBNET =
  '{"name":"Tills","address":"10.41.0.0","subnet_mask":"255.255.255.0","advanced_discovery":false}';
// The expectations below rest on these numbers: a page of 2 is smaller than the 3 sites, and the
// device counter must read 30.
beforeAll(() => signInAs('deputy', { sites: 3, devices: 30 }));

describe('asked of the service', () => {
  it('both counts of a site agree', async () => {
    const count = await getSensorsConsumption(SITE);
    const olderCount = await getAgentVigils(SITE);

    expect(count.sensorsCount).toBeGreaterThan(0);
    expect(olderCount).toMatchObject({
      id: SITE,
      sensorsCount: count.sensorsCount,
      tcpCount: count.tcpCount,
      snmpCount: count.snmpCount,
      limit: 300,
    });
    // Compares the ids in order, so both functions must list the same devices in the same
    // sequence.
    expect(olderCount.devices.map(({ id }) => id)).toEqual(count.devices.map(({ id }) => id));
    // No sample site has the id 5, and the error has to name the id that was asked for.
    await expect(getSensorsConsumption(5)).rejects.toThrow('5');
  });

  it('features are told for one site or for all', async () => {
    const one = await getAgentsFeatures({ agentId: SITE });
    const all = await getAgentsFeatures({ size: 2 });
    const devices = await getAgentImportantDevices([SITE]);

    expect(one.data.agents.data.map(({ id }) => id)).toEqual([SITE]);
    // Two of the three sites, which shows that the size reaches the search.
    expect(all.data.agents.data).toHaveLength(2);
    expect(devices.data.agents.data[0]?.counters.devices).toBe(30);
  });
});

// The user's own resources appear with a shortened path, the asset catalogues with their full
// address. An update carries the subnet's id 3 in the path and sends the same body as an addition.
it.each<[string, () => Promise<unknown>]>([
  ['GET 71001/agent/7/dhcp/requests', () => getDhcpRequests(7)],
  ['GET 71001/agent/7/ip-conflicts', () => getIPConflict(7)],
  ['GET 71001/agent/7/subnet/IP', () => getAgentSubnets(7, 'IP')],
  [`POST 71001/agent/7/subnet/IP ${SUBNET}`, () => addAgentSubnet(subnet)],
  [`PUT 71001/agent/7/subnet/IP/3 ${SUBNET}`, () => updatedAgentSubnet({ ...subnet, id: 3 })],
  ['DELETE 71001/agent/7/subnet/IP/3', () => removeSubnet({ agentId: 7, id: 3 })],
  ['PUT 71001/agent/7/bound_mac_address {"bound_mac_address":"A:B"}', () => migrateAgent(7, 'A:B')],
  [
    'PUT 71001/agent/7/settings/big-networks-alert {"big_networks_alert":"SILENT"}',
    () => setBigNetworksAlertFlag(7, 'SILENT'),
  ],
  [
    'PUT 71001/agent/7/settings/http-local-interface {"http_local_interface":false}',
    () => setAgentLocalInterface(7, false),
  ],
  [
    'PUT 71001/agent/7/settings/sensor-hourly-frequency {"sensor_hourly_frequency":6}',
    () => setReadingsPerHour(7, 6),
  ],
  ['POST 71001/organization/3/agent/7/binding', () => associateSitesToOrganization(3, [7])],
  ['DELETE 71001/organization/3/agent/7/binding', () => dissociateSiteFromOrganization(3, 7)],
  ['GET http://localhost:3000/user-api/v1/assets/tcp-service', fetchTcpServices],
  [
    'GET http://localhost:3000/user-api/v1/assets/software-integrations',
    getSoftwareIntegrationAssets,
  ],
])('sends %s', async (request, call) => {
  // Recording starts before the call, and the list it returns fills up as requests are sent.
  const sent = keepRequests(() => new Response('[]'));
  await call();
  expect(sent).toEqual([request]);
});

it.each([
  ['255.255.255.0', 24],
  ['255.255.255.252', 30],
  ['255.255.255.255', 32],
])('a mask %s is %i bits long', (mask, bits) => expect(calculateMask(mask)).toBe(bits));
