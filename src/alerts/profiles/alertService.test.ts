/*
 * Runs the alert service against a sample service, to see that the local profiles, device map and
 * counters stay in step with what was accepted there. Each case starts with a fresh sign-in and an
 * opened site, and uses a device that the standard profile watches. Several cases hold back an
 * answer or let a request fail, to check what happens when another site is opened meanwhile or a
 * write is refused. The last ones cover the paths of group alerts and the triggers of a sensor.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { toldMyself } from '../shared/toldMyself';
import { deviceGroupAlertHandler as groupAlerts } from './alertProfileHandlers';
import { alertEvents } from './deviceAlertEvents';

const SITE = 107_001;
const alerts = inject('alertService');
const { data } = alerts;
let service: SampleService;
let watched: number;

beforeEach(async () => {
  service = await signInAs('owner', { sites: 2, devices: 20 });
  await store.dispatch(agentsThunks.loadParallel());
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  // The counters may be filled after the call above has settled, and the next line needs the
  // loaded profiles.
  await waitFor(() => expect(data.dashboard.standard).toBeGreaterThan(0));
  watched = data.alerts[1]?.monitored_devices[0] ?? 0;
});
afterEach(() => inject('userService').logout());

it('a device moves to a profile of its own, there and here', async () => {
  const { standard } = data.dashboard;
  await alerts.createAlert(watched);
  const own = alerts.getDeviceCustomAlert(watched) ?? 0;
  // With a next profile only the watching request is sent; locally the device leaves profile 1 and
  // joins its own, so standard falls by one and custom rises by one.
  await alerts.updateDeviceCurrentAlert(watched, own, 1);
  expect(data.dashboard).toMatchObject({ standard: standard - 1, custom: 1 });
  expect(data.alerts[1]?.monitored_devices).not.toContain(watched);

  // Loading rebuilds the map and the counters from the answer, so equal numbers show that the
  // service holds the same state.
  await alerts.getAlerts(SITE);
  expect(alerts.getDeviceCurrentAlert(watched)).toBe(own);
  expect(data.dashboard).toMatchObject({ standard: standard - 1, custom: 1 });

  // Without a next profile the former one is told to forget the device, and no counter includes it
  // any more.
  await alerts.updateDeviceCurrentAlert(watched, null, own);
  expect(data.dashboard.custom).toBe(0);
  expect(inject('deviceService').getDevice(watched)?.is_alerted).toBe(false);
});

it('a device that is watched once another site is open does not count there', async () => {
  // The device has to be unwatched first, so that watching it again is a real change that is still
  // pending when the site changes.
  await alerts.updateDeviceCurrentAlert(watched, null, 1);
  // The closing slash matches the path of a device below profile 1, but not the list of profiles
  // that the other site has to load.
  const release = holdAnswers('/alert-profile/1/');
  const watching = alerts.updateDeviceCurrentAlert(watched, 1, null);
  const other = { stateParams: { agentId: SITE + 1 } };
  await inject('agentService').loadCurrentAgentResourcesProView(other);
  await waitFor(() => expect(data.dashboard.standard).toBeGreaterThan(0));
  const { standard } = data.dashboard;
  await release();
  await watching;
  // Both sites have a profile 1, so without the check for the open site the late answer would
  // raise the counter of the wrong one.
  expect(data.dashboard.standard).toBe(standard);
  expect(data.alerts[1]?.monitored_devices).not.toContain(watched);
});

it('what the service leaves empty takes no other event along', async () => {
  const options = inject('alertOptionService');
  await options.getAlertOptions();
  // An event without content must be skipped, not break the list of the others.
  Object.assign(options.data.alert_options?.event ?? {}, { 99: null });
  const events = await alertEvents().ask(new AbortController().signal);
  expect(events).toContainEqual({ id: 1, name: 'Device went offline' });

  const site = inject('agentService').getCurrentAgent();
  // Here a whole alert is empty, and the one that is on must still be found.
  const own = { status: null as never, new_device: { email: true, mobile: false } };
  data.agent_alerts = own;
  expect(site && toldMyself(site)).toEqual(['agent_new_device']);
});

it('refused rules leave the profile as it was', async () => {
  const rule = { event_id: 6, medium_id: 1, enabled: true } as const;
  const before = data.alerts[1]?.event_handlers;
  // It fails a single time, so the same call goes through when it is repeated below.
  service.records.failures.push({ path: '/alert-profile/1', method: 'PUT', status: 500, times: 1 });
  const add = () => alerts.addAlertEventHandler(1, rule);
  await expect(add()).rejects.toMatchObject({ status: 500 });
  // The local rules are replaced only after the PUT was accepted, so a refusal leaves the former
  // ones in place.
  expect(data.alerts[1]?.event_handlers).toEqual(before);
  await add();
  expect(service.records.alertProfiles.get(SITE).get(1)?.event_handlers).toContainEqual(rule);
});

it('counts the alerts of the site that are on, and no removed device', async () => {
  const { agent, standard } = data.dashboard;
  // One medium is enough for an alert to count, and the dashes of the name become underscores in
  // the key that is read back below.
  await alerts.createAgentAlert('network-performance-decay', 'email');
  expect(data.dashboard.agent).toBe(agent + 1);
  expect(await alerts.getAgentAlerts()).toMatchObject({
    network_performance_decay: { email: true, mobile: false },
  });
  // Removing a device also takes it out of the counters, without the profiles being asked for
  // here.
  await inject('deviceService').removeDevice(watched, true);
  await waitFor(() => expect(data.dashboard.standard).toBe(standard - 1));
});

it('asks for the alerts of a group of devices by its name', async () => {
  const sent = keepRequests(() => new Response('{}'));
  await groupAlerts.get(SITE, 'door/s');
  await groupAlerts.create(SITE, 'door/s');
  await groupAlerts.delete(SITE, 'door/s');
  // The slash in the name is encoded, so that it stays one segment of the path; 15s is the time
  // limit set for these requests.
  const at = `71001/agent/${SITE}/device-group/door%2Fs/alert 15s`;
  expect(sent).toEqual([`GET ${at}`, `POST ${at}`, `DELETE ${at}`]);
});

it('a trigger tells who is really told', async () => {
  const { createOidSensor } = inject('oidSensorFactory');
  const device = [...service.records.devices.of(SITE).values()].find(
    (one) => service.records.oid_sensors.get(one).size > 0,
  );
  const sensor = createOidSensor({ id: 1, oid: '1.3', name: 'Uptime' }, device?.id ?? 0);
  expect(await sensor.getTriggers()).toEqual([]);
  // The push alert is refused while the trigger itself is created, so the view must report mobile
  // as off although it was asked for.
  service.records.failures.push({ path: '/alert/mobile', status: 500 });
  const trigger = { name: 'Restarted', function_id: 4, operands: [600] };
  const view = await sensor.createTrigger(trigger, { email: true, mobile: true });
  expect(view).toMatchObject({
    channel: { email: true, mobile: false },
    function: { label: 'Less than', value: [600] },
  });
  // From here on a request would be noticed: the triggers have to come from what the sensor
  // already holds.
  const asked = vi.spyOn(service, 'fetch');
  expect(await sensor.getTriggers()).toEqual([view]);
  expect(asked).not.toHaveBeenCalled();
  // Another window was faster.
  await inject('sensorsService').deleteSensorTrigger(sensor.parentDeviceId, 1, view.id);
  // The trigger is already gone from the service, yet deleting it must still succeed and empty the
  // local list.
  await sensor.deleteTrigger(view.id);
  expect(sensor.triggers).toEqual([]);

  // Another site is opened before the service has answered.
  const release = holdAnswers('/trigger');
  const late = sensor.createTrigger(trigger, { email: true });
  // Only the id is changed, while the request for the trigger is still waiting; its alert must be
  // set all the same.
  inject('agentService').data.current.id = SITE + 1;
  await release();
  expect((await late).channel.email).toBe(true);
});
