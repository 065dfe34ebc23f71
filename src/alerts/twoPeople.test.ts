/*
 * Checks that changes by two people, or from two windows, do not undo each other. The tests play
 * the colleague by altering service.records directly, behind the app's back, then save through the
 * app's own functions and look at what the records hold. The app must have loaded its copy before
 * the record changes, otherwise there would be nothing outdated to guard against.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { alreadyAnswered, knownAnswer } from '@/api/sessionAnswers';
import { changeThresholds } from '@/devices/delay/delayThresholds';
import { monitoringProfileActions } from '@/domain/alerts/monitoringProfileActions';
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { inject } from '@/platform/injector';
import { monitoringProfileApi, type ProfileCondition } from '@/requests/alerts/monitoringProfiles';
import { OWNER_ID } from '../../sample-service/accounts/people';
import type { SampleService } from '../../sample-service/service';
import { loseAnswer } from '../../tests/support/loseAnswer';
import { signInAs } from '../../tests/support/sampleSession';
import { changeProfile } from './monitoring/changeProfile';
import { contactChanges, formOfProfile } from './monitoring/profileForm';
import { switchRule } from './profiles/rules';
import { saveSharedAlert } from './shared/saveSharedAlert';
import { toSharedAlertForm } from './shared/sharedAlertForm';
import { fillThresholds, saveThreshold, speedThresholds } from './site/speedLimits';

const SITE = 107_001;
let service: SampleService;
let device: Device;

// The order counts: signing in gives the service, then come the sites, then what belongs to the
// one site. The alerts may arrive after that call is done, hence the wait for profile 1.
beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 20 });
  await store.dispatch(agentsThunks.loadParallel());
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  await waitFor(() => expect(inject('alertService').getAlertById(1)).toBeDefined());
  device = inject('deviceService').data.devices[0] as Device;
});
afterEach(() => inject('userService').logout());

/**
 * The service's own record, not a copy: the tests change it in place and later read the result
 * from it.
 */
const sharedAlert = (id: number) => {
  const alert = service.records.eventProfiles.get(OWNER_ID).get(id);
  if (!alert) throw new Error(`There is no alert ${id}`);
  return alert;
};

it('a limit stays that a colleague has set since, also where the other one is proposed', async () => {
  const { settings } = service.records.sites.get(SITE) ?? {};
  if (!settings) throw new Error('There is no such site');
  settings.speed_test_threshold = { download: 40_000_000, upload: 7_040_000 };
  // Puts a known answer in place, so that the save has something to change.
  alreadyAnswered(speedThresholds(SITE), { download: 40, upload: 7.04 });
  await saveThreshold(SITE, 'download', 50.5);
  expect(knownAnswer(speedThresholds(SITE))).toEqual({ download: 50.5, upload: 7.04 });
  expect(settings.speed_test_threshold).toEqual({ download: 50_500_000, upload: 7_040_000 });
  // The download of 0 counts as not set and takes the proposed 30; the colleague's 9,000,000
  // stays, although 3 was proposed.
  settings.speed_test_threshold = { download: 0, upload: 9_000_000 };
  await fillThresholds(SITE, { download: 30, upload: 3 });
  expect(settings.speed_test_threshold).toEqual({ download: 30_000_000, upload: 9_000_000 });

  // The device learns its limits first. Only then does the colleague set a packet loss of 3, which
  // must outlast a change of the latency alone.
  await device.fetchRTDThreshold();
  const limits = service.records.delayThresholds;
  limits.set(device.id, { latency: 20, packet_loss_percentage: 3 });
  await changeThresholds(device, { avg: 70 });
  expect(limits.get(device.id)).toEqual({ latency: 70, packet_loss_percentage: 3 });
});

it('a rule joins those that another window has changed in the profile', async () => {
  const profile = service.records.alertProfiles.get(SITE).get(1);
  if (!profile) throw new Error('There is no standard profile');
  // Set in the record alone, so the app does not know of event 6 yet.
  profile.event_handlers = [{ event_id: 6, medium_id: 1, enabled: true }];
  // Also when two switches are pressed at once.
  await Promise.all([switchRule(1, 7, 'email', true), switchRule(1, 4, 'mobile', true)]);
  // Were each switch to write the list it had at the start, 6 and one of the new rules would be
  // gone.
  expect(profile.event_handlers.map(({ event_id }) => event_id)).toEqual([6, 7, 4]);
});

