import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

const openSettings = () =>
  openApplication('owner', `/site/${SITE}/settings`, { sites: 1, devices: 4 });
const customerOf = ({ records }: SampleService) => records.sites.get(SITE)?.installation_info;
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
const clientApp = () =>
  screen.findByRole<HTMLInputElement>('switch', { name: 'Open to the customer' });

async function type(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  await person.clear(field);
  await person.type(field, text);
}

it('saves what was typed, and leaves alone what a colleague has changed meanwhile', async () => {
  const service = await openSettings();
  const customer = customerOf(service);
  const { email, street_address } = { ...customer };
  await screen.findByLabelText('Phone');
  // The address of the client app is shown, which is not the one that was noted.
  expect(screen.getByLabelText<HTMLInputElement>('E-mail').value).toBe('reception@harbour.test');
  expect(screen.queryByRole('button', { name: 'Save changes' })).toBeNull();

  await type('Phone', '+49 40 1');
  Object.assign(customer ?? {}, { note: 'Ring twice' });
  // What was typed waits for whoever looks something up elsewhere.
  await person.click(screen.getByRole('link', { name: 'Devices' }));
  await waitFor(() => expect(screen.queryByLabelText('Phone')).toBeNull());
  await person.click(screen.getByRole('link', { name: 'Settings' }));
  await press('Save changes');
  await waitFor(() => expect(customer?.phone).toBe('+49 40 1'));
  expect(customer).toMatchObject({ email, street_address, note: 'Ring twice' });
  // What was changed elsewhere comes to stand here, too.
  await waitFor(() => expect(screen.getByDisplayValue('Ring twice')).toBeTruthy());
  expect(screen.getByLabelText<HTMLInputElement>('Phone').value).toBe('+49 40 1');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save changes' })).toBeNull());

  // Reports, too, go to the address of the client app once somebody has entered it here.
  await type('E-mail', 'reception@harbour.test');
  await press('Save changes');
  await waitFor(() => expect(customer?.email).toBe('reception@harbour.test'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save changes' })).toBeNull());
});

it('writes nothing over what a colleague has stored in the same field, until that was seen', async () => {
  const customer = customerOf(await openSettings());
  await type('Note', 'Ring thrice');
  await type('E-mail', 'office@harbour.test');
  // An answer with the colleague's texts comes before this person saves.
  Object.assign(customer ?? {}, { note: 'Ring twice', email: 'desk@harbour.test', phone: '2' });
  await person.click(screen.getByRole('link', { name: 'Devices' }));
  await waitFor(() => expect(screen.queryByLabelText('Note')).toBeNull());
  expect(dispatchEvent(new Event('beforeunload', { cancelable: true }))).toBe(false);
  await person.click(screen.getByRole('link', { name: 'Settings' }));
  await screen.findByDisplayValue('2');

  await press('Save changes');
  await screen.findByText('Stored now: Ring twice');
  screen.getByText('Stored now: desk@harbour.test');
  screen.getByText(/This has changed in the meantime/);
  expect(customer).toMatchObject({ note: 'Ring twice', email: 'desk@harbour.test' });
  screen.getByDisplayValue('Ring thrice');

  await press('Save changes');
  await waitFor(() => expect(customer?.note).toBe('Ring thrice'));
  expect(customer).toMatchObject({ email: 'office@harbour.test', phone: '2' });
  await waitFor(() => expect(screen.queryByText(/Stored now/)).toBeNull());
  expect(dispatchEvent(new Event('beforeunload', { cancelable: true }))).toBe(true);
});

it('one’s own slow save is nobody else’s, for whoever has left meanwhile and types on', async () => {
  const customer = customerOf(await openSettings());
  await type('Note', 'Ring');
  const answer = holdAnswers('/installation', 1);
  await press('Save changes');
  await person.click(screen.getByRole('link', { name: 'Devices' }));
  await waitFor(() => expect(screen.queryByLabelText('Note')).toBeNull());
  await person.click(screen.getByRole('link', { name: 'Settings' }));
  await person.type(await screen.findByLabelText('Note'), ' twice');
  await answer();
  await waitFor(() => expect(customer?.note).toBe('Ring'));
  expect(dispatchEvent(new Event('beforeunload', { cancelable: true }))).toBe(false);
  await press('Save changes');
  await waitFor(() => expect(customer?.note).toBe('Ring twice'));
});

it('asks before a sign-out drops what was typed', async () => {
  await openSettings();
  await type('Note', 'Ring twice');
  await press('Sign out');
  await screen.findByRole('dialog', { name: 'Sign out without saving?' });
  await press('Cancel');
  screen.getByDisplayValue('Ring twice');
});

it('does not claim that a site has no devices when they could not be read', async () => {
  const service = await openApplication('owner', '/sites', { sites: 1, devices: 4 });
  service.records.failures.push({ path: `71001/agent/${SITE}/device`, status: 500 });
  location.hash = `/site/${SITE}/reports`;
  await screen.findByText('Important devices');
  expect(screen.queryByText('No device matches')).toBeNull();
  // All else can be read, and nothing but the button asks for the devices.
  service.records.failures.length = 0;
  inject('deviceService').clearTimeouts();
  await person.click(screen.getByRole('link', { name: 'Settings' }));
  await screen.findByText('This table could not be loaded');
  // What is ignored stands in no list.
  const [ignored] = service.records.devices.of(SITE).values();
  if (ignored) ignored.details.is_blacklisted = true;
  await press('Try again');
  await screen.findByText('3 rows');
});

it('lets an address be corrected where nothing finds addresses', async () => {
  const service = await openApplication('owner', `/site/${SITE}`, { sites: 1, devices: 4 });
  const customer = customerOf(service);
  const { city, post_code } = { ...customer };
  const place = { ...service.records.sites.get(SITE)?.location };
  await person.click(await screen.findByRole('link', { name: 'Settings' }));

  await press(/^Address/);
  await press('Use this address');
  await waitFor(() => expect(screen.queryByLabelText('City')).toBeNull());
  // The same address keeps its position on the map.
  expect(screen.queryByRole('button', { name: 'Save changes' })).toBeNull();

  await press(/^Address/);
  await type('Street and number', '7 Harbour Lane');
  await press('Use this address');
  await type('E-mail', 'office@harbour.test');
  screen.getByText('For reports. reception@harbour.test still signs in to the client app.');
  Object.assign(customer ?? {}, { note: 'Ring twice' });
  await press('Save changes');
  await waitFor(() => expect(customer?.street_address).toBe('7 Harbour Lane'));
  expect(customer).toMatchObject({ city, post_code, email: 'office@harbour.test' });
  // Another house of the same town: the site stays on the map.
  expect(service.records.sites.get(SITE)?.location).toEqual(place);
  // The login doesn't come back with what is read after that.
  await screen.findByDisplayValue('Ring twice');
  screen.getByDisplayValue('office@harbour.test');

  // With its ZIP it is the same town, however that is written. Without one, another name is another town.
  const correct = async (label: string, text: string) => {
    await press(/^Address/);
    await type(label, text);
    await press('Use this address');
    await press('Save changes');
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Save changes' })).toBeNull());
  };
  await correct('City', 'Harbourtown');
  expect(customer).toMatchObject({ city: 'Harbourtown', post_code });
  expect(service.records.sites.get(SITE)?.location).toEqual(place);
  await correct('ZIP or postal code', ' ');
  expect(service.records.sites.get(SITE)?.location).toEqual(place);
  await correct('City', 'Hill Town');
  expect(service.records.sites.get(SITE)?.location).toEqual({ latitude: null, longitude: null });
});

it('offers nothing to save over a customer who could not be read', async () => {
  const { records } = await openApplication('owner', `/site/${SITE}`, { sites: 1, devices: 4 });
  records.failures.push({ path: '/installation', status: 500 });
  await person.click(await screen.findByRole('link', { name: 'Settings' }));
  await press(/try again/i);
  expect(screen.queryByLabelText('Phone')).toBeNull();
  records.failures.length = 0;
  await press(/try again/i);
  await screen.findByLabelText('Phone');
});

it('opens the client app once the service takes the address', async () => {
  const { records } = await openSettings();
  const customers = records.customers.get(SITE);
  await person.click(await clientApp());
  await press('Cancel');
  expect((await clientApp()).checked).toBe(true);
  await person.click(await clientApp());
  await press('Disable');
  await waitFor(() => expect(customers.size).toBe(0));
  await waitFor(async () => expect((await clientApp()).checked).toBe(false));

  await type('E-mail', 'Deputy@sample.test');
  await press('Save changes');
  await screen.findByText('Deputy@sample.test would get an invitation');
  await person.click(await clientApp());
  await press('Enable');
  await screen.findByText('Invalid email');
  await press('OK');
  expect((await clientApp()).checked).toBe(false);

  await type('E-mail', 'Jonas@alder.test');
  await press('Save changes');
  await screen.findByText('Jonas@alder.test would get an invitation');
  await person.click(await clientApp());
  await press('Enable');
  await screen.findByText('jonas@alder.test has not confirmed yet');
  expect([...customers.values()]).toEqual([{ id: 1, name: 'jonas@alder.test', confirmed: 0 }]);

  // A colleague has closed it already.
  customers.clear();
  await person.click(await clientApp());
  await press('Disable');
  await waitFor(async () => expect((await clientApp()).checked).toBe(false));
  expect(screen.queryByText('The client app was not changed')).toBeNull();
});

it('names the devices while it is read what the customer may do with them', async () => {
  await openApplication('owner', `/site/${SITE}`, { sites: 1, devices: 4 });
  const settings = await screen.findByRole('link', { name: 'Settings' });
  const release = holdAnswers('/customer-data');
  await person.click(settings);
  const table = within(await screen.findByRole('grid', { name: 'Devices in the client app' }));
  await table.findByText('Main Gateway');
  expect(table.queryAllByRole('switch')).toEqual([]);
  await release();
  await table.findByRole('switch', { name: 'Main Gateway: Visible' });
});

it('puts a switch of a device back when it is refused', async () => {
  const { records } = await openSettings();
  const [visible] = await screen.findAllByRole<HTMLInputElement>('switch', { name: /: Visible$/ });
  if (!visible) throw new Error('There is no device');
  records.failures.push({ path: '/customer-data/visibility', status: 500, times: 1 });
  await person.click(visible);
  await screen.findByText('Unable to change the device option.');
  expect(visible.checked).toBe(true);

  await person.click(visible);
  await waitFor(() => expect(visible.checked).toBe(false));
  const [told] = records.customerData.get(SITE).values();
  expect(told?.visibility).toBe(false);
  // The next refresh doesn't bring it back.
  const { getDevices, getDevice } = inject('deviceService');
  await getDevices();
  expect(getDevice(told?.device_id ?? 0)?.visibility).toBe(false);
});

it('has a store and a keeper in the retail programme, chosen from lists', async () => {
  const { records } = await openApplication('retail', `/site/${SITE}/settings`, { sites: 1 });
  const site = records.sites.get(SITE);
  const choose = async (what: string, option: RegExp, search?: string) => {
    await press(`Change: ${what}`);
    if (search) await person.type(await screen.findByRole('searchbox'), search);
    await person.click(await screen.findByRole('radio', { name: option }));
  };
  await screen.findByText('Not chosen yet');
  await choose('Selling store', /old town \(S-042\)/);
  await screen.findByText('old town');
  expect(records.chosenStores.get(SITE).id).toBe(42);

  await choose('Keeper', /minion/);
  await waitFor(() => expect(site?.keeper?.name).toBe('minion@sample.test'));
  await choose('Keeper', /No keeper/);
  await screen.findByText('No keeper');
  expect(site?.keeper).toBeNull();

  records.failures.push({ path: '/timezone', status: 500, times: 1 });
  await choose('Time zone', /Tokyo/, 'tokyo');
  await screen.findByText('The time zone was not changed');
  await choose('Time zone', /Tokyo/, 'tokyo');
  await screen.findByText('Asia/Tokyo');
  expect(site?.timezone).toBe('Asia/Tokyo');

  // A colleague chooses others while this one is elsewhere on the site.
  await person.click(screen.getByRole('link', { name: 'Devices' }));
  await waitFor(() => expect(screen.queryByText('Asia/Tokyo')).toBeNull());
  Object.assign(site ?? {}, { keeper: { name: 'ada@sample.test' }, timezone: 'Asia/Seoul' });
  await person.click(screen.getByRole('link', { name: 'Settings' }));
  await screen.findByText('ada@sample.test');
  await screen.findByText('Asia/Seoul');
});
