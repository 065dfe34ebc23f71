/*
 * Checks that a screen left open picks up what has changed at the service, without anybody
 * touching it. Each case opens a path, waits for the old text, changes the records behind the
 * application's back, lets a minute pass and expects the new text.
 */
import { screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../sample-service/service';
import { openApplication } from '../../tests/support/openApplication';

const SITE = 107_001;
const SWITCH = 20_002;

afterEach(async () => {
  vi.useRealTimers();
  await inject('userService').logout();
});

const deviceOf = ({ records }: SampleService) => {
  const device = records.devices.of(SITE).get(SWITCH);
  if (!device) throw new Error('There is no such device');
  return device;
};

it.each<[string, string, string, (service: SampleService) => void, string]>([
  [
    'a service that stops answering',
    `device/${SWITCH}?tab=tcp`,
    'Online, port 22',
    (service) => service.records.timeline.takeDown(deviceOf(service)),
    'Offline, port 22',
  ],
  [
    'a sensor that a colleague names',
    `device/${SWITCH}?tab=snmp`,
    'Uptime',
    (service) => {
      for (const sensor of service.records.oid_sensors.get(deviceOf(service)).values()) {
        sensor.custom_name = 'Since the start';
      }
    },
    'Since the start',
  ],
  [
    'alerts that a colleague turns off',
    'devices',
    'Harbour Clinic',
    ({ records }) =>
      Object.assign(records.sites.get(SITE)?.settings ?? {}, { alert_level: 'NONE' }),
    'The alerts of this site are off',
  ],
])('a screen that stays open shows %s', async (_what, path, before, change, after) => {
  // Has to come before the application opens, because an interval started earlier would be a real
  // one that the fake clock can't move on. Timeouts stay real, so loading goes on as usual.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const service = await openApplication('owner', `/site/${SITE}/${path}`, {
    sites: 1,
    devices: 20,
  });
  await screen.findAllByText(before);
  change(service);
  vi.advanceTimersByTime(60_000);
  // `waitFor` polls by interval itself, which would stand still under the fake clock.
  vi.useRealTimers();
  await waitFor(() => expect(screen.getAllByText(after).length).toBeGreaterThan(0));
});
