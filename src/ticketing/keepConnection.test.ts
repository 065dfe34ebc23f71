import { expect, it } from 'vitest';
import { OWNER_ID } from '../../sample-service/accounts/people';
import { signInAs } from '../../tests/support/sampleSession';
import { toForm } from './connectionForm';
import { keepConnection } from './keepConnection';
import { ticketSystems } from './ticketSystems';

const system = ticketSystems.halopsa;

it.each([
  ['go along with every change', 200, { 171: '2' }],
  ['are not emptied because nobody could read them', 500, undefined],
])('the fields of HaloPSA, told apart from its connection, %s', async (_what, status, expected) => {
  const { records } = await signInAs('owner');
  const form = { ...toForm(system), api_url: 'a.test', client_id: 'p' };
  const channelId = await keepConnection({ system, channelId: undefined, opened: form, form });
  const body = status === 200 ? { custom_fields: { 171: '2' } } : undefined;
  records.failures.push({ path: '/halopsa/setup-parameters', status, ...(body && { body }) });
  const opened = toForm(system, { api_url: 'a.test' });
  await keepConnection({ system, channelId, opened, form: { ...opened, api_url: 'b.test' } });
  const stored = records.channels.get(OWNER_ID).get(channelId)?.connection;
  expect(stored).toMatchObject({ api_url: 'b.test' });
  expect(stored?.custom_fields).toEqual(expected);
});
