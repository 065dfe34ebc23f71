/*
 * Tests the ports of a switch through the whole application, comparing what the table shows with
 * the sample service's records. The cases cover incomplete answers, links that open a port,
 * unmanaged switches, and links drawn in place of what the network tells. Those that change
 * something also check that a refusal or a removal leaves no remains.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { tellAsTexts } from '../../../tests/support/tellAsTexts';

const SITE = 107_001;
const SWITCH = 20_002;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

/**
 * Waits for the table, because rowOf looks a row up at once and throws if it isn't there yet.
 */
async function openPorts() {
  const service = await openApplication('owner', `/site/${SITE}/device/${SWITCH}?tab=interfaces`, {
    sites: 1,
    devices: 20,
  });
  await screen.findByRole('table', { name: 'Ports' });
  return service;
}

it('ports without their numbers or their index are listed all the same', async () => {
  const service = await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  const gi = { name: 'Gi0/31', admin_status: 'up', operational_status: 'up' };
  // Four entries with less and less to go by: the first gives its number 31 only through its name,
  // the second has just an index, and the last two have nothing and must not become rows.
  const adds = [gi, { if_index: 32 }, {}, null];
  service.records.failures.push({ path: `/${SWITCH}/interface`, method: 'GET', adds });
  location.hash = `/site/${SITE}/device/${SWITCH}?tab=interfaces`;
  await press('Port 31');
  // The details of the pressed port sit in the row right below it.
  expect(rowOf(31).nextElementSibling?.textContent).toContain('Link speed');
  // Nobody counts what passes through it.
  expect(rowOf(31).textContent).not.toContain('0.0');
  const titles = screen.queryAllByRole('button', { name: 'Port' });
  // Only the table's body counts here: a button there called just "Port" would be a row without a
  // number.
  expect(titles.filter((one) => one.closest('tbody'))).toEqual([]);
  expect(rowOf(32).textContent).toContain('Nothing plugged in');
});

const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
/**
 * Looks the row up anew each time, since the table changes in between. The name must match in
 * full, so port 3 is not mistaken for port 31.
 */
const rowOf = (port: number) =>
  screen.getByRole('button', { name: `Port ${port}` }).closest('tr') as HTMLElement;

it('a link to a port opens it, until somebody closes it', async () => {
  await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  // Long counters travel as texts.
  tellAsTexts('/interface/history', 'in_errors', 'out_errors');
  // Set only after the counters have been turned into texts, so that the port's history is already
  // read in that form.
  location.hash = `/site/${SITE}/device/${SWITCH}?tab=interfaces&port=2`;
  await screen.findByRole('region', { name: 'Port 2' });
  await press('Errors');
  await screen.findAllByRole('cell', { name: /^\d.* \/s$/ });
  // Closing has to outweigh the link, which still names port 2 in the address.
  await press('Close port 2');
  await waitFor(() => expect(screen.queryByRole('region', { name: 'Port 2' })).toBeNull());
});

it('an unmanaged switch is added with its link or not at all, and removed with it', async () => {
  const service = await openPorts();
  const devices = service.records.devices.of(SITE);
  const before = devices.size;
  // Refuses the link but not the making of the device, so a switch left behind would show as one
  // device too many.
  service.records.failures.push({ path: '/manual-link/', method: 'PUT', status: 500, times: 1 });

  await press('Port 20');
  await press('Add an unmanaged switch');
  await person.type(await screen.findByRole('textbox', { name: /Name/ }), 'Desk switch');
  await press('Add');
  await screen.findByText('The switch was not added');
  await waitFor(() => expect(devices.size).toBe(before));

  await press('Add');
  await waitFor(() => expect(rowOf(20).textContent).toContain('Desk switch'));
  // The retry must add exactly one device, with no second one from the refused attempt.
  expect(devices.size).toBe(before + 1);
  expect([...devices.values()].at(-1)).toMatchObject({ protocol: 'DUMMY', user_type: 81 });

  await press('Port 20');
  await press('Remove link');
  await press('Remove link and device');
  await waitFor(() => expect(rowOf(20).textContent).toContain('Nothing plugged in'));
  expect(devices.size).toBe(before);
});

it('what the network tells is replaced only by another choice, which can be taken back', async () => {
  const service = await openPorts();
  const found = rowOf(3).textContent;
  expect(found).toContain('Access Point');
  // Counts the links that people have drawn at port 3; what the network found by itself is not
  // among them.
  const drawn = () =>
    service.records.manualLinks.get(SITE).filter(({ outlet }) => outlet.id === '3').length;

  await press('Port 3');
  await press('Replace');
  await person.click(
    within(await screen.findByRole('dialog')).getByRole('button', { name: 'Replace' }),
  );
  await press('Another device');
  // Confirming the replacement has changed nothing at the service yet: the count stays at 0 until
  // another device is linked, and then becomes 1.
  expect(drawn()).toBe(0);
  await person.click(await screen.findByRole('radio', { name: /^File Server/ }));
  await press('Link device');
  await waitFor(() => expect(rowOf(3).textContent).toContain('File Server'));
  expect(drawn()).toBe(1);

  await press('Port 3');
  await press('Remove link');
  await person.click(
    within(await screen.findByRole('dialog')).getByRole('button', { name: 'Remove link' }),
  );
  // Once the drawn link is gone, the device that the network tells of shows up again.
  await waitFor(() => expect(rowOf(3).textContent).toContain('Access Point'));
  expect(drawn()).toBe(0);
});
