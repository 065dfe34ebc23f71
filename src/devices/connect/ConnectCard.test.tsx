/*
 * Runs the card for remote connections inside the opened application, against a service whose
 * records the tests can read and change. openGateway prepares each test and returns the card, the
 * device's record and helpers that look at the requests made since. The tests open, close and
 * remove tunnels, let requests fail, and let a colleague act at the same time. They check both
 * what the card shows and what the service has stored.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { knownAnswer } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import { deviceC2eHandler } from '@/requests/devices/deviceAccessHandlers';
import { openApplication } from '../../../tests/support/openApplication';
import { deviceConnections } from './connectionsQuestion';

const SITE = 107_001;
const person = userEvent.setup();

// Spies, local storage and the session outlive a test, so each is undone before the next one opens
// the application.
afterEach(async () => {
  vi.restoreAllMocks();
  localStorage.clear();
  await inject('userService').logout();
});

async function openGateway() {
  // Some tests provoke failures on purpose; what is logged about them is kept out of the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const service = await openApplication('owner', `/site/${SITE}/device/20001`, {
    sites: 1,
    devices: 20,
  });
  // The record of the service, not the application's own device: expectations on it show what was
  // really saved.
  const device = service.records.devices.of(SITE).get(20_001);
  if (!device) throw new Error('There is no such device');
  const card = within(await screen.findByRole('region', { name: 'Connect' }));
  // Set only once the card is there, so requests made before are not counted. The spy lets the
  // calls through to the real function.
  const ask = vi.spyOn(globalThis, 'fetch');
  /** What was asked of the remote connections since. */
  const asked = (method: string) =>
    ask.mock.calls.filter(
      ([url, init]) => init?.method === method && /\/c2e(\/[^/]+)?$/.test(String(url)),
    );
  // The results of the spy are the promises of fetch; this waits for those that were begun so far,
  // not for later ones.
  const answered = () => Promise.all(ask.mock.results.map(({ value }) => value));
  return { service, device, card, asked, answered };
}

/**
 * Calls the handler directly and past the card, which therefore does not learn of it. It still
 * uses fetch, so asked counts it too.
 */
const byColleague = () =>
  deviceC2eHandler.openC2eConnection(SITE, 20_001, {
    schema: 'tcp',
    port: 8291,
    authentication: 'RSA',
  });

async function tunnelTo(port: string) {
  // The port is typed with blanks around it, which must not matter: " 8291 " has to lead to port
  // 8291.
  await person.type(await screen.findByLabelText('Connect via port:'), ` ${port} `);
  const popup = screen.getByTestId('tvx-c2e-custom-popup');
  await person.click(within(popup).getByRole('button', { name: 'Connect' }));
}

it('opens a tunnel, tells its address, closes it and only then takes it away', async () => {
  const { device, card, asked } = await openGateway();
  await person.click(card.getByRole('button', { name: 'TCP tunnel' }));
  await tunnelTo('8291');
  await card.findByText(/^relay\.sample\.test:\d+$/);
  // Whoever comes after a reload, or a colleague, has to know what to close.
  await waitFor(() => expect(device.custom_connections).toMatch(/"id":"20001-\d+"/));

  await person.click(card.getByRole('button', { name: 'Close the tunnel to port 8291' }));
  await person.click(await screen.findByRole('button', { name: 'Close it' }));
  const remove = await card.findByRole('button', { name: 'Remove TCP on port 8291' });
  // Closing ends the session with one request, but leaves the connection in the list.
  expect(asked('DELETE')).toHaveLength(1);
  await card.findByText('Port 8291 · used recently');

  await person.click(remove);
  await person.click(await screen.findByRole('button', { name: 'Yes, Remove' }));
  // queryByText gives null for what is absent, where getByText would throw.
  await waitFor(() => expect(card.queryByText('TCP direct')).toBeNull());
  // The connections are stored as JSON text, so an empty list is "[]".
  expect(device.custom_connections).toBe('[]');
  // Still the one from closing: removing a tunnel that is closed already asks for no second end.
  expect(asked('DELETE')).toHaveLength(1);
});

