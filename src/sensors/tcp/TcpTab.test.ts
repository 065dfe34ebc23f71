/*
 * Drives the whole application through its screens against a service whose records the tests can
 * read and change. The first test adds a port, has a deletion refused, and then deletes while the
 * record is already gone. The second lets the same port be added elsewhere while the form is open,
 * and the third opens a site that has no sensors left. Each test opens the application anew, and
 * the user is logged out after each.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const [CLINIC, HOTEL] = [107_001, 107_003];
const SWITCH = 20_002;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

/**
 * A string must match the whole accessible name. So 'Add' does not hit 'Add TCP service', and
 * 'Stop watching' finds the button of the question and not that of a row, whose name goes on.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

it('a port of a device is watched until somebody stops it', async () => {
  const service = await openApplication('owner', `/site/${CLINIC}/device/${SWITCH}?tab=tcp`, {
    sites: 1,
    devices: 20,
  });
  const { devices, tcp_sensors, failures } = service.records;
  const device = devices.of(CLINIC).get(SWITCH);
  if (!device) throw new Error('The site has no such device');
  const ports = () => [...tcp_sensors.get(device).values()].map(({ port }) => port);
  // Taken before anything is added. The device has to start with at least one watched port,
  // because the first of them is typed below as the duplicate.
  const before = ports();

  await press('Add TCP service');
  await press('Choose port');
  const port = await screen.findByRole('textbox', { name: /Port/ });
  await person.type(port, String(before[0]));
  await screen.findByText('This port is watched already');
  await person.clear(port);
  await person.type(port, '8081');
  await press('Add');
  // The order counts too: the new port is expected last, after those that were there. Waiting is
  // needed because the records change only when the request has arrived.
  await waitFor(() => expect(ports()).toEqual([...before, 8081]));
  await press('Close');
  await screen.findByText('Port 8081');
  await person.click(screen.getByRole('tab', { name: 'Alerts' }));
  await screen.findByRole('switch', { name: 'Custom service: E-mail' });
  // The link goes with its tab, and the focus to the one that it leads to.
  await press('Watch a service');
  const tab = await screen.findByRole('tab', { name: 'TCP', selected: true });
  expect(document.activeElement).toBe(tab);

  // What was refused stays, with the reason.
  failures.push({ path: '/tcp-service/', method: 'DELETE', status: 500, times: 1 });
  // This button opens the question, and the next press answers it. Its name is made of two texts,
  // "Stop watching {{name}}" and "Custom service, port {{port}}".
  await press('Stop watching Custom service, port 8081');
  await press('Stop watching');
  await screen.findByText('The service is still watched');
  await screen.findByText('Port 8081');

  // A colleague is faster, and the next answer has records that tell nothing.
  await press('Stop watching Custom service, port 8081');
  // Removed straight from the records, so the screen still shows the row and the deletion that
  // follows meets a sensor that is gone.
  for (const [id, { port }] of tcp_sensors.get(device)) {
    if (port === 8081) tcp_sensors.get(device).delete(id);
  }
  failures.push({ path: '/tcp-service', method: 'GET', adds: [null, {}] });
  await press('Stop watching');
  await waitFor(() => expect(screen.queryByText('Port 8081')).toBeNull());
  expect(ports()).toEqual(before);
});

it('a port that a colleague watches meanwhile is watched, and no failure', async () => {
  const service = await openApplication('owner', `/site/${CLINIC}/device/${SWITCH}?tab=tcp`, {
    sites: 1,
    devices: 20,
  });
  await press('Add TCP service');
  await press('Choose port');
  await person.type(await screen.findByRole('textbox', { name: /Port/ }), '8081');
  const address = `agent/${CLINIC}/device/${SWITCH}/tcp-service`;
  // Sent past the form, which was opened and filled before, so its own list need not know the port
  // yet and can let it through.
  const { status } = await httpClient.post(userAddress(address), { service_id: 1, port: 8081 });
  expect(status).toBe(201);
  await press('Add');
  await press('Close');
  await screen.findByText('Port 8081');
  expect(screen.queryByText('The service is not watched')).toBeNull();
  const device = service.records.devices.of(CLINIC).get(SWITCH);
  const sensors = device ? [...service.records.tcp_sensors.get(device).values()] : [];
  // Exactly one sensor may have the port: the second attempt must neither fail visibly nor leave a
  // duplicate.
  expect(sensors.filter(({ port }) => port === 8081)).toHaveLength(1);
});

it('a site without sensors left says so at once, and sends nothing', async () => {
  const service = await openApplication('owner', `/site/${HOTEL}/devices`, { sites: 3 });
  // The id is known only from the records, so the list of devices is opened first and the address
  // changed afterwards.
  const [device] = service.records.devices.of(HOTEL).values();
  location.hash = `/site/${HOTEL}/device/${device?.id}?tab=tcp`;
  await press('Add TCP service');
  // A Cancel button shows that a message came up in place of the dialog with the services, and the
  // link to the settings must still work after it.
  await press('Cancel');
  await person.click(await screen.findByRole('link', { name: 'sensor settings' }));
  await screen.findByRole('grid', { name: 'Devices with sensors' });
});
