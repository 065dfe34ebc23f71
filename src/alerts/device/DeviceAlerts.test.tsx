/*
 * Each case opens the alerts tab of one switch in the whole application, acts on it by role and
 * name as a person would, and compares the screen with the service's records. An entry in
 * `failures` makes a matching request fail, which shows that a refused change is undone and
 * explained. Every case begins with openAlerts, which signs in; the hook after each case signs out
 * again.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';

import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const SWITCH = 20_002;
const person = userEvent.setup();

// This runs after a failed case too, so the next one does not start with its session.
afterEach(() => inject('userService').logout());

async function openAlerts() {
  const service = await openApplication('owner', `/site/${SITE}/device/${SWITCH}?tab=alerts`, {
    sites: 1,
    devices: 20,
  });
  // This is the record that the service itself changes, so the cases can read from it later what
  // was stored.
  const device = service.records.devices.of(SITE).get(SWITCH);
  if (!device) throw new Error('The site has no such device');
  return { service, device, failures: service.records.failures };
}

/**
 * A missing attribute counts as off, just as "false" does.
 */
const isOn = (control: HTMLElement) => control.getAttribute('aria-checked') === 'true';

it('a device gets rules of its own; what is refused goes back with the reason', async () => {
  const { service, device, failures } = await openAlerts();
  const choice = (name: string) => screen.findByRole('button', { name });
  // The button is looked up anew each time, so the answer is about what is on the screen now.
  const pressed = async (name: string) => (await choice(name)).getAttribute('aria-pressed');
  expect(await pressed('Standard')).toBe('true');

  // Only one request is refused, so the first click on "Custom" fails and the same click further
  // down succeeds.
  failures.push({ path: '/device/', method: 'POST', status: 500, times: 1 });
  await person.click(await choice('Custom'));
  await screen.findByText('Unable to change the alert profile.');
  expect(await pressed('Standard')).toBe('true');
  expect(device.personal_alert).toEqual({ id: 1 });

  await person.click(await choice('Custom'));
  // The standard profile has id 1, so a greater id means that the device now follows another one.
  await waitFor(() => expect(device.personal_alert?.id).toBeGreaterThan(1));
  const own = device.personal_alert?.id ?? 0;
  // A function, because the rules are read again after each change.
  const rules = () => service.records.alertProfiles.get(SITE).get(own)?.event_handlers;

  // Nobody loses what they were told until now.
  const standard = service.records.alertProfiles.get(SITE).get(1)?.event_handlers ?? [];
  // Without this, two empty lists would pass the comparison below.
  expect(standard.length).toBeGreaterThan(0);
  // Only the rules that are switched on are carried over to the new profile.
  expect(rules()).toEqual(standard.filter(({ enabled }) => enabled));

  const offline = await screen.findByRole('switch', { name: 'Device went offline: E-mail' });
  failures.push({ path: '/alert-profile/', method: 'PUT', status: 500, times: 1 });
  await person.click(offline);
  await screen.findByText('The alert was not changed');
  // The rule was on because it came along from the standard profile; the refused request must
  // leave it on.
  expect(isOn(offline)).toBe(true);
  await person.click(screen.getByRole('switch', { name: 'Configuration changed: App' }));
  // "Configuration changed" is event 6 and "App" is medium 2. Waiting is needed because the record
  // changes only when the request arrives.
  await waitFor(() => expect(rules()).toContainEqual({ event_id: 6, medium_id: 2, enabled: true }));
});

it('services are listed by port, and each is told as the service has accepted it', async () => {
  const { service, device, failures } = await openAlerts();
  // The first sensor in the records is the SSH one, whose switch is pressed below.
  const [ssh] = service.records.tcp_sensors.get(device).values();
  const byApp = await screen.findByRole('switch', { name: 'SSH: App' });
  expect(screen.getAllByText(/^Port /).map(({ textContent }) => textContent)).toEqual([
    'Port 22',
    'Port 443',
  ]);
  failures.push({ path: '/tcp-service/', method: 'POST', status: 500, times: 1 });
  await person.click(byApp);
  await screen.findByText('The alert was not changed');
  // The refused click must leave the switch off; the second click finds no failure left and
  // reaches the record.
  expect(isOn(byApp)).toBe(false);
  await person.click(byApp);
  await waitFor(() => expect(ssh?.alert.mobile).toBe(true));
});

it('a sensor is chosen, and its value watched', async () => {
  await openAlerts();
  await person.click(await screen.findByRole('button', { name: 'Add an alert' }));
  // The pattern fixes only the start, as the button's name may go on after the sensor's name.
  await person.click(await screen.findByRole('button', { name: /^Uptime/ }));
  await person.type(await screen.findByLabelText('Name'), 'Restarted');
  await person.type(screen.getByLabelText('Value'), '600');
  await person.click(screen.getByRole('button', { name: 'Add' }));
  // A new alert tells by e-mail from the start, without a switch being pressed.
  expect(isOn(await screen.findByRole('switch', { name: 'Restarted: E-mail' }))).toBe(true);
  expect(screen.getByText('Uptime: Equal to 600')).toBeTruthy();
  await person.click(screen.getByRole('button', { name: 'Remove “Restarted”' }));
  await person.click(await screen.findByRole('button', { name: 'Remove' }));
  await screen.findByText('No alert watches a value of this device.');
  const add = screen.getByRole('button', { name: 'Add an alert' });
  // The pressed button has gone with its row, so the focus has to move to one that is still there.
  await waitFor(() => expect(document.activeElement).toBe(add));
});

it('without sensors the way leads to where they are added', async () => {
  const { service, device } = await openAlerts();
  // Emptying the records does not change what the application has already loaded, so the sensors
  // are fetched again before the button is pressed.
  service.records.oid_sensors.get(device).clear();
  await inject('deviceService').fetchDeviceOidSensors(SWITCH);
  await person.click(await screen.findByRole('button', { name: 'Add an alert' }));
  await screen.findByRole('dialog', { name: 'This device has no SNMP sensors' });
  await person.click(screen.getByRole('button', { name: 'Add a sensor' }));
  await screen.findByRole('tab', { name: 'SNMP', selected: true });
});

it('a locked configuration leaves the switch as it was and offers to unlock it', async () => {
  const { device } = await openAlerts();
  // The device counts as locked once its keys require authentication; fetching it again brings
  // that to the screen.
  for (const key of device.device_access_keys) key.authentication_status = 'REQUIRED';
  await inject('deviceService').fetchDevice(SWITCH, true);
  const changed = await screen.findByRole('switch', { name: 'Configuration changed: E-mail' });
  await person.click(changed);
  await screen.findByRole('dialog', { name: 'Unlock the configuration first' });
  expect(isOn(changed)).toBe(false);
});
