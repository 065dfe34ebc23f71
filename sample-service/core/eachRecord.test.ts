/*
 * Checks that one broken record doesn't cost a whole list, and that broken records can be ordered
 * through failures. The first test damages the records themselves, the second only the answer.
 */
import { expect, it, vi } from 'vitest';
import type { Device } from '../devices/devices.records';
import { createSampleService } from '../service';
import { askAs } from './askAs';
import type { Records } from './records';

const SITE = 107_001;
const LISTS = [
  ...['device', 'device/rtd', 'history/network/event', 'alert-profile', 'link', 'vigil-count'],
];

// Each row names the damage and does it; what the function returns is ignored.
it.each<[string, (records: Records, device: Device) => unknown]>([
  ['an empty device', ({ devices }) => devices.of(SITE).set(1, null as never)],
  ['a device without details', (_records, device) => (device.details = null as never)],
  ['a device without addresses', (_records, device) => (device.ip_addresses = null as never)],
  ['a device without counters', (_records, device) => (device.counters = null as never)],
  ['an empty link', ({ links }) => links.get(SITE).push(null as never)],
])('%s takes no list along', async (_what, breakOne) => {
  // Leaving out a record writes to the error log, which would clutter the test output.
  vi.spyOn(console, 'error').mockReturnValue();
  const service = createSampleService({ sites: 1, devices: 30 });
  const [, device] = service.records.devices.of(SITE).values();
  breakOne(service.records, device as Device);
  const owner = await askAs(service, 'owner');
  for (const list of LISTS) {
    const { status, body } = await owner(`71001/agent/${SITE}/${list}`);
    expect([list, status]).toEqual([list, 200]);
    if (list === 'device') expect(body.length).toBeGreaterThanOrEqual(29);
  }
});

it('answers a broken record in a list on demand', async () => {
  const service = createSampleService({ sites: 1, devices: 30 });
  const owner = await askAs(service, 'owner');
  // Ordered after signing in, which would use it up. The request for the site takes the first of
  // the two times but is no list, so it stays unchanged; the device list takes the second: 30 + 2
  // = 32.
  service.records.failures.push({ adds: [null, {}], times: 2 });
  expect((await owner(`71001/agent/${SITE}`)).body.id).toBe(SITE);
  const { body } = await owner(`71001/agent/${SITE}/device`);
  expect(body).toHaveLength(32);
  expect(body.slice(0, 2)).toEqual([null, {}]);
});
