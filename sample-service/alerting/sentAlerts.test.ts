/*
 * Checks when and to whom outages are told, by running a whole service on a clock that moves only
 * when a test says so. `watch` prepares one device, its site and a shared alert; a test then
 * changes something, takes the device or site down, passes time and compares what was sent.
 * Reading the sent alerts is itself a look that closes the period up to now, so settings have to
 * be in place before the first look that should follow them.
 */
import { expect, it } from 'vitest';
import { OWNER_ID } from '../accounts/people';
import { ask, askAs } from '../core/askAs';
import type { Device } from '../devices/devices.records';
import { createSampleService } from '../service';
import { setAlertLevel } from '../sites/alertLevel';
import type { Site } from '../sites/sites.records';

const MINUTE = 60_000;
const START = Date.parse('2026-05-10T12:00:00Z');
const SITE = 107_001;

/** A shared alert, told to one mailbox, that watches a device and its site. */
function watch() {
  // The service and the timeline read this variable through the closure, so time stands still
  // between calls of `pass`.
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
  // Without a personal alert the shared one is the only way to tell the device's outage, which
  // keeps the expected lists short.
  device.personal_alert = null;
  return {
    service,
    records,
    site,
    device,
    alert,
    owner: records.accounts.get(OWNER_ID) as { alert_level: string },
    now: () => time,
    pass: (minutes: number) => {
      time += minutes * MINUTE;
    },
    // Each call looks again and returns everything sent since the service began, not only what is
    // new.
    told: () => records.sentAlerts().map(({ event, by, to }) => `${event} ${by} ${to}`),
  };
}
type Watch = ReturnType<typeof watch>;

const SHARED = 'device_offline EMAIL On-call mailbox';

it.each<[string, (watch: Watch) => unknown, string[]]>([
  ['by a shared alert bound to it', () => {}, [SHARED]],
  ['not by one bound to another device', ({ device }) => (device.event_profile_ids = []), []],
  ['not by one that is off', ({ alert }) => (alert.is_enabled = false), []],
  ['not by one of another event', ({ alert }) => (alert.events = ['device_online']), []],
  ['not by one without a channel', ({ alert }) => (alert.channels = []), []],
  ['once where two alerts lead to one mailbox', bindTwice, [SHARED]],
  ['by a shared alert, whoever switched their personal alerts off', silenceOwner, [SHARED]],
])('an outage is told %s', (_what, change, expected) => {
  // The change comes before the outage, and one minute is longer than the 30 seconds a device gets
  // by default, so the outage counts by the time `told` looks.
  const watched = watch();
  change(watched);
  watched.records.timeline.takeDown(watched.device);
  watched.pass(1);
  expect(watched.told()).toEqual(expected);
});

/**
 * Channel 399 copies mailbox 301 under another id and description, and profile 991 leads to both.
 * The message must still go out once, under the description of the first.
 */
function bindTwice({ records, device, alert }: Watch): void {
  const channels = records.channels.get(OWNER_ID);
  const mailbox = channels.get(301);
  if (mailbox) channels.set(399, { ...mailbox, id: 399, description: 'The same one' });
  records.eventProfiles.get(OWNER_ID).set(991, { ...alert, id: 991, channels: [399, 301] });
  device.event_profile_ids.push(991);
}

/**
 * The personal alert is bound here but the account's level is NONE, so the shared alert alone is
 * expected.
 */
function silenceOwner({ device, owner }: Watch): void {
  device.personal_alert = { id: 1 };
  owner.alert_level = 'NONE';
}

/**
 * The wake-up time is in seconds while START is in milliseconds: quiet(10) gives START / 1000 +
 * 600. A null is passed on as it is and leaves the site off without an end.
 */
const quiet = (minutes: number | null) => (watched: Watch) => {
  const wakeUp = minutes && START / 1000 + minutes * 60;
  setAlertLevel(watched.site.settings, 'NONE', wakeUp, watched.now);
};
/**
 * A grace period of 600 seconds moves the telling of an outage from minute 2 to minute 12.
 */
const patient = ({ device }: Watch) =>
  Object.assign(device, { has_custom_offline: true, grace_period: 600 });
/**
 * The site goes away at 2.2, after the device at 2 but before the device's outage counts at 2.5.
 * The device is therefore told only when the site is back, at 8.
 */
const siteAway = ({ records, site }: Watch) =>
  records.timeline.takeDown(site, { from: START + 2.2 * MINUTE, to: START + 8 * MINUTE });

/** Minutes after the start; a minus stands before "went away". */
it.each<[string, (watch: Watch) => unknown, [from: number, to: number], number[]]>([
  ['once it counts', () => {}, [2, 20], [-2.5, 20]],
  ['not when it was only a restart', () => {}, [2, 2.4], []],
  ['as late as people allow it', patient, [2, 20], [-12, 20]],
  ['not when it is over by then', patient, [2, 11], []],
  ['after the snooze that it outlasts', quiet(10), [2, 20], [-10, 20]],
  ['not when the snooze outlasts it', quiet(10), [2, 9], []],
  ['by its end alone when it began before the service', () => {}, [-5, 9], [9]],
  ['not while the site is off', quiet(null), [2, 20], []],
  ['once its site can tell it', siteAway, [2, 20], [-8, 20]],
])('an outage is told %s', (_what, change, [from, to], expected) => {
  const watched = watch();
  // The shared alert has only the offline events at first; this lets the end of the outage show up
  // too.
  watched.alert.events.push('device_online');
  change(watched);
  const minutes = (time: number) => START + time * MINUTE;
  watched.records.timeline.takeDown(watched.device, { from: minutes(from), to: minutes(to) });
  // However often somebody looks.
  for (let minute = 0; minute < 30; minute += 3) {
    // Looks happen at minutes 0, 3 and so on to 27, and a last one at 30. An outage from 2 to 20
    // is thus first seen at 3, yet has to carry its own time, 2.5.
    watched.records.sentAlerts();
    watched.pass(3);
  }
  // Alerts about the site itself have no device_id and are left out, as `siteAway` takes the site
  // down as well.
  const sent = watched.records.sentAlerts().filter(({ device_id }) => device_id);
  const seen = sent.map(({ at, event }) => {
    const time = (at - START) / MINUTE;
    return event === 'device_offline' ? -time : time;
  });
  expect(seen).toEqual(expected);
});

// With the shared alert off, only personal ways remain. A single look at the end covers all eleven
// minutes, so the order of the list comes from the time of each event.
it('tells people of their devices and sites as they want it', () => {
  const { records, site, device, alert, pass, told } = watch();
  alert.is_enabled = false;
  device.personal_alert = { id: 1 };
  records.siteAlerts.get(SITE).status = { email: false, mobile: true };
  records.timeline.takeDown(device, { to: START + MINUTE });
  pass(5);
  site.status.value = 'OFFLINE';
  pass(6);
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
  // The path matches the alert settings, so the service looks before it applies the change and the
  // first outage is told by the old level. The second one falls into the time when the site is
  // off.
  await owner(`${OWNER_ID}/agent/${SITE}/settings/alert-level`, { method: 'PUT', body });
  await ask(service, outages, { method: 'DELETE' });
  pass(1);
  await ask(service, outages, { method: 'POST' });
  expect(told()).toEqual([SHARED]);
  expect((await ask(service, '/sample/alerts')).body).toHaveLength(1);
});
