/*
 * Drives keepConnection through a signed-in sample session: its requests are made to fail or lose
 * their answers, and its stored channels are read back. The first change needs a channel, so most
 * tests create one and then pass its id with the form as it was opened. What counts is how the
 * opened form, the wanted form and the stored connection differ. Assertions look at the stored
 * records or at the message of the rejection.
 */
import { expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../sample-service/accounts/people';
import { loseAnswer } from '../../tests/support/loseAnswer';
import { signInAs } from '../../tests/support/sampleSession';
import { toChannel, toForm, toNewConnection } from './connectionForm';
import { keepConnection } from './keepConnection';
import { ticketSystems } from './ticketSystems';

/**
 * Halo has a `complete` step, so a change to its connection asks for the setup parameters first.
 */
const system = ticketSystems.halopsa;

// Each row gives the title, the status of that answer and the custom fields expected in storage.
// After a 500 the change goes on with the stored connection alone, so the member stays undefined
// instead of becoming an empty object.
it.each([
  ['go along with every change', 200, { 171: '2' }],
  ['are not emptied because nobody could read them', 500, undefined],
])('the fields of HaloPSA, told apart from its connection, %s', async (_what, status, expected) => {
  const { records } = await signInAs('owner');
  const form = { ...toForm(system), api_url: 'a.test', client_id: 'p' };
  const channelId = await keepConnection({ system, channelId: undefined, opened: form, form });
  const body = status === 200 ? { custom_fields: { 171: '2' } } : undefined;
  records.failures.push({ path: '/halopsa/setup-parameters', status, ...(body && { body }) });
  // Opened with the address already stored, so the form differs from it in `api_url` only.
  const opened = toForm(system, { api_url: 'a.test' });
  await keepConnection({ system, channelId, opened, form: { ...opened, api_url: 'b.test' } });
  const stored = records.channels.get(OWNER_ID).get(channelId)?.connection;
  expect(stored).toMatchObject({ api_url: 'b.test' });
  expect(stored?.custom_fields).toEqual(expected);
});

it('a connection that is stored without an answer is saved, and nobody undoes what a colleague puts back', async () => {
  const { records } = await signInAs('owner');
  // Passing `onDisputed` makes a dispute reject; without it the later change would win.
  const keep = (api_url: string, channelId?: number, opened = toForm(system)) => {
    const form = { ...opened, api_url, client_id: 'p', client_secret: 's' };
    return keepConnection({ system, channelId, opened, form, onDisputed: vi.fn() });
  };
  // The channel is stored although the POST seems to fail, so creation has to find it again by
  // comparing forms.
  loseAnswer('POST', '/communication-channel');
  const id = await keep('a.test');
  const channels = inject('userService').getUser().communicationChannels ?? [];
  // Exactly one entry: neither missing nor added twice.
  expect(channels.filter((one) => one.id === id)).toHaveLength(1);
  const { connection = {} } = records.channels.get(OWNER_ID).get(id) ?? {};
  const opened = toForm(system, connection);
  loseAnswer('PUT', '/communication-channel');
  await keep('b.test', id, opened);
  const saved = records.channels.get(OWNER_ID).get(id);
  expect(saved?.connection).toMatchObject({ api_url: 'b.test' });

  // Taken before the record is altered below, so it still says b.test. Opened b.test, wanted
  // c.test and stored a.test then all differ, which is a dispute.
  const known = toForm(system, saved?.connection);
  Object.assign(saved?.connection ?? {}, { api_url: 'a.test' });
  await expect(keep('c.test', id, known)).rejects.toThrow('connected otherwise');
});

it('another account that nobody could read again can be saved again, or taken back', async () => {
  const { records } = await signInAs('owner');
  const { connectwise } = ticketSystems;
  const channels = [...records.channels.get(OWNER_ID).values()];
  // The sample owner already has this channel; without an id keepConnection would create one
  // instead.
  const { id, connection } = channels.find(({ endpoint }) => endpoint === 'connectwise') ?? {};
  const opened = toForm(connectwise, connection);
  const other = { ...opened, company_id: 'other' };
  const keep = (form: typeof opened) =>
    keepConnection({
      system: connectwise,
      channelId: id,
      opened,
      form,
      unsure: other,
      onDisputed: vi.fn(),
    });
  // Reading back fails too, so the first attempt cannot be settled and ends in 504.
  loseAnswer('PUT', '/communication-channel', { isUnread: true });
  await expect(keep(other)).rejects.toThrow('504');
  // Storage may already hold `other`; `unsure` keeps that from passing for a colleague's choice.
  await expect(keep(other)).resolves.toBe(id);
  await expect(keep(opened)).rejects.toThrow('connected otherwise');
});

it('what a colleague connects after a refusal is theirs, though it is the same', async () => {
  const { records } = await signInAs('owner');
  const opened = toForm(system);
  const form = { ...opened, api_url: 'a.test', client_id: 'p', client_secret: 's' };
  const keep = () => keepConnection({ system, channelId: undefined, opened, form });
  // Refuses one POST only, so the colleague's own goes through.
  records.failures.push({ path: '/communication-channel', method: 'POST', status: 400, times: 1 });
  await expect(keep()).rejects.toThrow('400');
  const theirs = toChannel(system, toNewConnection(system, { ...form, client_id: 'theirs' }));
  await inject('userService').getUser().addCommunicationChannel(theirs);
  // Rejected before anything is sent, because a channel with this endpoint is found first.
  await expect(keep()).rejects.toThrow('is connected');
});
