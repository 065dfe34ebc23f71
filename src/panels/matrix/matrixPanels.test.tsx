/*
 * Drives the matrix panels as a person would and checks the screen, the stored outlets and the
 * requests sent. Each test starts with a new showcase, opens a device by its name and presses
 * buttons by their accessible names. Some tests change the showcase's data directly, to play a
 * colleague or an outage. Foyer Decoder hangs on outlet 2 of Video Matrix and Stage Encoder on
 * outlet 1, so their settings and orders are looked for there.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { createAccessKey } from '../../../sample-service/equipment/createAccessKey';
import { openShowcase } from '../../../tests/support/openShowcase';

const person = userEvent.setup({ delay: null });
/**
 * Waits until the button appears, so that steps can follow each other without waits of their own;
 * two buttons with a matching name would make it fail.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

let showcase: Awaited<ReturnType<typeof openShowcase>>;
beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  showcase = await openShowcase();
});
afterEach(() => inject('userService').logout());

/**
 * Searches again at each call, so that an expectation sees what is stored at that moment.
 */
const networkOf = (host: string, outlet: string) =>
  showcase.deviceNamed(host).outlet.find(({ id }) => id === outlet)?.details?.network;

it('an address of their own leads to the card of the ports', async () => {
  // Replaced by a spy that does nothing, which lets the last expectation tell that something was
  // scrolled.
  const inView = vi.spyOn(HTMLElement.prototype, 'scrollTo').mockImplementation(() => {});
  const { id } = await showcase.open('Video Matrix');
  await screen.findByRole('button', { name: 'Edit: AV port' });
  // The section in the path is turned into the `card` parameter, and the tab is dropped.
  location.hash = `#/site/107001/device/${id}/matrix-network?tab=alerts`;
  await screen.findByRole('button', { name: 'Edit: AV port' });
  await waitFor(() => expect(location.hash).toBe(`#/site/107001/device/${id}?card=matrix-ports`));
  await waitFor(() => expect(inView).toHaveBeenCalled());
});

it('a password that only backups need keeps nobody from the controller', async () => {
  const { device_access_keys: keys } = showcase.deviceNamed('Video Matrix');
  // Has to be in place before the device is opened, so that the first rendering already knows of
  // it.
  keys.push(createAccessKey('CONFIGURATION_MANAGEMENT', 'SSH', 'REQUIRED', Date.now));
  await showcase.open('Video Matrix');
  for (const name of ['Edit: AV port', 'Reboot now']) {
    const button = await screen.findByRole('button', { name });
    // Looks for both ways to disable a button, the native attribute and the ARIA one.
    expect(button.matches(':disabled, [aria-disabled=true]')).toBe(false);
  }
});

it('a port of the controller takes a new address only after the warning', async () => {
  await showcase.open('Video Matrix');
  await press('Edit: AV port');
  const mask = await screen.findByLabelText('Subnet mask');
  await person.clear(mask);
  await person.type(mask, '255.0.255.0');
  await press('Save');
  await screen.findByText('Enter a mask such as 255.255.255.0');
  await person.clear(mask);
  await person.type(mask, '255.255.0.0');
  await press('Save');
  // The form and the warning each have a Cancel button. The last one belongs to the warning, so
  // the form stays open with its entries and can be saved again.
  await person.click((await screen.findAllByRole('button', { name: 'Cancel' })).at(-1) as Element);
  expect(networkOf('Video Matrix', 'av')?.subnet_mask).toBe('255.255.255.0');

  await press('Save');
  await press('OK, got it');
  await screen.findByText('192.168.50.250 / 255.255.0.0', { exact: false });
  expect(networkOf('Video Matrix', 'av')?.subnet_mask).toBe('255.255.0.0');
});

it('a port that a colleague has moved is not moved back unseen', async () => {
  await showcase.open('Video Matrix');
  await press('Edit: AV port');
  const mask = await screen.findByLabelText('Subnet mask');
  await person.clear(mask);
  await person.type(mask, '255.255.0.0');
  // Changes the stored object in place while the form is open, so the form still holds the old
  // address.
  Object.assign(networkOf('Video Matrix', 'av') ?? {}, { address: '192.168.50.9' });
  await press('Save');
  await press('OK, got it');
  await screen.findByText('Stored now: 192.168.50.9');
  expect(networkOf('Video Matrix', 'av')).toMatchObject({ subnet_mask: '255.255.255.0' });
  // What was entered stays together: half of each would reach nobody.
  screen.getByDisplayValue('192.168.50.250');
  // Goes through this time, as the address stored meanwhile has been shown.
  await press('Save');
  await press('OK, got it');
  await screen.findByText('192.168.50.250 / 255.255.0.0', { exact: false });
});

