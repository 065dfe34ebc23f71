/*
 * Tries the channel routes by sending requests to a whole sample service as its owner. The first
 * test posts one body per row and compares the status; the second fills the company up and then
 * deletes a channel. Both rely on the channels that a service starts with, 301 among them.
 */
import { expect, it } from 'vitest';
import { OWNER_ID } from '../accounts/people';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';

const CHANNELS = `${OWNER_ID}/communication-channel`;
const mail = { type: 'EMAIL', description: '', endpoint: 'night@sample.test' };

it.each([
  ['a new one', mail, 201],
  ['the address of another', { ...mail, endpoint: 'oncall@sample.test' }, 409],
  ['an address that leads elsewhere too', { ...mail, type: 'WEBHOOK' }, 201],
  ['an unknown field', { ...mail, name: 'Night' }, 400],
  ['an unknown kind', { ...mail, type: 'PIGEON' }, 400],
  ['a token without a chat', { ...mail, type: 'TELEGRAM' }, 400],
])('answers to %s', async (_what, body, status) => {
  // Every row gets its own service, so a channel accepted in one can't be a duplicate in the next.
  const owner = await askAs(createSampleService({ sites: 1 }), 'owner');
  expect(await owner(CHANNELS, { body })).toMatchObject({ status });
});

it('takes a hundred channels, and a deleted one out of the shared alerts', async () => {
  const service = createSampleService({ sites: 1 });
  const { channels, eventProfiles } = service.records;
  const owner = await askAs(service, 'owner');
  // Seven channels are there already, so the first 93 of these fit and the last seven are refused.
  const endpoints = Array.from({ length: 100 }, (_, index) => `${index}@sample.test`);
  const statuses = [];
  for (const endpoint of endpoints) {
    statuses.push((await owner(CHANNELS, { body: { ...mail, endpoint } })).status);
  }
  expect(channels.get(OWNER_ID).size).toBe(100);
  expect(statuses.at(-1)).toBe(409);

  const told = () =>
    [...eventProfiles.get(OWNER_ID).values()].some((alert) => alert.channels.includes(301));
  // Without this check the last one would also pass if no alert had ever named 301.
  expect(told()).toBe(true);
  await owner(`${CHANNELS}/301`, { method: 'DELETE' });
  expect(told()).toBe(false);
});
