import { beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../tests/support/sampleSession';
import { samlConfigurationMetadataHandler } from './account/singleSignOnHandlers';
import { monitoringDashboardHandler } from './dashboards/dashboardRequests';
import { configurationHandler } from './devices/configurationHandlers';
import { customDriversHandler } from './scripts/customDriversHandler';

beforeEach(async () => {
  await signInAs('owner');
  inject('agentService').setCurrentAgentId(107001);
});

it.each([
  ['a new dashboard', () => monitoringDashboardHandler.createDashboard('Racks')],
  ['a run of a script', () => customDriversHandler.executeFunction(20002, 1, 'get_status')],
  ['a backup', () => configurationHandler.forceConfiguration(107001, 20002, 'Before')],
  ['single sign-on', samlConfigurationMetadataHandler.getSamlConfigurationMetadata],
])('a request about %s names the version that the application knows', async (_, request) => {
  const versions: (string | null)[] = [];
  vi.stubGlobal('fetch', async (_url: string, { headers }: RequestInit) => {
    versions.push(new Headers(headers).get('X-API-Minor-Version'));
    return Response.json({});
  });
  await request();
  expect(versions).toEqual(['15']);
});