it('a receiver that a colleague has just given a fixed address keeps it until that was seen', async () => {
  await showcase.open('Foyer Decoder');
  await press('Edit: Auto IP');
  await person.click(await screen.findByRole('radio', { name: 'Static' }));
  const address = await screen.findByLabelText('IP address');
  await person.clear(address);
  await person.type(address, '192.168.50.70');
  const fixed = {
    ip_mode: 'static',
    address: '192.168.50.60',
    subnet_mask: '255.255.0.0',
    gateway: '192.168.50.1',
  };
  // The receiver's settings are kept at the controller's outlet, so that is where the colleague's
  // change has to be made.
  const outlet = showcase.deviceNamed('Video Matrix').outlet.find(({ id }) => id === '2');
  if (outlet) outlet.details = { ...outlet.details, network: fixed };
  await press('Save');
  await press('OK, got it');
  await screen.findByText('Stored now: 192.168.50.60');
  expect(networkOf('Video Matrix', '2')).toMatchObject(fixed);
  // The same entry is sent again after the notice, and now .70 replaces the colleague's .60.
  await press('Save');
  await press('OK, got it');
  await waitFor(() => expect(networkOf('Video Matrix', '2')?.address).toBe('192.168.50.70'));
});

it('a receiver is managed at the outlet of its controller', async () => {
  // The spy has no implementation of its own, so requests still reach the service and are merely
  // recorded.
  const asked = vi.spyOn(showcase.service, 'fetch');
  const host = showcase.deviceNamed('Video Matrix').id;
  await showcase.open('Foyer Decoder');
  await press('Edit: Auto IP');
  await person.click(await screen.findByRole('radio', { name: 'DHCP' }));
  // With DHCP chosen, the form offers no field for the mask.
  expect(screen.queryByLabelText('Subnet mask')).toBeNull();
  // Cancelling must leave the mode as it was; the list of requests below also shows that nothing
  // was sent for it.
  await press('Cancel');
  await screen.findByText('Auto IP');

  await press('Edit: Auto IP');
  await person.click(await screen.findByRole('radio', { name: 'DHCP' }));
  await press('Save');
  await press('OK, got it');
  await screen.findByText('DHCP');

  await press('Restore');
  await press('Yes, restore');
  await waitFor(() => expect(showcase.deviceNamed('Foyer Decoder').status).toBe('OFFLINE'));
  // The other endpoint of the same controller stays online, so the restore touched outlet 2 alone.
  expect(showcase.deviceNamed('Stage Encoder').status).toBe('ONLINE');
  await waitFor(() => {
    // Keeps the requests that write and compares what follows "/device/", which begins with the id
    // of the controller and not that of the receiver.
    const written = asked.mock.calls.filter(([{ method }]) => method === 'PUT');
    expect(written.map(([{ url }]) => url.split('/device/')[1])).toEqual([
      `${host}/outlet/2/network-configuration`,
      `${host}/outlet/2/factory-reset`,
    ]);
  });

  await press('Show: Transmitters and receivers');
  const list = await screen.findByRole('dialog', { name: 'Transmitters and receivers' });
  await within(list).findByText('This device');
  // The window opened with the receiver's own MAC address as its search, so the others are missing
  // until all are asked for.
  expect(within(list).queryByText('Stage Encoder')).toBeNull();
  await press(/^Show all \d+$/);
  await within(list).findByText('Stage Encoder');
  // Typed in capitals to show that the search ignores case.
  await person.type(within(list).getByRole('searchbox'), 'STAGE');
  await waitFor(() => expect(within(list).queryByText('Foyer Decoder')).toBeNull());
  await person.click(within(list).getByText('Stage Encoder'));
  await screen.findByRole('heading', { name: 'Stage Encoder', level: 1 });
});

it('a transmitter that is offline is restarted by its controller, as long as that is online', async () => {
  const asked = vi.spyOn(showcase.service, 'fetch');
  const host = showcase.deviceNamed('Video Matrix');
  showcase.deviceNamed('Stage Encoder').status = 'OFFLINE';
  // With the controller offline too, nobody could carry out the order, so the button must be
  // disabled.
  host.status = 'OFFLINE';
  await showcase.open('Stage Encoder');
  await screen.findByRole('button', { name: 'Reboot now' });
  const isDisabled = () =>
    screen.getByRole('button', { name: 'Reboot now' }).getAttribute('aria-disabled') === 'true';
  expect(isDisabled()).toBe(true);

  // Only the controller comes back; the transmitter stays offline and can be restarted all the
  // same.
  host.status = 'ONLINE';
  await showcase.open('Stage Encoder');
  await waitFor(() => expect(isDisabled()).toBe(false));
  await press('Reboot now');
  await press('Yes, reboot');
  await waitFor(() => {
    const written = asked.mock.calls.filter(([{ method }]) => method === 'PUT');
    // The restart is a cycle of outlet 1, asked of the controller, and it is the only write.
    expect(written.map(([{ url }]) => url.split('/device/')[1])).toEqual([
      `${host.id}/outlet/1/cycle`,
    ]);
  });
});
