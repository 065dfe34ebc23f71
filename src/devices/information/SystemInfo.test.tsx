/*
 * Checks the system section of the device page through the whole application and a sample service.
 * One test covers the link to the maker's support, the other the serial number: typed, refused,
 * emptied and given back to discovery. Both open the list of sites first and change the records
 * there, so that the device page meets the prepared data when the hash leads to it.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { inject } from '@/platform/injector';
import type { Device } from '../../../sample-service/devices/devices.records';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
/**
 * Without a delay, user-event doesn't wait between the single keystrokes.
 */
const person = userEvent.setup({ delay: null });
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));

afterEach(() => inject('userService').logout());

it('leads to where the support of the maker is let in, if it offers that on the site', async () => {
  const service = await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  const [first, second] = [...service.records.devices.of(SITE).values()];
  // The space at the end of the vendor is on purpose: the maker must still be found, and the link
  // shows the maker's own name, not the text of the device.
  Object.assign(first ?? {}, { vendor: 'Netgear ', user_vendor: null });
  // It is listed, and has nobody who could come in.
  Object.assign(second ?? {}, { vendor: 'APC', user_vendor: null });
  location.hash = `/site/${SITE}/device/${first?.id}`;
  const link = await screen.findByRole('link', { name: 'Offered by Netgear' });
  expect(link.getAttribute('href')).toBe(`#/site/${SITE}/manufacturer-support`);
  location.hash = `/site/${SITE}/device/${second?.id}`;
  // The link is also absent while the page still loads, so its absence means something only after
  // this device's heading and facts are there.
  await screen.findByRole('heading', { name: second?.name ?? '', level: 1 });
  await screen.findByText('Serial number');
  expect(screen.queryByRole('link', { name: /^Offered by/ })).toBeNull();
});

it('people correct the serial number of a device, and go back to the discovered one', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const service = await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  const found = [...service.records.devices.of(SITE).values()];
  const server = found.find(({ name }) => name === 'File Server') as Device & {
    user_serial?: string | null;
  };
  server.details.serial = 'DISCOVERED-1';
  // Reads the store anew at each call, as saving writes the number there as well as to the
  // service.
  const inStore = () => deviceSelectors.selectSerialNumberById(store.getState(), server.id);
  location.hash = `/site/${SITE}/device/${server.id}`;
  await screen.findByText('Windows Server 2022 Standard');

  await press('Edit serial number');
  const field = await screen.findByLabelText<HTMLInputElement>('Serial number');
  const discovered = screen.getByLabelText<HTMLInputElement>('Discovered automatically');
  // Nobody has typed a number yet, so the form starts with the discovered one and a tick.
  expect([field.value, discovered.checked]).toEqual(['DISCOVERED-1', true]);
  // A click alone takes the tick away, even before anything is typed.
  await person.click(field);
  expect(discovered.checked).toBe(false);
  await person.clear(field);
  await person.type(field, 'LABEL-2');
  // Refuses a single PUT. The form must stay open and keep the typed text, so that the second
  // press can send it again.
  service.records.failures.push({ path: '/device/', method: 'PUT', status: 500, times: 1 });
  await press('Apply');
  await screen.findByRole('alert');
  expect(field.value).toBe('LABEL-2');
  await press('Apply');
  await screen.findByText('LABEL-2');
  expect([server.user_serial, inStore()]).toEqual(['LABEL-2', 'LABEL-2']);

  await press('Edit serial number');
  await person.clear(await screen.findByLabelText('Serial number'));
  await press('Apply');
  // An emptied field is sent as an empty text, not as null, because this page doesn't set
  // emptyIsNone. The store gets null, since saving turns an empty result into it.
  await waitFor(() => expect([server.user_serial, inStore()]).toEqual(['', null]));

  await press('Edit serial number');
  // The saved empty text counts as no number of one's own, so the form opens ticked again. This
  // click takes the tick away, and the next one sets it instead of clearing it.
  await person.click(await screen.findByLabelText('Serial number'));
  await person.click(await screen.findByLabelText('Discovered automatically'));
  await press('Apply');
  await screen.findByText('DISCOVERED-1');
  // With the tick set, null goes to the service and the store takes the discovered number.
  await waitFor(() => expect([server.user_serial, inStore()]).toEqual([null, 'DISCOVERED-1']));
});
