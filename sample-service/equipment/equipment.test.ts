/*
 * Tests restarts, credentials and switching through requests to a service with one site. The
 * service reads its time from a variable, so the tests move the clock forward instead of waiting.
 * Each test starts with a new service and the same time, and can change records freely.
 */
import { beforeEach, expect, it } from 'vitest';
import { askAs } from '../core/askAs';
import type { Device } from '../devices/devices.records';
import { createSampleService, type SampleService } from '../service';
import type { Link } from './links.records';

const SITE = 107_001;
const PATH = `71001/agent/${SITE}`;
let now = 0;
let service: SampleService;
let ask: Awaited<ReturnType<typeof askAs>>;

beforeEach(async () => {
  now = Date.parse('2026-05-10T12:00:00Z');
  service = createSampleService({ sites: 1, now: () => now });
  ask = await askAs(service, 'owner');
});

/**
 * The cast hides a name that is not found; the test then fails where it first uses the device.
 */
const named = (name: string): Device => {
  const devices = [...service.records.devices.of(SITE).values()];
  return devices.find((device) => device.name === name) as Device;
};
const read = async ({ id }: Device) => (await ask(`${PATH}/device/${id}`)).body;
const put = ({ id }: Device, path: string, body: object) =>
  ask(`${PATH}/device/${id}/${path}`, { method: 'PUT', body });

it('restarts a device: it goes off and comes back', async () => {
  const gateway = named('Main Gateway');
  await ask(`${PATH}/device/${gateway.id}/action/reboot`, { body: {} });
  expect(await read(gateway)).toMatchObject({ status: 'OFFLINE' });
  now += 30_000;
  expect(await read(gateway)).toMatchObject({ status: 'ONLINE' });
});

it('tries credentials before it tells whether they fit', async () => {
  const camera = named('Camera 5');
  const status = async () => (await read(camera)).device_access_keys[0].authentication_status;
  await put(camera, 'credentials/device-management', { username: 'admin', password: 'guess' });
  expect(await status()).toBe('PENDING');
  // Exactly the six seconds that a try takes, so the outcome has to be there at the limit and not
  // just after it.
  now += 6_000;
  expect(await status()).toBe('WRONG_CREDENTIALS');
  await put(camera, 'credentials/device-management', { username: 'admin', password: 'sample' });
  now += 6_000;
  expect(await read(camera)).toMatchObject({
    details: { authentication_status: 'AUTHENTICATED', password_error: false },
  });
  // Spaces are trimmed away and count as blank, so the status changes without moving the clock.
  await put(camera, 'credentials/device-management', { username: ' ', password: ' ' });
  expect(await status()).toBe('REQUIRED');
});

it('takes the power from what hangs on an outlet', async () => {
  const strip = named('Rack Power Strip');
  const { body: links } = await ask(`${PATH}/link`);
  // Any link of the strip will do, since the test needs one outlet with something plugged in.
  const link: Link = links.find((one: Link) => one.host_device_id === strip.id);
  const plugged = service.records.devices.of(SITE).get(link.attached_device_id) as Device;
  await put(strip, `outlet/${link.outlet.id}`, { power: 'OFF' });
  // Read from the records directly: the plugged device goes off with the request, before the
  // outlet itself has switched.
  expect(plugged.status).toBe('OFFLINE');
  const outlet = async () =>
    (await read(strip)).outlet.find(({ id }: { id: string }) => id === link.outlet.id);
  // Until the two seconds are over the outlet still tells its old power, and the switching flag
  // shows that a change is under way.
  expect(await outlet()).toMatchObject({ switching: true, power: 'ON' });
  now += 2_000;
  expect(await outlet()).toMatchObject({ switching: false, power: 'OFF' });
});