it('leaves nothing behind of what was refused, and keeps what was there before', async () => {
  const { service, device, card } = await openGateway();
  await person.click(card.getByRole('button', { name: 'TCP tunnel' }));
  await tunnelTo('23');
  await screen.findByText(`${device.name} lets nobody in on port 23`);
  // The entry was made for this attempt alone, so it has to go with the refusal.
  await waitFor(() => expect(device.custom_connections).toBe('[]'));
  await person.click(screen.getByRole('button', { name: 'Close' }));

  // Creates the entry without opening it, as one that was there before the attempt.
  await inject('deviceService')
    .getDevice(20_001)
    ?.createCustomConnection({ service: 'tcp', port: 8291, isSecure: false, method: 'custom' });
  // Only the next request to open fails, so trying again gets through.
  service.records.failures.push({ path: '/c2e', method: 'POST', status: 504, times: 1 });
  await person.click(await card.findByRole('button', { name: /^Connect to .* 8291$/ }));
  await screen.findByText('Service Unreachable');
  // Unlike the refused port 23, this entry is older than the attempt and stays.
  expect(device.custom_connections).toContain('8291');
  await person.click(screen.getByRole('button', { name: 'Try again' }));
  await card.findByText(/^relay\.sample\.test:\d+$/);

  // Another port that does not answer takes no open tunnel along.
  service.records.failures.push({ path: '/c2e', method: 'POST', status: 504, times: 1 });
  await person.click(card.getByRole('button', { name: /^Connect to .* 443$/ }));
  await screen.findByText('Service Unreachable');
  // Is an expectation in itself: getByText throws if the address has gone.
  card.getByText(/^relay\.sample\.test:\d+$/);
});

it('explains a blocked window, and leads to what is open by then without asking again', async () => {
  const { card, asked } = await openGateway();
  // Null is what a browser returns when it blocks a window.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  await person.click(await card.findByRole('button', { name: /^Connect to .* 443$/ }));
  await screen.findByText('Popup blocked');
  await person.click(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(open).toHaveBeenCalledTimes(2));
  await screen.findByText('Popup blocked');
  // Two attempts at the window, but one request: the second uses the connection that the first has
  // opened.
  expect(asked('POST')).toHaveLength(1);
});

it('finds the tunnel that a colleague has opened meanwhile, and closes it with the connection', async () => {
  const { device, card, asked, answered } = await openGateway();
  const tunnel = { service: 'tcp', port: 8291, isSecure: false, method: 'custom' } as const;
  await inject('deviceService').getDevice(20_001)?.createCustomConnection(tunnel);
  const connect = await card.findByRole('button', { name: /^Connect to .* 8291$/ });
  // Without this wait, an answer still on its way could already contain the colleague's tunnel,
  // and it would not be opened meanwhile.
  await answered();
  await byColleague();
  await person.click(connect);
  const told = within(await screen.findByRole('dialog', { name: 'TCP tunnel' }));
  // This one request is the colleague's own, so the click on connect has found the tunnel instead
  // of opening another.
  expect(asked('POST')).toHaveLength(1);
  // Works only while the dialog has a single button, as getByRole throws for several.
  await person.click(told.getByRole('button'));
  await person.click(card.getByRole('button', { name: 'Close the tunnel to port 8291' }));
  await person.click(await screen.findByRole('button', { name: 'Close it' }));
  const remove = await card.findByRole('button', { name: 'Remove TCP on port 8291' });

  // Opened again after the card has seen it closed, so removing has to look once more and warn of
  // whoever is connected.
  await byColleague();
  await person.click(remove);
  await screen.findByText(/^Do you want to remove .* Whoever is connected .* is cut off\.$/);
  await person.click(await screen.findByRole('button', { name: 'Yes, Remove' }));
  await waitFor(() => expect(device.custom_connections).toBe('[]'));
  const sessions = await deviceC2eHandler.getLatestC2eConnections(SITE, 20_001);
  // The entry being gone is not enough: a session left active could no longer be closed from the
  // card.
  expect(sessions.filter(({ status }) => status === 'ACTIVE')).toEqual([]);
});

it('shows that a tunnel is open which a colleague has added meanwhile', async () => {
  const { device, card } = await openGateway();
  // The first answer, without the tunnel, has to be in before the colleague acts; otherwise the
  // test would not show that the card asks again.
  await waitFor(() => expect(knownAnswer(deviceConnections(20_001))).toBe(true));
  await byColleague();
  device.custom_connections = JSON.stringify([{ service: 'tcp', port: 8291 }]);
  // Brings the new entry into the application, which until then knows only the old record.
  await inject('deviceService').getDevice(20_001)?.refresh();
  // Sooner than all connections are looked at again, which is after a minute.
  await card.findByRole('button', { name: 'Close the tunnel to port 8291' }, { timeout: 30_000 });
});
