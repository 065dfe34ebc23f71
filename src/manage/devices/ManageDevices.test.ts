/*
 * Runs the devices tab in the whole application: each test opens it at an address that already
 * holds a search and works through labelled fields and buttons. The first argument names who is
 * signed in, and the numbers say how many sites and devices the sample service holds. Tests find
 * rows by the labels of their checkboxes and may make the service refuse a request, which has to
 * be arranged before the button that sends it is pressed. The session ends after each test.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const person = userEvent.setup();
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
const tick = async (name: string) => person.click(await screen.findByRole('checkbox', { name }));
/**
 * Checkboxes without a label are dropped, so the result holds only names, in the order they have
 * on the screen.
 */
const found = () =>
  screen.queryAllByRole('checkbox').flatMap((box) => box.getAttribute('aria-label') ?? []);

afterEach(() => inject('userService').logout());

it('asks for nothing below three letters, and keeps what was found while the other tab shows', async () => {
  await openApplication('manage', '/manage?search=co', { sites: 2, devices: 20 });
  const search = await screen.findByPlaceholderText('Search by name, address, maker');
  expect(found()).not.toContain('Core Switch');
  // "co" has two letters and asks nothing; with "re" the text is "core", which is over the minimum
  // of three.
  await person.type(search, 're');
  await tick('Core Switch');
  const box = screen.getByRole<HTMLInputElement>('checkbox', { name: 'Core Switch' });
  await person.click(screen.getByRole('tab', { name: 'Sites' }));
  await waitFor(() => expect(location.hash).toContain('tab=agent'));
  await person.click(screen.getByRole('tab', { name: 'Devices' }));
  await waitFor(() => expect(location.hash).toContain('tab=device'));
  // A row that was drawn anew would have lost its place, and whatever was pressed meanwhile.
  expect(screen.getByRole('checkbox', { name: 'Core Switch' })).toBe(box);
  expect(box.checked).toBe(true);
  expect(location.hash).toContain('search=core');
});

it('deletes what it can; the others are named and stay selected', async () => {
  const service = await openApplication('manage', '/manage?search=harbour', {
    sites: 1,
    devices: 40,
  });
  await screen.findByRole('checkbox', { name: 'Core Switch' });
  // The first label is passed over, so the three names start at the second checkbox.
  const [, first = '', second = '', third = ''] = found();
  for (const name of [first, second, third]) await tick(name);
  const devices = service.records.devices.of(107_001);
  const stubborn = [...devices.values()].find(({ name }) => name === second);
  const path = `/device/${stubborn?.id}`;
  // Only the deletion of this one device fails. The order must stand before the last press, since
  // the requests go out with it.
  service.records.failures.push({ path, method: 'DELETE', status: 500 });
  await press('Show details');
  await press('Delete');
  await press('Yes, delete 3 devices');

  // One card sums up the three requests: two went through, and its list names only the one that
  // didn't.
  const [card] = await screen.findAllByRole('alert', { name: '2 devices deleted, 1 refused' });
  expect(card && within(card).getAllByRole('listitem')).toHaveLength(1);
  // The text of the card runs name and site together without a space, as textContent adds none
  // between elements.
  expect(card?.textContent).toContain(`${second}Harbour Clinic`);
  // The two deleted names leave the list, while the repeated search finds the refused device as
  // the same object, so its tick survives.
  await waitFor(() => expect([first, third].filter((name) => found().includes(name))).toEqual([]));
  expect(screen.getByRole<HTMLInputElement>('checkbox', { name: second }).checked).toBe(true);
});

it('says which device has refused its new password', async () => {
  await openApplication('manage', '/manage?search=access', { sites: 1, devices: 40 });
  await tick('Access Point');
  await press('Show details');
  await press(/^Credentials/);
  await person.type(await screen.findByRole('textbox', { name: 'User name' }), 'admin');
  await person.type(screen.getByLabelText('Password'), 'wrong');
  await press('Apply');
  const [card] = await screen.findAllByRole('alert', { name: '1 device is still locked' });
  expect(card?.textContent).toContain('Access PointHarbour ClinicIt refused the password');
});

it('finds all that is offline among more devices than one search brings', async () => {
  await openApplication('manage', '/manage?search=harbour', { sites: 1, devices: 900 });
  // 900 devices are more than the limit of 300, so this notice must show first. With a status
  // chosen, the search is split by status, and the notice goes once no part is cut.
  await screen.findByText(/Only the first 300/);
  await press('Offline');
  await waitFor(() => expect(screen.queryByText(/Only the first 300/)).toBeNull());
  expect(found().length).toBeGreaterThan(10);
});
