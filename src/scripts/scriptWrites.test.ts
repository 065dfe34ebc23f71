import { beforeEach, expect, it } from 'vitest';
import { alreadyAnswered, knownAnswer } from '@/api/sessionAnswers';
import { store } from '@/domain/core/store';
import { customDriversApi, driverParametersApi } from '@/requests/scripts/driverRequests';
import type { SampleService } from '../../sample-service/service';
import { signInAs } from '../../tests/support/sampleSession';
import { customDriverAssociationsSelectors } from './associations/associationsSelectors';
import { driverAssociationsActions } from './associations/driverAssociationsActions';
import { scriptDetails, scriptParameters } from './scriptQuestions';
import {
  changeParameter,
  createScript,
  deleteScript,
  storeCode,
  updateScript,
} from './scriptWrites';

const CERTIFICATES = 8;
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner');
});

it('who saves the code keeps the name that a colleague has just given', async () => {
  const code = '// new';
  await customDriversApi.putUpdateDriver({ id: CERTIFICATES, name: 'Certificates' });
  await updateScript(CERTIFICATES, { code });
  const script = await customDriversApi.getDriverDetails({ driverId: CERTIFICATES });
  expect(script).toMatchObject({ name: 'Certificates', code, code_is_valid: false });

  alreadyAnswered(scriptDetails(CERTIFICATES), script);
  await updateScript(CERTIFICATES, { timeout: 60 });
  // Whoever opens it again at once begins with what was accepted.
  expect(knownAnswer(scriptDetails(CERTIFICATES))).toMatchObject({ timeout: 60 });
  const later = await customDriversApi.getDriverDetails({ driverId: CERTIFICATES });
  expect(later).toMatchObject({ timeout: 60, code_is_valid: false });
});

it('code takes the place only of what its writer has seen', async () => {
  const stored = async () => (await customDriversApi.getDriverDetails({ driverId: 8 })).code;
  const opened = await stored();
  await storeCode(CERTIFICATES, '// one', opened);
  await expect(storeCode(CERTIFICATES, '// other', opened)).rejects.toMatchObject({
    code: '// one',
  });
  // Both have written the same.
  await storeCode(CERTIFICATES, '// one', opened);
  expect(await stored()).toBe('// one');
  // A colleague puts back what was there before.
  await storeCode(CERTIFICATES, opened, '// one');
  await expect(storeCode(CERTIFICATES, '// two', '// one')).rejects.toMatchObject({ code: opened });
});

it('a parameter keeps what a colleague has changed about it', async () => {
  const read = async () => (await driverParametersApi.getDriverParameters(1)).data.parameters[0];
  const parameter = await read();
  if (!parameter) throw new Error('The script has no parameters');
  alreadyAnswered(scriptParameters(1), [parameter]);
  await changeParameter(1, parameter.id, { label: 'Of a colleague' });
  await changeParameter(1, parameter.id, { name: 'renamed' });
  const changed = { ...parameter, label: 'Of a colleague', name: 'renamed' };
  expect(await read()).toEqual(changed);
  expect(knownAnswer(scriptParameters(1))).toEqual([changed]);
});

it('a new script is there, even if nobody can read its details', async () => {
  service.records.failures.push({ path: '/custom-driver/10', method: 'GET', status: 500 });
  expect(await createScript({ name: 'Mine' })).toEqual({ id: 10, name: 'Mine' });
});

it('a deleted script leaves its devices', async () => {
  const { data } = await customDriversApi.getCustomDriversList();
  store.dispatch(driverAssociationsActions.linkDrivers(data));
  const devices = () =>
    customDriverAssociationsSelectors.selectAssociationsByDriverId(store.getState(), CERTIFICATES);
  expect(devices()).not.toEqual([]);
  await deleteScript(CERTIFICATES);
  expect(devices()).toEqual([]);
});
