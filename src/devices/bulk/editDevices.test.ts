/*
 * Edits two selected devices through the details column, as a person would, and compares the
 * screen with the records of the sample service. Before each test the application is opened and
 * “Access Point” and “Core Switch” are ticked, so the tests begin with that selection and open the
 * column themselves. Several of them change records behind the application's back, or hold back
 * and fail answers, to see which state wins. Names are looked up in the records at the time of the
 * call, so they follow what was written.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import type { SampleService } from '../../../sample-service/service';
import { loseAnswer } from '../../../tests/support/loseAnswer';
import { openApplication } from '../../../tests/support/openApplication';
import { tellAsTexts } from '../../../tests/support/tellAsTexts';
import { toDevices } from './deviceSummary';

const SITE = 107_001;
const person = userEvent.setup();
let service: SampleService;

/**
 * Searches the service's records, not the application's devices. After a rename or a deletion the
 * old name finds nothing, which is why tests that need the id later take it beforehand.
 */
const named = (name: string) =>
  [...service.records.devices.of(SITE).values()].find((device) => device.name === name);

beforeEach(async () => {
  service = await openApplication('owner', `/site/${SITE}/devices`, { sites: 1, devices: 20 });
  // Ids come as texts in these answers, so the edits below also show that devices and alerts are
  // still matched with their numeric ids.
  tellAsTexts('/graphql', 'device_id', 'device_ids', 'agent_id', 'event_profile_ids');
  for (const name of ['Access Point', 'Core Switch']) {
    await person.click(await screen.findByRole('checkbox', { name }));
  }
});
afterEach(async () => {
  await inject('userService').logout();
  // One test switches the edition, and the setting is shared by the whole module. Left as it was,
  // it would carry over into the next test.
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});

const openColumn = () => person.click(screen.getByRole('button', { name: 'Show details' }));

/**
 * Starts from a button that says “Several”, so it works as long as the selected devices differ in
 * type. The option may have a gap after “Prin”, the part that was typed into the filter.
 */
async function makeThemPrinters() {
  await person.click(await screen.findByRole('button', { name: /^Type: Several/ }));
  await person.type(await screen.findByPlaceholderText('Filter the types'), 'prin');
  await person.click(await screen.findByRole('radio', { name: /^Prin ?ter/ }));
}

it('gives all selected devices another type, and names those that refuse it', async () => {
  const { id = 0 } = named('Core Switch') ?? {};
  await openColumn();
  await screen.findByRole('button', { name: /^Type: Several/ });
  // Added once the column has been read. Any earlier, that reading could use up the single
  // failure, and the change would go through.
  service.records.failures.push({ path: '/graphql', status: 500, times: 1 });
  await makeThemPrinters();
  await screen.findByText('The devices were not changed');

  // Gone from the service while the application still has it selected. The second attempt is
  // therefore accepted for one device and refused for the other.
  service.records.devices.of(SITE).delete(id);
  await makeThemPrinters();
  // Above the list, and over it as long as the column is open there.
  const [card] = await screen.findAllByRole('alert', { name: '1 device changed, 1 refused' });
  // Text content joins device, site and reason without spaces between them.
  expect(card?.textContent).toContain('Core SwitchHarbour ClinicIt is no longer there');
  const { getDevice } = inject('deviceService');
  expect(getDevice(named('Access Point')?.id ?? 0)?.typeLabel).toBe('Printer');
  expect(getDevice(id)?.typeLabel).not.toBe('Printer');
});

it('shows at once what was accepted, and goes on with nothing that is being read again', async () => {
  const ask = vi.spyOn(graphqlHandler, 'getDevicesInformation');
  await openColumn();
  const important = () => screen.findByRole<HTMLInputElement>('checkbox', { name: 'Importance' });
  const wasTicked = (await important()).checked;
  // Forgets the calls so far and lets the next reading hang forever. The new tick can then come
  // from nothing but the accepted change.
  ask.mockClear().mockReturnValueOnce(new Promise(() => {}));
  await person.click(await important());
  await waitFor(() => expect(ask).toHaveBeenCalledOnce());
  expect((await important()).checked).toBe(!wasTicked);

  // A colleague has moved all devices meanwhile.
  for (const { details } of service.records.devices.of(SITE).values()) details.room = 'Attic';
  // A third device makes another selection, which is read anew. The hanging answer was meant for
  // one call, so this one gets through and brings the new room.
  await person.click(screen.getByRole('checkbox', { name: 'Main Gateway' }));
  await screen.findByRole('button', { name: 'Location: Attic' });

  // Keeps what the lost answer may log out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  loseAnswer('POST', '/graphql');
  await person.click(await important());
  await screen.findByText('The devices were not changed');
  await waitFor(async () => expect((await important()).checked).toBe(wasTicked));
});

