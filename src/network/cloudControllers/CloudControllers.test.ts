import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const PAGE = `/site/${SITE}/settings/cloud-controllers`;
const person = userEvent.setup();

// The tests share one injector, so the session is ended before the next test opens the
// application.
afterEach(() => inject('userService').logout());

/**
 * Waits for the button to appear, which lets the steps follow each other without explicit pauses.
 */
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
/**
 * Clears the field first, since a step that is returned to still holds what was typed before.
 */
const type = async (label: RegExp, text: string) => {
  const field = await screen.findByLabelText(label);
  await person.clear(field);
  await person.type(field, text);
};

it('an account is connected in steps with a way back, also after a failed load', async () => {
  // Keeps the expected errors out of the output and records them for the check on the key below.
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const service = await openApplication('owner', '/sites', { sites: 1 });
  const connections = service.records.merakiConnections.get(SITE);
  // Queued before the page is opened, so that its first load fails.
  service.records.failures.push({ path: '/cisco-meraki', method: 'GET', status: 500 });
  location.hash = PAGE;
  await screen.findByRole('button', { name: 'Try again' });
  // The failure has no limit on its use, so it is taken away by hand before going on.
  service.records.failures.length = 0;

  // The error from the first load is still on the page; connecting has to work without trying
  // again.
  await press('Connect an account');
  await type(/API key/, 'not-a-key');
  await press('Next');
  await screen.findByText('The cloud does not accept this key');
  await type(/API key/, 'sample');
  await press('Next');
  await person.click(await screen.findByLabelText('Alder Networks'));
  await press('Next');
  await screen.findByLabelText('Car park');
  // Each step back has to show what was entered there: the chosen account first, then the key.
  await press('Back');
  expect((await screen.findByLabelText<HTMLInputElement>('Alder Networks')).checked).toBe(true);
  await press('Back');
  expect((await screen.findByLabelText<HTMLInputElement>(/API key/)).value).toBe('sample');
  // Two presses lead from the key past the account, which is still chosen, to the networks.
  await press('Next');
  await press('Next');
  await person.click(await screen.findByLabelText('Car park'));
  await person.click(await screen.findByLabelText('Front of house'));
  await press('Add 2 networks');

  await screen.findByText('Alder Networks', { selector: 'b' });
  const names = screen.getAllByTestId('network-name').map(({ textContent }) => textContent);
  // The networks were ticked the other way round, so the list doesn't follow the order of the
  // clicks.
  expect(names).toEqual(['Front of house', 'Car park']);
  expect([...connections.values()].map(({ status }) => status)).toEqual(['ACTIVE']);
  // The rejected key must not turn up in anything that was logged as an error.
  expect(JSON.stringify(log.mock.calls)).not.toContain('not-a-key');

  // Connecting adds the hardware of a chosen network to the devices of the site, and disconnecting
  // removes it again.
  const isListed = () =>
    inject('deviceService').data.devices.some(({ name }) => name === 'MR46 Car park');
  await waitFor(() => expect(isListed()).toBe(true));
  await press('Disconnect Cisco Meraki Cloud');
  await press('Yes, disconnect');
  await waitFor(() => expect(isListed()).toBe(false));
});

it('a controller is tried again, and stays until the service has disconnected it', async () => {
  const service = await openApplication('owner', PAGE, { sites: 1 });
  const connections = service.records.unifiConnections.get(SITE);
  await press('Retry now');
  await waitFor(() => expect(screen.queryByText('No connection')).toBeNull());
  expect(connections.get(1)?.status).toBe('ACTIVE');

  // Fails a single time, so the first attempt is refused and the second goes through.
  service.records.failures.push({ path: '/unifi/1', method: 'DELETE', status: 500, times: 1 });
  const disconnect = async () => {
    await press('Disconnect Wi-Fi Controller');
    await press('Yes, disconnect');
  };
  await disconnect();
  // After the refusal the controller has to remain on the page, with a message that says so.
  await screen.findByText(/still connected/);
  expect(screen.getAllByTestId('unifi-controllers')).toHaveLength(1);
  await disconnect();
  await waitFor(() => expect(screen.queryByTestId('unifi-controllers')).toBeNull());
});

// Sends the details three times, with one step back and one closed dialog in between, and expects
// a single new connection from all of it.
it('whoever goes back or begins anew goes on with the same controller', async () => {
  const service = await openApplication('owner', PAGE, { sites: 1 });
  const connections = service.records.unifiConnections.get(SITE);
  const tell = async (address: string) => {
    await type(/Address of the controller/, address);
    await type(/User name/, 'reader');
    await type(/Password/, 'sample');
    await press('Next');
  };
  await press('Connect a controller');
  await tell('192.168.4.7');
  await screen.findByLabelText('Staff house');
  await press('Back');
  // Now a full address with scheme and port is given; the user name and password are kept from
  // before.
  await type(/Address of the controller/, 'https://192.168.4.8:8443');
  await press('Next');
  await screen.findByLabelText('Staff house');
  await press('Close');

  await press('Connect a controller');
  // The same host as last time, but without scheme and port, is to be recognised as the controller
  // already begun.
  await tell('192.168.4.8');
  await person.click(await screen.findByLabelText('Staff house'));
  await press('Add 1 site');
  await waitFor(() => expect(screen.getAllByTestId('unifi-controllers')).toHaveLength(2));
  // One controller was there from the start, so a second key is the one new connection; a
  // duplicate would have added a third.
  expect([...connections.keys()]).toEqual([1, 2]);
});

// Starts on the page of a device instead of the settings. Once disconnected, connecting anew
// begins with the device's address already filled in.
it('the device that is the controller tells how its connection is, and knows its address', async () => {
  await openApplication('owner', `/site/${SITE}/device/20135`, { sites: 1 });
  await screen.findByText('No connection');
  await press('Disconnect Ubiquiti UniFi Controller');
  await press('Yes, disconnect');
  await press('Connect a controller');
  const address = await screen.findByLabelText<HTMLInputElement>(/Address of the controller/);
  expect(address.value).toBe('192.168.4.144');
});
