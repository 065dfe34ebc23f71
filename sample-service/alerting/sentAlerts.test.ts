import { expect, it } from 'vitest';
import { OWNER_ID } from '../accounts/people';
import { ask, askAs } from '../core/askAs';
import type { Device } from '../devices/devices.records';
import { createSampleService } from '../service';
import type { Site } from '../sites/sites.records';

const MINUTE = 60_000;
const START = Date.parse('2026-05-10T12:00:00Z');
const SITE = 107_001;

/** A shared alert, told to one mailbox, that watches a device and its site. */
function watch() {
  let time = START;
  const service = createSampleService({ sites: 2, devices: 20, now: () => time, isCalm: true });
  const { records } = service;
  const site = records.sites.get(SITE) as Site;
  const device = [...records.devices.of(SITE).values()].at(-1) as Device;
  const alert = {
    id: 990,
    name: 'Night',
    is_enabled: true,
    tag: 'RED' as const,
    events: ['device_offline', 'agent_offline'],
    channels: [301],
  };
  records.eventProfiles.get(OWNER_ID).set(alert.id, alert);
  device.event_profile_ids = [alert.id];
  site.event_profile_ids = [alert.id];
  device.personal_alert = null;
  return {
    ...{ service, records, site, device, alert },
    owner: records.accounts.get(OWNER_ID) as { alert_level: string },
    pass: (minutes: number) => {
      time += minutes * MINUTE;
    },
    told: () => records.sentAlerts().map(({ event, by, to }) => `${event} ${by} ${to}`),
  };
}
type Watch = ReturnType<typeof watch>;

const SHARED = 'device_offline EMAIL On-call mailbox';

it.each<[string, (watch: Watch) => unknown, string[]]>([
  ['bound to it', () => {}, [SHARED]],
  ['bound to another one', ({ device }) => (device.event_profile_ids = []), []],
  ['that is off', ({ alert }) => (alert.is_enabled = false), []],
  ['of another event', ({ alert }) => (alert.events = ['device_online']), []],
  ['of a site that is off', ({ site }) => (site.settings.alert_level = 'NONE'), []],
  ['of a snoozed site', ({ site }) => snooze(site, 10), []],
  ['of a site that was snoozed', ({ site }) => snooze(site, -10), [SHARED]],
  ['of an account that is off', ({ owner }) => (owner.alert_level = 'NONE'), []],
  ['without a channel', ({ alert }) => (alert.channels = []), []],
])('tells of an outage by a shared alert %s', (_what, change, expected) => {
  const watched = watch();
  change(watched);
  watched.records.timeline.takeDown(watched.device);
  expect(watched.told()).toEqual(expected);
});

function snooze({ settings }: Site, minutes: number): void {
  settings.alert_level = 'NONE';
  settings.wake_up_timestamp = (START + minutes * MINUTE) / 1000;
}

it('tells people of their devices and sites as they want it', () => {
  const { records, site, device, alert, pass, told } = watch();
  alert.is_enabled = false;
  device.personal_alert = { id: 1 };
  records.siteAlerts.get(SITE).status = { email: false, mobile: true };
  records.timeline.takeDown(device, { to: START + MINUTE });
  pass(5);
  site.status.value = 'OFFLINE';
  expect(told()).toEqual([
    'device_offline email owner@sample.test',
    'device_offline mobile owner@sample.test',
    'device_online email owner@sample.test',
    'device_online mobile owner@sample.test',
    'agent_offline mobile owner@sample.test',
  ]);
});

it('tells by the settings of the time, each event once', async () => {
  const { service, device, pass, told } = watch();
  const outages = `/sample/outages/${SITE}/${device.id}`;
  await ask(service, outages, { method: 'POST' });
  pass(1);
  const owner = await askAs(service, 'owner');
  const body = { alert_level: 'NONE' };
  await owner(`${OWNER_ID}/agent/${SITE}/settings/alert-level`, { method: 'PUT', body });
  await ask(service, outages, { method: 'DELETE' });
  pass(1);
  await ask(service, outages, { method: 'POST' });
  expect(told()).toEqual([SHARED]);
  expect((await ask(service, '/sample/alerts')).body).toHaveLength(1);
});