it('in the edition of a partner, a new name also shows on a device that its customer has named', async () => {
  settings.APPLICATION_IDENTIFIER = 'saffron';
  const { id = 0 } = named('Core Switch') ?? {};
  const { getDevice, setDeviceCustomerData } = inject('deviceService');
  // The customer's name lies over the device's own, so the column shows “Cellar” where the record
  // says “Core Switch”.
  await setDeviceCustomerData(id, 'customer_name', 'Cellar');
  await openColumn();
  await screen.findByRole('button', { name: /^Name: Several/ });
  // Unticks the first device and leaves the one with the customer's name. Waiting for the column
  // before that makes sure it had opened for both.
  await person.click(screen.getByRole('checkbox', { name: 'Access Point' }));
  // Begins at “Cellar” both times, which holds for the second call because the first one fails to
  // replace the customer's name. It returns when the field has left the page.
  async function rename() {
    await person.click(await screen.findByRole('button', { name: 'Name: Cellar' }));
    const field = await screen.findByRole('textbox', { name: 'Name' });
    await person.clear(field);
    await person.type(field, 'Rack{Enter}');
    await waitFor(() => expect(field.isConnected).toBe(false));
  }
  // Strikes the second half of the rename: the device's own name is written, while replacing the
  // customer's name fails once. That is why the record is found as “Rack” although the screen
  // still says “Cellar”.
  service.records.failures.push({ path: '/customer-data', status: 504, times: 1 });
  await rename();
  await screen.findByText('1 device is still shown by the name that its customer gave it');
  expect(named('Rack')?.id).toBe(id);
  await rename();
  await waitFor(() => expect(getDevice(id)?.enriched_name).toBe('Rack'));
  await screen.findByRole('button', { name: 'Name: Rack' });

  // Tables across sites have devices of their own, and don't know what customers call them.
  const { data } = await graphqlHandler.getDevicesInformation([id]);
  // Made from a fresh answer and so a different object from the one the service keeps. The new
  // name has to reach that one too.
  const [listed] = toDevices(data.devices.data);
  await listed?.replaceCustomerName('Cupboard');
  expect(getDevice(id)?.enriched_name).toBe('Cupboard');
});

it('the type that was chosen last stays, though an older answer comes after it', async () => {
  await openColumn();
  const importance = await screen.findByRole('checkbox', { name: 'Importance' });
  const ids = ['Access Point', 'Core Switch'].map((name) => named(name)?.id ?? 0);
  // Fetched before anything is changed, so this answer still holds the old types.
  const older = await graphqlHandler.getDevicesInformation(ids);
  let deliver = () => {};
  // The function passed to a promise runs at once, so deliver is the real one by the time it is
  // called.
  const late = new Promise<typeof older>((resolve) => {
    deliver = () => resolve(older);
  });
  const ask = vi.spyOn(graphqlHandler, 'getDevicesInformation');
  // The reading after the first change waits for deliver, and the one after the second never ends.
  // If the older answer won, nothing would come later to cover it up.
  ask
    .mockClear()
    .mockReturnValueOnce(late)
    .mockReturnValueOnce(new Promise(() => {}));
  await person.click(importance);
  await waitFor(() => expect(ask).toHaveBeenCalledOnce());
  await makeThemPrinters();
  await screen.findByRole('button', { name: 'Type: Printer' });
  // Releases the old answer, then makes one more request, so that its effects are on the screen
  // before the check.
  await act(async () => {
    deliver();
    // Whatever was answered before this has been read by now.
    await graphqlHandler.getDevicesInformation(ids);
  });
  // Looks at once instead of waiting, since the type must have stayed and not merely come back.
  screen.getByRole('button', { name: 'Type: Printer' });
});

it('tells all who show serial numbers which one the selected devices have now', async () => {
  const device = named('Access Point');
  if (!device) throw new Error('The device is missing');
  // Current and discovered number start out alike, so going back later has a known value to return
  // to.
  Object.assign(device.details, { serial: 'FOUND-1', serials: { discovered: 'FOUND-1' } });
  // Reads the store anew at each call, as the waits below need its latest state.
  const inStore = () => deviceSelectors.selectSerialNumberById(store.getState(), device.id);
  await openColumn();
  const press = async (name: RegExp | string) =>
    person.click(await screen.findByRole('button', { name }));
  await press(/^Serial number: /);
  await person.type(await screen.findByLabelText('Serial number'), 'LABEL-2');
  await press('Apply');
  await waitFor(() => expect(inStore()).toBe('LABEL-2'));
  await press(/^Serial number: /);
  await press('Back to what was discovered');
  await waitFor(() => expect(inStore()).toBe('FOUND-1'));
});

