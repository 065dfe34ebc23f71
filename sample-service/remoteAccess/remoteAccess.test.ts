/*
 * Checks remote access from the outside: how long a relayed page lasts, which answers a closed
 * port and a silent device give, and that tunnels are kept apart by person. Each test builds its
 * own service, so no session or tunnel carries over from one to the other.
 */
import { expect, it } from 'vitest';
import { OWNER_ID } from '../accounts/people';
import { ask, askAs } from '../core/askAs';
import { createSampleService } from '../service';

const SITE = 107_001;
const MINUTE = 60_000;

it('relays a page for ten minutes, and refuses what nobody answers', async () => {
  let time = Date.now();
  const service = createSampleService({ sites: 1, devices: 5, isCalm: true, now: () => time });
  const owner = await askAs(service, 'owner');
  const open = async (port: number) =>
    owner(`${OWNER_ID}/agent/${SITE}/device/20001/c2e`, {
      body: { schema: 'https', authentication: 'RSA', port },
    });
  const { body } = await open(443);
  const read = async () => (await service.fetch(new Request(body.connection.link))).text();
  expect(await read()).toContain('Main Gateway');
  // Exactly ten minutes is already too late, as relay() asks whether now is less than the end.
  time += 10 * MINUTE;
  expect(await read()).toContain('This connection has ended');
  expect((await ask(service, '/sample/relay/107001/other')).status).toBe(404);

  // Has to come before the device is taken down: refuseClosed looks first at whether the device is
  // heard, and would then answer 504 for this port too.
  expect((await open(25)).body.error.code).toBe('CONNECTION_REFUSED');
  const device = service.records.devices.of(SITE).get(20_001);
  if (device) service.records.timeline.takeDown(device);
  expect((await open(443)).status).toBe(504);
});

// The tunnel goes straight into the records under the owner's id and the site. The deputy asks for
// the same site, but under another key, and finds an empty list.
it('tells people of their own tunnels alone', async () => {
  const service = createSampleService({ sites: 1, devices: 5 });
  service.records.tunnels
    .get(`${OWNER_ID} ${SITE}`)
    .push({ id: 1, expiration_time: '', details: { routing_policy: 'global' } });
  const [owner, deputy] = [await askAs(service, 'owner'), await askAs(service, 'deputy')];
  expect((await owner(`${OWNER_ID}/agent/${SITE}/vpn`)).body).toHaveLength(1);
  expect((await deputy(`71002/agent/${SITE}/vpn`)).body).toEqual([]);
});
