/*
 * Follows one person through a chain of visits with `goToDevice`. The order matters: each step
 * relies on the address and the browser history that the one before it left behind.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;

afterEach(() => inject('userService').logout());

it('leads from device to device, and back to the one that people came from', async () => {
  await openApplication('owner', `/site/${SITE}/devices`, { sites: 1, devices: 140 });
  // The methods can be taken off their services, because they work with variables of their modules
  // and not with `this`.
  const { goToDevice } = inject('deviceNavigationService');
  const { getCurrentDeviceId, setCurrentDeviceId } = inject('deviceDetailService');
  const named = (name: string) =>
    inject('deviceService').data.devices.find((device) => device.name === name)?.id ?? 0;
  const isShown = (name: string) => screen.findByRole('heading', { name, level: 1 });
  const [camera, gateway, fax] = [named('Camera 5'), named('Main Gateway'), named('Old Fax')];

  // A panel gets time to close.
  const closePanel = vi.fn();
  goToDevice(camera, 'info', true, closePanel);
  expect(closePanel).toHaveBeenCalledOnce();
  // The callback has run at once, but the address changes only after the pause of 300 ms.
  expect(location.hash).toBe(`#/site/${SITE}/devices`);
  await isShown('Camera 5');
  await userEvent.click(await screen.findByRole('tab', { name: 'Alerts' }));
  await waitFor(() => expect(location.hash).toMatch(/tab=alerts$/));

  goToDevice(gateway, 'info');
  await isShown('Main Gateway');
  setCurrentDeviceId(camera);
  // The id in the address wins over the stored one.
  expect(getCurrentDeviceId()).toBe(gateway);
  setCurrentDeviceId(null);
  // It is the same screen again, on the tab that it was left with.
  goToDevice(camera, 'info');
  await isShown('Camera 5');
  // `info` was asked for, yet `alerts` is shown: the visit went back in history instead of opening
  // a new address.
  expect(location.hash).toMatch(/tab=alerts$/);

  // One that was entered by hand has nothing but its facts.
  goToDevice(fax, 'alerts');
  await isShown('Old Fax');
  expect(inject('router').globals.current.name).toBe('app.agent.detail.dummy');
  // A single tab is not drawn as a tab list.
  expect(screen.queryByRole('tab')).toBeNull();
});
