/*
 * Checks ticket systems through the service's routes: what a connection refuses, what is kept of
 * it after changes, and how an outage opens and closes a ticket. Each case creates a service of
 * its own and works on that alone.
 */
import { expect, it } from 'vitest';
import { OWNER_ID } from '../accounts/people';
import { ask, askAs } from '../core/askAs';
import { createSampleService } from '../service';
import type { Site } from '../sites/sites.records';

const CHANNELS = `${OWNER_ID}/communication-channel`;
const channel = (connection: object, endpoint = 'autotask') => ({
  type: 'TICKETING_SYSTEM',
  description: 'a',
  endpoint,
  connection,
});
const login = { user_name: 'a', password: 'b' };

// The status is set by the service itself, so sending one counts as an unknown field. In the last
// case 'wrong' is a password that makes the ticket system refuse with 401.
it.each([
  ['what is missing', { user_name: 'a' }, { code: 'MISSING_FIELD' }],
  ['another field', { ...login, colour: 1 }, { code: 'UNKNOWN_FIELD' }],
  ['a status', { ...login, status: 'ACTIVE' }, { code: 'UNKNOWN_FIELD' }],
  [
    'a wrong password',
    { ...login, password: 'wrong' },
    { code: 'ticketing-system-error', description: { error: { code: 401 } } },
  ],
])('refuses %s', async (_what, connection, error) => {
  const owner = await askAs(createSampleService({ sites: 1 }), 'owner');
  const answer = await owner(CHANNELS, { body: channel(connection) });
  expect(answer).toMatchObject({ status: 400, body: { error } });
});

it('keeps of a connection what was sent last, and its secrets to itself', async () => {
  const owner = await askAs(createSampleService({ sites: 1 }), 'owner');
  await owner(CHANNELS, { body: channel(login) });
  // The channel that was just added is expected to have the id 308.
  const change = (connection: object) =>
    owner(`${CHANNELS}/308`, { method: 'PUT', body: channel(connection) });
  const stored = async () => (await owner(CHANNELS)).body.at(-1).connection;
  expect(await stored()).toEqual({ user_name: 'a', status: 'INCOMPLETE' });
  // No password is sent: the kept one has to fill in, or the change would be refused.
  await change({ user_name: 'a', queue_id: 12 });
  expect(await stored()).toEqual({ user_name: 'a', queue_id: 12, status: 'ACTIVE' });
  // Without queue_id the former one goes, and the status falls back.
  await change({ user_name: 'c' });
  expect(await stored()).toEqual({ user_name: 'c', status: 'INCOMPLETE' });
});

it('opens a ticket for an outage, and closes it where that is wanted', async () => {
  // The service reads this through now, so the test moves its clock by hand.
  let time = Date.parse('2026-05-10T12:00:00Z');
  const service = createSampleService({ sites: 1, devices: 1, now: () => time, isCalm: true });
  const { records } = service;
  const site = records.sites.get(107_001) as Site;
  site.event_profile_ids = [907];
  const outage = `/sample/outages/${site.id}`;
  const tickets = async () => (await ask(service, '/sample/tickets')).body;
  const about = { system: 'connectwise', site_id: site.id, opened: expect.any(Number) };
  await ask(service, outage, { method: 'POST' });
  // Shows too that the ticket is still open, as a closing time would fail the comparison.
  expect(await tickets()).toEqual([about]);
  time += 60_000;
  await ask(service, outage, { method: 'DELETE' });
  time += 60_000;
  expect(await tickets()).toEqual([{ ...about, closed: expect.any(Number) }]);
});
