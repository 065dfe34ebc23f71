import { beforeEach, expect, it } from 'vitest';
import { buildQueriesProperties } from '@/api/buildQueriesProperties';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { graphqlHandler } from './graphqlHandler';

let service: SampleService;
beforeEach(async () => {
  service = await signInAs('owner', { sites: 20 });
});

it('finds devices on all sites, or only on own ones', async () => {
  const search = { searchText: 'gateway', sorting: { property: 'NAME' }, searchID: 7, limit: 100 };
  const all = await graphqlHandler.searchDevices(search);
  const owned = await graphqlHandler.searchOwnedDevices(search);

  expect(all.search_id).toBe(7);
  const sharedSites = all.data.devices.data.flatMap(({ agent_id }) =>
    service.records.sites.get(agent_id)?.access_right.status === 'GRANTED' ? agent_id : [],
  );
  expect(sharedSites.length).toBeGreaterThan(0);
  const found = owned.data.devices.data.map(({ agent_id }) => agent_id);
  expect(found).not.toEqual(expect.arrayContaining(sharedSites));
  expect(found).toHaveLength(all.data.devices.data.length - sharedSites.length);
});

it('finds sites by text', async () => {
  const { data } = await graphqlHandler.searchAgents({ textMatch: 'harbour', limit: 5 });
  const { display_name, ip_address } = service.records.sites.get(107_001) ?? {};
  expect(data.agents).toMatchObject({ hits_count: 1, data: [{ display_name, ip_address }] });
});

it('changes what it can and names the rest', async () => {
  const changes = { timezone: 'Asia/Tokyo', installation_info: { phone: '+81 3 555 01' } };
  const { data } = await graphqlHandler.editAgentInfo([107_001, 5], changes);

  expect(data.update_agents.errors).toMatchObject([{ agent_id: 5, property: 'timezone' }]);
  const { agents } = (await graphqlHandler.getAgentsInformation([107_001])).data;
  expect(agents.data).toMatchObject([{ id: 107_001, ...changes }]);
});

it('reads one device like several', async () => {
  const [device] = service.records.devices.of(107_001).values();
  const { data } = await graphqlHandler.getDevicesInformation(device?.id ?? 0);
  expect(data.devices.data).toMatchObject([{ id: device?.id, vendors: device?.vendors }]);
});

it('reads what another device can take over, and nothing that opens a device', async () => {
  const ids = [...service.records.devices.of(107_001).keys()];
  const { data } = await graphqlHandler.getDevicesInformationToBeExported(ids);
  expect(data.devices.data).toHaveLength(ids.length);
  expect(data.devices.data[0]).toMatchObject({ name: 'Main Gateway', importance: 'VITAL' });
  expect(JSON.stringify(data)).not.toMatch(/harbour|username|authentication/);
});

it('tells by which SNMP credentials devices are read', async () => {
  const [gateway] = service.records.devices.of(107_001).values();
  const { getDeviceSNMPAuthenticationInformation } = graphqlHandler;
  const { data } = await getDeviceSNMPAuthenticationInformation(gateway?.id ?? 0);
  expect(data.devices.data).toMatchObject([{ snmp_authentication: gateway?.snmp_authentication }]);
});

it('asks for the fields that a screen has put together', async () => {
  const fields = buildQueriesProperties({ id: 'id', type: { label: 'label' } });
  expect(fields).toBe('id type{label } ');
  const query = `{ devices(limit: 1) { data { ${fields}} } }`;
  const { data } = await graphqlHandler.customQuery<{ devices: object }>({ query });
  const [gateway] = service.records.devices.of(107_001).values();
  expect(data.devices).toEqual({
    data: [{ id: gateway?.id, type: { label: gateway?.type.label } }],
  });
});