it('takes a shared alert off the selected devices, and leaves each its others', async () => {
  const [first, second] = [named('Access Point'), named('Core Switch')];
  if (!first || !second) throw new Error('The site lacks its devices');
  // The two share 901, and 902 is on the first alone. Removing 901 must leave the first with 902.
  Object.assign(first, { event_profile_ids: [901, 902] });
  Object.assign(second, { event_profile_ids: [901] });
  // Loads the shared alerts of the site before the column needs to show them by name.
  await inject('agentService').getCurrentAgent()?.fetchDeviceEventProfiles();
  await openColumn();
  await person.click(await screen.findByRole('button', { name: /^Shared alerts: / }));
  // It is on one of the two, and could only be added to both again.
  await person.click(await screen.findByRole('button', { name: 'Remove: Important device' }));
  const question = await screen.findByRole('dialog', { name: 'Remove “Important device”?' });
  // Declining must leave 902 in place, which the check of the first device at the end confirms.
  await person.click(within(question).getByRole('button', { name: 'Cancel' }));
  const remove = screen.getByRole('button', { name: 'Remove: Site down' });
  // A colleague adds one meanwhile.
  Object.assign(second, { event_profile_ids: [901, 903] });
  await person.click(remove);
  await waitFor(() => expect(first.event_profile_ids).toEqual([902]));
  await waitFor(() => expect(second.event_profile_ids).toEqual([903]));
  // The application's own device has to follow the record, not just the service.
  expect(inject('deviceService').getDevice(first.id)?.event_profile_ids).toEqual([902]);
});

it('names the sites that take no further shared alert', async () => {
  const site = service.records.sites.get(SITE);
  if (!site) throw new Error('There is no site');
  // Ten alerts, 901 to 910, leave the site no room for one more.
  site.event_profile_ids = Array.from({ length: 10 }, (_, index) => 901 + index);
  await openColumn();
  await person.click(await screen.findByRole('button', { name: /^Shared alerts: / }));
  await person.click(await screen.findByRole('button', { name: 'Add: Configuration changes' }));
  // Both devices are refused for the same reason, so the card gives it under the name of their
  // site.
  const [card] = await screen.findAllByRole('alert', { name: '2 devices were not changed' });
  expect(card?.textContent).toContain(`${site.display_name}Its site can have no more shared`);
});

it('gives all selected devices the same SNMP credentials, unless their collector is too old', async () => {
  const site = service.records.sites.get(SITE);
  if (!site) throw new Error('The site is missing');
  // Old enough to rule out version 3, while version 1 is still accepted further down.
  site.version.agent = '5.2.0';
  await openColumn();
  // Looks for “V2” on the button each time. The second call relies on the refused attempt having
  // left the credentials as they were.
  const edit = async (version: string) => {
    await person.click(await screen.findByRole('button', { name: /^SNMP credentials: V2/ }));
    await person.click(await screen.findByRole('radio', { name: version }));
  };
  const asDefault = () => screen.getByLabelText('Also the default of this site');
  const save = () => person.click(screen.getByRole('button', { name: 'Save' }));
  await edit('v3');
  await person.type(screen.getByLabelText('User name'), 'watcher');
  // Asks for the default as well, so the refusal has something to hold back.
  await person.click(asDefault());
  await save();
  expect(await screen.findAllByText(/too old for SNMP version 3/)).not.toHaveLength(0);
  // What they refuse is no default for the others.
  expect(service.records.snmp_defaults.get(SITE)).toBeUndefined();

  await edit('v1');
  await person.type(screen.getByLabelText('Read community', { selector: 'input' }), 'hush');
  await person.click(asDefault());
  await save();
  // Looks the device up at each call, so the wait sees the record as it is then.
  const read = (name: string) => named(name)?.snmp_authentication;
  const written = { version: 'V1', snmp_read_community: 'hush' };
  await waitFor(() => expect(read('Access Point')).toMatchObject(written));
  expect(read('Core Switch')).toMatchObject(written);
  // The default is waited for separately, as finding the devices written doesn't tell that it has
  // been stored too.
  await waitFor(() => expect(service.records.snmp_defaults.get(SITE)).toMatchObject(written));
});
