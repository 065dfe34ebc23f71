import { beforeAll, beforeEach, expect, it } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import {
  agentAssetHandler,
  externalIntegrationOrganizationAssetBindingHandler as bindings,
  externalIntegrationDeviceAssetHandler as deviceAsset,
  externalIntegrationOrganizationAssetHandler as organizationAsset,
} from './documentationAssetHandlers';
import {
  externalIntegrationOrganizationLocationHandler as location,
  externalIntegrationOrganizationHandler as organization,
  externalIntegrationAgentOrganizationHandler as siteOrganization,
} from './documentationOrganizationHandlers';
import {
  externalIntegrationAgentSyncAutoHandler as automatic,
  SYNC_TO_TARVEX,
  documentationSystemAgentOrganizationSyncHandler as sync,
} from './documentationSyncHandlers';
import { externalIntegrationHandler as connection } from './externalIntegrationHandler';
import { externalIntegrationFieldMappingHandler as fields } from './fieldMappingHandler';

let sent: string[];
let answer: () => Response;

beforeAll(() => signInAs('deputy'));
beforeEach(() => {
  answer = () => new Response('{}');
  sent = keepRequests(() => answer());
});

const field = {
  tarvex_field: 'room',
  documentation_system_field: 'location',
  enabled: true,
  sync_direction: SYNC_TO_TARVEX,
} as const;

it.each<[string, () => Promise<unknown>, string?]>([
  ['POST itglue {"api_key":"a"}', () => connection.connectService('itglue', { api_key: 'a' })],
  ['DELETE itglue', () => connection.disconnectService('itglue')],
  ['GET itglue/field-mapping', () => fields.getFieldMapping('itglue')],
  [
    `PUT itglue/field-mapping ${JSON.stringify(field)}`,
    () => fields.setFieldMapping('itglue', field),
  ],
  ['GET itglue/organization', () => organization.getOrganizations('itglue')],
  ['GET itglue/organization/o%2F1', () => organization.getOrganization('itglue', 'o/1')],
  ['GET itglue/organization/o1/location', () => location.getLocations('itglue', 'o1')],
  ['GET itglue/organization/o1/location/l1', () => location.getLocation('itglue', 'o1', 'l1')],
  [
    'GET itglue/organization/o1/asset?page_size=100',
    () => organizationAsset.getAssets('itglue', 'o1'),
  ],
  [
    'GET itglue/organization/o1/asset?page_number=2&page_size=20&sort_by=name&sort_direction=ASC',
    () =>
      organizationAsset.getAssets('itglue', 'o1', {
        pageNumber: 2,
        pageSize: 20,
        sortBy: 'name',
        sortDirection: 'ASC',
      }),
  ],
  [
    'GET itglue/organization/o1/asset/a1',
    () => organizationAsset.getAssetDetail('itglue', 'o1', 'a1'),
  ],
  ['GET itglue/organization/o1/asset/binding', () => bindings.getBoundAssets('itglue', 'o1'), '[]'],
  ['GET itglue/agent/organization', () => siteOrganization.getAgentOrganization('itglue'), '[]'],
  [
    'POST itglue/agent/7/organization {"uid":"o1"}',
    () => siteOrganization.setAgentOrganization('itglue', 7, 'o1'),
  ],
  [
    'POST itglue/agent/7/organization {"uid":"o1","location_uid":"l1"}',
    () => siteOrganization.setAgentOrganization('itglue', 7, 'o1', 'l1'),
  ],
  [
    'DELETE itglue/agent/7/organization',
    () => siteOrganization.deleteAgentOrganization('itglue', 7),
  ],
  [
    'PUT itglue/agent/7/organization/location {"location_uid":"l1"}',
    () => siteOrganization.setLocation('itglue', 7, 'l1'),
  ],
  [
    'DELETE itglue/agent/7/organization/location',
    () => siteOrganization.deleteLocation('itglue', 7),
  ],
  [
    'POST itglue/agent/7/organization/sync {"sync_direction":"DOC_SYSTEM_2_TARVEX"}',
    () => sync.synchronize('itglue', 7, SYNC_TO_TARVEX),
  ],
  ['GET itglue/agent/7/organization/sync/auto', () => automatic.getSyncAuto('itglue', 7)],
  [
    'PUT itglue/agent/7/organization/sync/auto {"enabled":false}',
    () => automatic.setSyncAuto('itglue', 7, false),
  ],
  ['HEAD itglue/agent/7/asset', () => agentAssetHandler.getEntitiesCount('itglue', 7), ''],
  [
    'DELETE itglue/agent/7/device/3/asset',
    () => deviceAsset.unlinkDeviceAsset('itglue', { id: 3, agent_id: 7 }),
  ],
])('%s', async (expected, ask, body = '{}') => {
  answer = () => new Response(body);
  await ask();
  const [method, ...path] = expected.split(' ');
  expect(sent).toEqual([`${method} 71001/documentation-system/${path.join(' ')}`]);
});

it('reads the id of a connection and the number of matches off the headers', async () => {
  answer = () => new Response('', { headers: { Location: '/documentation-system/17' } });
  expect(await connection.connectService('itglue', {})).toEqual({ id: 17 });
  answer = () => new Response(null, { headers: { 'X-Count': '17' } });
  expect(await agentAssetHandler.getEntitiesCount('itglue', 7)).toEqual({ count: 17 });
  answer = () => new Response(null);
  expect(await agentAssetHandler.getEntitiesCount('itglue', 7)).toEqual({ count: Number.NaN });
});
