/*
 * Works the panels of a screen, a receiver and a soundbar with clicks and keys, and compares what
 * is shown with the records behind them. Before each test a showcase is opened, from which the
 * test opens a device by its name. Elements are found by role and text. Orders that are refused
 * once show that the panels keep to the state of the device.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openShowcase } from '../../tests/support/openShowcase';

/**
 * With null as the delay, user-event waits for no timer between its steps.
 */
const person = userEvent.setup({ delay: null });
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

let showcase: Awaited<ReturnType<typeof openShowcase>>;
beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  showcase = await openShowcase();
});
afterEach(() => inject('userService').logout());

/**
 * Has to be called before the click that sends the request. It counts for one time only, so the
 * same order goes through when it is repeated.
 */
const refuseNext = (path: string) =>
  showcase.service.records.failures.push({ path, method: 'PUT', status: 500, times: 1 });

it('a screen shows what it has accepted, not what somebody wanted', async () => {
  const device = await showcase.open('Lobby Screen');
  const outletOf = (id: string) => device.outlet.find((one) => one.id === id);

  await press('Volume: 22');
  const field = await screen.findByRole('textbox', { name: 'Volume' });
  await person.clear(field);
  // The field ends at 15, because the last 0 would make 150 and that is above the upper bound.
  await person.type(field, '150');
  refuseNext('/audio-configuration');
  await press('Apply');
  await screen.findByRole('alert');
  // Nothing is typed again: the popup is still open after the refusal and has kept its text.
  await press('Apply');
  await screen.findByRole('button', { name: 'Volume: 15' });
  // The volume is a string because the popup sends the typed text. Mute is still false, as only
  // the volume was sent.
  expect(outletOf('sound')?.details).toMatchObject({ volume: '15', mute: false });

  await person.click(screen.getByRole('switch', { name: 'Mute' }));
  await waitFor(() => expect(outletOf('sound')?.details?.mute).toBe(true));

  await press('Video input: HDMI 2');
  await person.click(await screen.findByRole('radio', { name: 'HDMI 4' }));
  await press('Apply');
  await screen.findByRole('button', { name: 'Video input: HDMI 4' });

  await press('Power status: On');
  await person.click(await screen.findByRole('radio', { name: 'Off' }));
  refuseNext('/outlet/1');
  await press('Apply');
  await screen.findByRole('alert');
  await press('Cancel');
  // The row shows the state of the device and not the choice, so after a refusal it still reads
  // On.
  expect(screen.getByRole('button', { name: 'Power status: On' })).toBeTruthy();

  await press('Close all');
  await screen.findByText('All applications are closed');
});

it('a receiver has its main zone first, and asks before it installs new firmware', async () => {
  const device = await showcase.open('Restaurant Receiver');
  const zones = await screen.findByRole('region', { name: 'Zones' });
  // The switches come in the order of the page, so the first one is the zone drawn first.
  const [main, second] = await within(zones).findAllByRole('switch');
  expect(main).toBe(within(zones).getByRole('switch', { name: 'Main Zone' }));
  refuseNext('/outlet/2');
  await person.click(second as HTMLElement);
  await within(zones).findByText('Ordered failure');
  // The zone was on, and the refused order must leave its switch on.
  expect(second?.getAttribute('aria-checked')).toBe('true');
  await person.click(second as HTMLElement);
  await waitFor(() => expect(device.outlet.find(({ id }) => id === '2')?.power).toBe('OFF'));

  await press('Upgrade');
  await press('Cancel');
  expect(device.details).toMatchObject({ firmware_update: 'AVAILABLE' });
  await press('Upgrade');
  await press('Yes, update');
  await screen.findByText('The firmware is up to date');
  expect(device.status).toBe('OFFLINE');
});

it('a soundbar restarts, though nobody says that its type can, once its password is known', async () => {
  const device = showcase.deviceNamed('Suite Soundbar');
  // Set before the device is opened, so that the panel starts without the right to control it.
  for (const key of device.device_access_keys) key.authentication_status = 'REQUIRED';
  await showcase.open('Suite Soundbar');
  const reboot = await screen.findByRole('button', { name: 'Reboot now' });
  expect(reboot.getAttribute('aria-disabled')).toBe('true');

  for (const key of device.device_access_keys) key.authentication_status = 'AUTHENTICATED';
  // The record was changed directly, so the device is read again before the button is expected to
  // change.
  await inject('deviceService').getDevice(device.id)?.refresh();
  // Passes for a missing attribute as well as for the value false.
  await waitFor(() => expect(reboot.getAttribute('aria-disabled')).not.toBe('true'));
  await person.click(reboot);
  await press('Yes, reboot');
  await waitFor(() => expect(device.status).toBe('OFFLINE'));
});
