/*
 * Tries the power controls on a port of the sample site that gives power. One test declines and
 * then confirms switching off; the other follows two ways from a locked host to the question about
 * unlocking. `Layers` is rendered alongside, as the dialogs appear there.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { Layers } from '@/kit/layers/Layers';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { OutletControls } from './OutletControls';
import { OutletSwitch } from './OutletSwitch';

const SITE = 107_001;
const user = userEvent.setup();

/**
 * Replaced before each test; through it a test changes the records behind the client.
 */
let service: SampleService;

// The order matters: the session comes first, then the sites, then the devices of one site. The
// tests read the device list at once, so loading must be finished here.
beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 140 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
// Takes the page down before the session ends, so nothing mounted lives through the logout.
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

/**
 * Serves twice: as the condition that finds a host, where undefined means no match, and to get the
 * port itself.
 */
const portOf = (device: Device) =>
  Object.values(device.outlet).find(({ type, power }) => type === 'POE' && power === 'ON');

it('asks before it takes the power away, and shows what the service has accepted', async () => {
  const host = inject('deviceService').data.devices.find(portOf);
  const port = host && portOf(host);
  if (!host || !port) throw new Error('No port gives power here');
  render(
    <>
      <OutletSwitch hostId={host.id} outletId={port.id} label="Port" />
      <Layers />
    </>,
  );
  const isOn = () => screen.getByRole('switch').getAttribute('aria-checked');
  await user.click(screen.getByRole('switch'));
  await user.click(await screen.findByRole('button', { name: 'Cancel' }));
  // Declining leaves the outlet on.
  await waitFor(() => expect(isOn()).toBe('true'));

  await user.click(screen.getByRole('switch'));
  await user.click(await screen.findByRole('button', { name: 'Switch off' }));
  await waitFor(() => expect(isOn()).toBe('false'));
  // Looks at the client's own device as well, not just at the switch on the page.
  expect(host.outlet[port.id]?.power).toBe('OFF');
});

it('leads to unlocking the device that it belongs to', async () => {
  const host = inject('deviceService').data.devices.find(portOf);
  const port = host && portOf(host);
  if (!host || !port) throw new Error('No port gives power here');
  const keys = service.records.devices.of(SITE).get(host.id)?.device_access_keys ?? [];
  // Locks the host in the service's records; the client learns of it through the refresh that
  // follows.
  for (const key of keys) key.authentication_status = 'REQUIRED';
  await host.refresh();
  render(
    <>
      <OutletControls hostId={host.id} outletId={port.id} label="Port" />
      <Layers />
    </>,
  );
  // The link in the switch's hint and the cycle button must lead to the same question. Each round
  // waits for it to vanish, so the second cannot find the dialog of the first.
  for (const name of [`Unlock ${host.enriched_name}`, 'Power-cycle: unlock the device first']) {
    await user.click(screen.getByRole('button', { name }));
    await screen.findByText(/^Unlock .*\?$/);
    await user.click(screen.getByRole('button', { name: 'Cancel' }));
    await waitFor(() => expect(screen.queryByText(/^Unlock .*\?$/)).toBeNull());
  }
});
