import { beforeAll, expect, it } from 'vitest';
import { graphqlQuery } from '@/api/graphql';
import { signInAs } from '../../../tests/support/sampleSession';
import type { DeviceFilter } from './deviceFilters';
import { deviceSearchQueries } from './deviceSearchQueries';

const filter = (name: string, value: DeviceFilter['value']): DeviceFilter => ({
  name,
  label: name,
  value,
});
const advanced = [
  filter('vendor', 'first'),
  filter('vendor', 'Kestrel'),
  filter('mac', 'a1'),
  filter('type', { id: 7, label: 'Switch' }),
  filter('constructor', 'nobody'),
];
const [known, byName] = [
  { vendor: 'Kestrel', hw_address: 'a1', user_type: 7 },
  { property: 'NAME', direction: 'ASCENDING' },
];
const { fetchDevicesOnly, fetchOnlineDevicesForFeatures, ...others } = deviceSearchQueries;

beforeAll(async () => {
  await signInAs('owner', { sites: 3 });
});

it.each([
  [fetchDevicesOnly('', advanced), { filters: known, limit: 300, sorting: byName }],
  [fetchDevicesOnly('gate'), { filters: { text_match: 'gate' }, limit: 300, sorting: byName }],
  [
    fetchOnlineDevicesForFeatures({ searchedText: 'a', features: ['custom_drivers'] }),
    {
      filters: {
        text_match: 'a',
        status: 'ONLINE',
        agent_filters: { status: 'ONLINE', features: ['custom_drivers'] },
      },
      limit: 100,
    },
  ],
])('a search asks for %o', ({ variables }, expected) => {
  expect(variables).toEqual(expected);
});

interface Found {
  devices: { data: { id: number; mib_overlay?: object[] }[] };
  supporting_devices?: Found['devices'];
}
const idsOf = (found: Found['devices'] | undefined) => found?.data.map(({ id }) => id);

it('the service finds all devices, and those that a set of sensors is for', async () => {
  const ask = async (search: Parameters<typeof graphqlQuery>[0]) =>
    (await graphqlQuery<Found>(search)).data;
  const all = await ask(others.fetchAllDevicesSortedByStatus());
  const supporting = await ask(others.fetchDevicesSupportingOverlayOnly(2));
  expect(supporting.devices.data.length).toBeGreaterThan(0);
  expect(supporting.devices.data.length).toBeLessThan(all.devices.data.length);
  const both = await ask(others.fetchBoth(2));
  expect(idsOf(both.supporting_devices)).toEqual(idsOf(supporting.devices));
  expect(both.devices.data).toHaveLength(all.devices.data.length);
});
