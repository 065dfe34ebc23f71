import { beforeAll, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { driverAssociationsApi } from './associationRequests';
import { customDriversHandler } from './customDriversHandler';
import {
  customDriversApi,
  driverParametersApi,
  executeDriverCode,
  fetchTemplateScripts,
  reEnableCustomDriver,
} from './driverRequests';
import type { DriverParameter } from './scriptRecords';

const parameter: DriverParameter = { id: 4, name: 'n', label: 'l', value_type: 'LIST', value: [] };
const credentials = { username: 'u', password: 'p' };
const run = { agentId: 7, deviceId: 3, driverId: 9, functionName: 'custom_1_b', timeout: 60 };

it.each<[string, () => Promise<unknown>]>([
  [
    'PUT 71001/custom-driver/5 {"name":"n","code":"c"}',
    () => customDriversApi.putUpdateDriver({ id: 5, name: 'n', code: 'c' }),
  ],
  [
    'PUT 71001/custom-driver/9/parameter/4 {"name":"n","label":"l","value_type":"LIST","value":[]}',
    () => driverParametersApi.updatePutDriverParameter(9, parameter),
  ],
  ['GET 71001/custom-driver/template', () => fetchTemplateScripts()],
  ['GET 71001/custom-driver/template?search=a+%26+%231', () => fetchTemplateScripts('a & #1')],
  [
    'GET 71001/custom-driver/agent/7/association?enabled=false',
    () => driverAssociationsApi.getCustomDriversAssociationWithStatus(7, false),
  ],
  [
    'POST 71001/custom-driver/9/agent/7/device/3/association {}',
    () => driverAssociationsApi.handleDeviceAssociation(run),
  ],
  [
    'POST 71001/custom-driver/execution/agent/7/device/3/driver/9/custom-1-b {"parameters":[]} 70s',
    () => executeDriverCode({ ...run, parameters: [] }),
  ],
  [
    'POST 71001/custom-driver/execution/agent/7/device/3/driver/9/validate {"dryRun":false}',
    () => reEnableCustomDriver(7, 3, 9),
  ],
  [
    'POST 71001/custom-driver/execution/agent/107001/device/3/driver/9/get-status?dryRun=true {"functionName":"get_status","dryRun":true}',
    () => customDriversHandler.executeFunction(3, 9, 'get_status', true),
  ],
])('sends %s', async (request, ask) => {
  const sent = keepRequests(() => Response.json({ result: 1, credentials }));
  await ask();
  expect(sent).toEqual([request]);
});

beforeAll(async () => {
  // A deputy works with the scripts of its partner, whoever owns the site.
  await signInAs('deputy');
  inject('agentService').setCurrentAgentId(107_001);
});
