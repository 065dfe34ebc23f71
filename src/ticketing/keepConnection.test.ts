import { expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../sample-service/accounts/people';
import { loseAnswer } from '../../tests/support/loseAnswer';
import { signInAs } from '../../tests/support/sampleSession';
import { toChannel, toForm, toNewConnection } from './connectionForm';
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

it('what was stored without an answer is nobody else’s, and can be corrected', async () => {
  const { records } = await signInAs('owner');
  const opened = toForm(system);
  const keep = (api_url: string, channelId?: number, onDisputed = vi.fn()) => {
    const form = { ...opened, api_url, client_id: 'p', client_secret: 's' };
    return keepConnection({ system, channelId, opened, form, onDisputed });
  };
  loseAnswer('POST', '/communication-channel');
  await expect(keep('a.test')).rejects.toThrow('504');
  const id = await keep('b.test');
  loseAnswer('PUT', '/communication-channel');
  await expect(keep('c.test', id)).rejects.toThrow('504');
  await keep('d.test', id);
  const { connection } = records.channels.get(OWNER_ID).get(id) ?? {};
  expect(connection).toMatchObject({ api_url: 'd.test' });

  Object.assign(connection ?? {}, { api_url: 'theirs.test' });
  await expect(keep('e.test', id)).rejects.toThrow('connected otherwise');
});

it('another account that was stored without an answer can be saved again', async () => {
  const { records } = await signInAs('owner');
  const { connectwise } = ticketSystems;
  const channels = [...records.channels.get(OWNER_ID).values()];
  const { id, connection } = channels.find(({ endpoint }) => endpoint === 'connectwise') ?? {};
  const opened = toForm(connectwise, connection);
  const form = { ...opened, company_id: 'other' };
  const onDisputed = vi.fn();
  const keep = () =>
    keepConnection({ system: connectwise, channelId: id, opened, form, onDisputed });
  loseAnswer('PUT', '/communication-channel');
  await expect(keep()).rejects.toThrow('504');
  await expect(keep()).resolves.toBe(id);
});

it('what a colleague connects after a refusal is theirs, though it is the same', async () => {
  const { records } = await signInAs('owner');
  const opened = toForm(system);
  const form = { ...opened, api_url: 'a.test', client_id: 'p', client_secret: 's' };
  const keep = () => keepConnection({ system, channelId: undefined, opened, form });
  records.failures.push({ path: '/communication-channel', method: 'POST', status: 400, times: 1 });
  await expect(keep()).rejects.toThrow('400');
  const theirs = toChannel(system, toNewConnection(system, { ...form, client_id: 'theirs' }));
  await inject('userService').getUser().addCommunicationChannel(theirs);
  await expect(keep()).rejects.toThrow('is connected');
});
