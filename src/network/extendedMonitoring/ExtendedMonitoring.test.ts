/*
 * Drives the page for devices beyond the network as a person would, with the application opened on
 * a site of 20 devices. The tests act through labels and button names, then compare what the page
 * shows with the service's own records. They share one simulated person, and the logout after each
 * test ends its session before the next one opens the application.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { loseAnswer } from '../../../tests/support/loseAnswer';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const PAGE = `/site/${SITE}/settings/beyond`;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
/**
 * Clears the field first, since the tests type into the same one several times and the texts would
 * otherwise add up.
 */
const type = async (name: string, text: string) => {
  const field = await screen.findByRole('textbox', { name });
  await person.clear(field);
  await person.type(field, text);
};

it('an external host is added unless the site knows its address, and deleted', async () => {
  const service = await openApplication('owner', PAGE, { sites: 1, devices: 20 });
  const devices = service.records.devices.of(SITE);
  // An address of a device that the site has is needed to provoke the overlap; the count shows
  // later whether a refused host was stored after all.
  const [known] = devices.values();
  const before = devices.size;

  await press('Add an external host');
  await type('Name', 'Web shop');
  await type('Address or host name', known?.ip_addresses[0] ?? '');
  await press('Add');
  await screen.findByText('The site watches this address already.');
  // The leading zero makes this no valid address. The message has to change while typing, without
  // another press on Add.
  await type('Address or host name', '010.0.0.1');
  await screen.findByText(/Enter an address or a host name/);
  // Inside the network, but no device has it: only the service can tell.
  await type('Address or host name', known?.ip_addresses[0]?.replace(/\d+$/, '253') ?? '');
  await press('Add');
  await screen.findByText('The host was not added');
  // Neither the two refusals by the form nor the one by the service may leave a record.
  expect(devices.size).toBe(before);
  await type('Address or host name', 'shop.example.com');
  await press('Add');
  const link = await screen.findByRole('link', { name: 'Web shop' });
  expect(within(link.closest('li') as HTMLElement).getByText('shop.example.com')).toBeTruthy();

  await press('Delete Web shop');
  await press('Yes, delete');
  await waitFor(() => expect(screen.queryByRole('link', { name: 'Web shop' })).toBeNull());
  // One host was added and the same one deleted, so the count is back where it began.
  expect(devices.size).toBe(before);
});

it('a host that could not be added since it is there by now shows in the list', async () => {
  await openApplication('owner', PAGE, { sites: 1, devices: 20 });
  // The form reports a failure after this, and still the host has to turn up in the list.
  loseAnswer('POST', '/protocol/IP');
  await press('Add an external host');
  await type('Name', 'Web shop');
  await type('Address or host name', 'shop.example.com');
  await press('Add');
  await screen.findByText('The host was not added');
  // A search by text also finds links that are hidden from the accessibility tree, which a search
  // by role would pass over.
  await screen.findByText('Web shop', { selector: 'a' });
});

it('a device is entered by hand; measuring stops only when the person is sure', async () => {
  const service = await openApplication('owner', PAGE, { sites: 1, devices: 20 });
  await press('Add a device by hand');
  await press('Add');
  // Name and type are the two required fields; location and zone may stay empty.
  expect(await screen.findAllByText('Required Field')).toHaveLength(2);
  await type('Name', 'Passive hub');
  await person.click(await screen.findByRole('button', { name: /^Type/ }));
  await person.click(await screen.findByText('Switch'));
  await press('Add');
  await screen.findByRole('link', { name: 'Passive hub' });

  const settings = service.records.sites.get(SITE)?.settings;
  // Looks the switch up anew at each call, so that a check never reads an element that a render
  // has replaced.
  const scan = () => screen.findByRole<HTMLInputElement>('switch', { name: /how fast/ });
  await person.click(await scan());
  await press('Cancel');
  expect(settings?.rtd_scan).toBe(true);
  service.records.failures.push({ path: 'rtd-scan', status: 500, times: 1 });
  // The single failure is used up in the first round, so the setting stays true; the second round
  // gets through and makes it false. Waiting for aria-busy to go keeps the checks from running
  // before the answer is in.
  for (const isOn of [true, false]) {
    await person.click(await scan());
    await press('Yes, turn off');
    await waitFor(async () => expect((await scan()).closest('[aria-busy="true"]')).toBeNull());
    expect((await scan()).checked).toBe(isOn);
    expect(settings?.rtd_scan).toBe(isOn);
  }
});