it('an older answer does not undo a rule that was accepted meanwhile', async () => {
  // Taken before the spy is set, so the mock can pass the request on to the real one.
  const { fetch } = service;
  // The promise below runs its function at once, so arrive already releases the answer by the time
  // it is called.
  let arrive = () => {};
  const isOnItsWay = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  // Holds back the first request only. The reading must therefore start before the rule is
  // switched; the write then goes through while the older answer waits.
  vi.spyOn(service, 'fetch').mockImplementationOnce(async (request) => {
    const answer = await fetch(request);
    await isOnItsWay;
    return answer;
  });
  const reading = inject('alertService').getAlerts(SITE);
  await switchRule(1, 7, 'email', true);
  arrive();
  await reading;
  // The late answer comes without rule 7, and the accepted rule must still be there.
  expect(inject('alertService').getAlertById(1)?.event_handlers).toContainEqual({
    event_id: 7,
    medium_id: 1,
    enabled: true,
  });
});

it('a shared alert keeps what a colleague has changed while it was edited or switched', async () => {
  const user = inject('userService').getUser();
  // The form as it was when editing began; saving compares with it to tell the user's changes from
  // the colleague's.
  const opened = toSharedAlertForm(user.getEventProfile(907));
  const clinics = sharedAlert(907);
  Object.assign(clinics, {
    name: 'Clinics and surgeries',
    events: ['agent_online', 'device_offline', 'device_packet_loss'],
    channels: [301, 307, 305],
  });
  const events = { ...opened.events, device_offline: false, agent_tcp_port_open: true };
  // Against the opened form this adds 302 and drops 301. Channel 304 is no addition, so it stays
  // away once the colleague has removed it, and the colleague's 305 remains.
  const edited = { ...opened, events, channelIds: [304, 307, 302] };
  await saveSharedAlert(
    { profileId: 907, form: opened, channels: [] },
    edited,
    () => {},
    () => {},
  );
  expect(clinics).toMatchObject({
    name: 'Clinics and surgeries',
    events: ['agent_online', 'device_packet_loss', 'agent_tcp_port_open'],
    channels: [307, 305, 302],
  });

  // Changed in the record only: switching the alert off must not send the old tag back.
  clinics.tag = 'GREEN';
  await user.getEventProfile(907)?.disable();
  expect(clinics).toMatchObject({ tag: 'GREEN', is_enabled: false });
});

it('a condition keeps the name and the channels that a colleague has given it', async () => {
  const metric = 'ip_conflict';
  const [known] = await store.dispatch(monitoringProfileActions.loadAvailableByMetric({ metric }));
  if (!known) throw new Error('There is no such condition');
  const stored = service.records.monitoringProfiles.get(OWNER_ID).get(known.id);
  // A colleague's edit after the app has loaded the condition: a new name, and channel 302 besides
  // 301.
  Object.assign(stored ?? {}, { name: 'Doubled addresses', channel_ids: [301, 302] });

  const edited = {
    openedContactsIds: formOfProfile(known).selectedContactsIds,
    changes: { selectedContactsIds: [303] },
    compare() {},
  };
  // The save does nothing here, because only the merged profile that it would be given matters.
  const saved = await changeProfile(known.id, { metric }, edited, async () => {});
  expect(saved.monitoringProfileName).toBe('Doubled addresses');
  // Choosing 303 in place of 301 yields just these two changes. Channel 302 was not there when the
  // form was opened, so it is not listed as removed.
  expect(contactChanges(saved)).toEqual({ addedContactsIds: [303], removedContactsIds: [301] });

  const { function_id, operands, operands_unit } = stored as ProfileCondition;
  // The answer to the next update gets lost, yet changeProfile has to finish and the new name has
  // to be stored.
  loseAnswer('PUT', '/monitoring-profile');
  const renamed = { ...edited, changes: { monitoringProfileName: 'Twice the same' } };
  await changeProfile(known.id, { metric }, renamed, ({ monitoringProfileName: name }) =>
    monitoringProfileApi.update(known.id, { function_id, operands, operands_unit, name }),
  );
  expect(stored).toMatchObject({ name: 'Twice the same', is_due: true });
});

it('a way into a device joins those that a colleague has added', async () => {
  const record = service.records.devices.of(SITE).get(device.id);
  if (!record) throw new Error('There is no such device');
  // The record keeps its connections as JSON text, which is why the checks below look for the port
  // numbers in a string.
  record.custom_connections = JSON.stringify([{ service: 'ssh', port: 2222, id: 's1' }]);
  const own = { service: 'http', port: 8123, method: 'custom', isSecure: true } as const;
  await device.createCustomConnection(own);
  expect(record.custom_connections).toContain('8123');
  expect(record.custom_connections).toContain('2222');
  // The device itself must know the colleague's connection as well, not just the record.
  expect(device.findConnection('ssh', 2222)).toBeDefined();
});
