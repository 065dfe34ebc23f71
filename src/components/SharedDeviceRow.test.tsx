/*
 * Renders one row with a real router and a signed-in sample session, then changes the device and
 * its site in place and checks that the row follows. The row is told of such changes by
 * liveChanged, so each change is followed by it before the next check.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { memoryLocationPlugin, servicesPlugin, UIRouter } from '@uirouter/core';
import { afterEach, expect, it, vi } from 'vitest';
import { inject, registerServices } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import { signInAs } from '../../tests/support/sampleSession';
import { SharedDeviceRow } from './SharedDeviceRow';

afterEach(cleanup);

it('shows a device as it is now, and opens it at a touch', async () => {
  const router = new UIRouter();
  for (const plugin of [servicesPlugin, memoryLocationPlugin]) router.plugin(plugin);
  router.stateRegistry.register({ name: 'app' });
  router.stateRegistry.register({ name: 'app.agent', url: '/site/:agentId' });
  router.stateRegistry.register({ name: 'app.agent.detail', url: '/device/:device_id?tab' });
  // The row injects the router when it is touched, so it has to find the one that holds the states
  // above.
  registerServices({ router: () => router });
  await signInAs('owner', { sites: 1 });
  await inject('agentService').getAvailableAgents();
  inject('agentService').setCurrentAgentId(107_001);
  await inject('deviceService').getDevices();
  // A name with markup in it shows that the row prints it as text: getByText below looks for the
  // whole name, tags included.
  const device = inject('deviceService').data.devices.find(({ name }) => name.includes('<img'));
  if (!device) throw new Error('The sample site has no device with markup in its name');

  const callback = vi.fn();
  render(<SharedDeviceRow device={device} navigateOnClick {...{ callback }} rightSide="Port 7" />);
  expect(screen.getByText(device.name)).toBeTruthy();
  expect(screen.getByRole('img', { name: 'Online' })).toBeTruthy();
  // The device itself is still up here; its site going offline is enough to turn "Online" into
  // "Was online".
  const site = device.getAgent();
  if (site) site.is_offline = true;
  act(liveChanged);
  expect(await screen.findByRole('img', { name: 'Was online' })).toBeTruthy();
  // The site is still offline, yet a device that is down reads "Offline".
  device.updateDeviceWith({ name: 'Till', status: 'DOWN' });
  act(liveChanged);
  await userEvent.click(await screen.findByText('Till'));
  expect(screen.getByRole('img', { name: 'Offline' })).toBeTruthy();
  expect(callback).toHaveBeenCalledOnce();
  await waitFor(() => expect(router.globals.current.name).toBe('app.agent.detail'));
  expect(router.globals.params).toMatchObject({ device_id: String(device.id), tab: 'info' });
});
