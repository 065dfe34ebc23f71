import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { DeviceDetails } from '@/requests/devices/deviceRecord';
import { signInAs } from '../../../tests/support/sampleSession';

const SITE = 107_001;
let id: number;
let details: DeviceDetails;

/** A device that tells exactly what a test lets it tell. */
beforeEach(async () => {
  const service = await signInAs('owner', { sites: 1, devices: 20 });
  await inject('agentService').getAvailableAgents();
  inject('agentService').setCurrentAgentId(SITE);
  await inject('deviceService').getDevices();
  const [device] = service.records.devices.of(SITE).values();
  if (!device) throw new Error('The site has no devices');
  details = {};
  Object.defineProperty(device, 'details', { get: () => details });
  id = device.id;
  vi.useFakeTimers();
});
afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  await inject('userService').logout();
});

/** How it ended, and how often the device was read for it. */
async function verify(authentication_status?: string) {
  const reads = vi.spyOn(inject('deviceService'), 'fetchDevice');
  const readStatus = authentication_status
    ? () => ({ authentication_status, last_error: 'NO_ROUTE' })
    : undefined;
  const outcome = inject('credentialsService')
    .verifyCredentials(id, null, 1, null, 4000, readStatus)
    .then(
      (value) => ({ accepted: typeof value === 'object' ? 'device' : value }),
      (reason) => ({ refused: reason }),
    );
  await vi.advanceTimersByTimeAsync(60_000);
  return [await outcome, reads.mock.calls.length];
}

it.each([
  ['AUTHENTICATED', { accepted: 'device' }, 1],
  ['PENDING', { refused: 'timeout' }, 15],
  ['REQUIRED', { refused: 'NO_ROUTE' }, 6],
  ['WRONG_CREDENTIALS', { refused: true }, 6],
  ['LOCKED_OUT', { refused: 'NO_ROUTE' }, 1],
])('a key that stays %s ends with %j after %i readings', async (status, ...expected) => {
  expect(await verify(status)).toEqual(expected);
});

it.each<[DeviceDetails, object, number]>([
  [{ password_error: false }, { accepted: undefined }, 1],
  [{ password_error: true }, { refused: true }, 1],
  [{ password_error: null }, { refused: 'timeout' }, 15],
  [{ last_error: 'NO_CONTROLLED_DEVICES' }, { accepted: 'NO_CONTROLLED_DEVICES' }, 1],
  [{ last_error: 'NO_OUTLETS' }, { refused: 'NO_OUTLETS' }, 1],
  [{ port_detection_failed: true, password_error: false }, { refused: false }, 1],
])('a device that tells %j ends with %j', async (told, ...expected) => {
  details = told;
  expect(await verify()).toEqual(expected);
});
