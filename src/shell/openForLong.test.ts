/*
 * Opens a screen, changes the sample service's records as a colleague would, and expects the
 * screen to show it without a reload or a click. Each row gives a name, a path, a text to wait
 * for, the change and the text that must follow. The change bypasses the application, which can
 * learn of it only by asking the service again.
 */
import { screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../sample-service/accounts/people';
import type { SampleService } from '../../sample-service/service';
import { openApplication } from '../../tests/support/openApplication';

const SITE = 107_001;
const SWITCH = 20_002;

afterEach(async () => {
  // Repeated here for a case that fails before it restores the timers itself.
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
    `site/${SITE}/device/${SWITCH}?tab=tcp`,
    'Online, port 22',
    (service) => service.records.timeline.takeDown(deviceOf(service)),
    'Offline, port 22',
  ],
  [
    'a sensor that a colleague names',
    `site/${SITE}/device/${SWITCH}?tab=snmp`,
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
    `site/${SITE}/devices`,
    'Harbour Clinic',
    ({ records }) =>
      Object.assign(records.sites.get(SITE)?.settings ?? {}, { alert_level: 'NONE' }),
    'The alerts of this site are off',
  ],
  [
    'a shared alert that a colleague renames',
    'alerts?tab=shared_alerts',
    'Out of hours',
    ({ records }) =>
      Object.assign(records.eventProfiles.get(OWNER_ID).get(908) ?? {}, { name: 'At night' }),
    'At night',
  ],
  [
    'a shared alert that a colleague puts on the site',
    `site/${SITE}/alerts`,
    'Choose alerts',
    ({ records }) => Object.assign(records.sites.get(SITE) ?? {}, { event_profile_ids: [904] }),
    'Core network',
  ],
  [
    'a channel that a colleague deletes',
    'alerts?tab=contact_channels',
    'Field team',
    ({ records }) => records.channels.get(OWNER_ID).delete(303),
    '6 of 100 channels',
  ],
])('a screen that stays open shows %s', async (_what, path, before, change, after) => {
  // Has to come before the application opens, or its intervals would be real ones and advancing
  // the clock wouldn't reach them. Timeouts stay real, so loading isn't held up.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const service = await openApplication('owner', `/${path}`, {
    sites: 1,
    devices: 20,
  });
  // A change made before the first load stands could already be part of it, and the case would
  // pass without any polling.
  await screen.findAllByText(before);
  change(service);
  // Fires what falls due within a minute; a polling interval longer than that would fail these
  // cases.
  vi.advanceTimersByTime(60_000);
  // From here on waitFor needs a real interval to repeat its check while the answers arrive.
  vi.useRealTimers();
  await waitFor(() => expect(screen.getAllByText(after).length).toBeGreaterThan(0));
});
