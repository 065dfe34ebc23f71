/*
 * Runs the whole application against a sample service and edits SNMP credentials as a person
 * would. Each test starts signed in as an owner on the page of the first device of one site, and
 * signs out afterwards. Results are checked twice over: in what the page shows, and in the records
 * that the service keeps. The last test skips the editor and calls the injected service as other
 * features do.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { Device } from '../../../sample-service/devices/devices.records';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
/**
 * Without a delay, user-event doesn't wait between key strokes.
 */
const person = userEvent.setup({ delay: null });
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
const edit = () => press('Edit the SNMP credentials');
/**
 * Limited to inputs, so that another element with the same label can't make the match ambiguous.
 */
const key = () => screen.findByLabelText('Authentication key', { selector: 'input' });

let service: SampleService;
/**
 * The record of the service itself: the tests read from it what was saved, and one changes it
 * behind the editor's back.
 */
let gateway: Device;

beforeEach(async () => {
  service = await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  // Destructuring takes the first device from the iterator.
  [gateway] = service.records.devices.of(SITE).values() as Iterable<Device> as [Device];
  // The application opens on the list of sites; the changed hash then leads to the device.
  location.hash = `/site/${SITE}/device/${gateway.id}`;
});
afterEach(() => inject('userService').logout());

it('a device is read with another user, once it lets that one in', async () => {
  await edit();
  await person.click(await screen.findByLabelText('v3'));
  await person.type(screen.getByLabelText('User name'), 'watcher');
  await person.click(screen.getByLabelText('Authentication'));
  await person.click(await screen.findByLabelText('SHA256'));
  await person.type(await key(), 'guess');
  // Nobody knows yet whether the key is right: the others must not be read with it.
  expect(screen.queryByLabelText('Also the default of this site')).toBeNull();
  await press('Save');

  // This error isn't a timeout, so `tellSnmpOutcome` asks whether to enter others instead of just
  // reporting that the credentials are saved.
  await screen.findByText('Authentication failure: wrong user or key');
  await press('Enter others');
  await screen.findByText('The device did not accept the last ones.');
  // User name and protocol are filled in from what was saved a moment ago. The key never is, so it
  // alone has to be typed again.
  await person.type(await key(), 'sample');
  await press('Save');
  await screen.findByText('The credentials work');
  await press('OK');
  await screen.findByText('watcher');
  expect(gateway.snmp_authentication).toMatchObject({ authentication_protocol: 'SHA256' });
});

it('a community that is left empty stays as a colleague has set it meanwhile', async () => {
  await edit();
  const reading = await screen.findByLabelText('Read community', { selector: 'input' });
  // Changed after the editor has opened with its own copy of the credentials. Sending the write
  // community from that copy would undo 'newer'.
  gateway.snmp_authentication = { ...gateway.snmp_authentication, snmp_write_community: 'newer' };
  await person.type(reading, 'sample');
  await press('Save');
  await waitFor(() =>
    expect(gateway.snmp_authentication).toMatchObject({
      snmp_read_community: 'sample',
      snmp_write_community: 'newer',
    }),
  );
});

it('what a device refuses stays open, with the reason', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const site = service.records.sites.get(SITE);
  // With this version of the agent the sample service refuses version 3.
  if (site) site.version.agent = '5.2.0';
  await edit();
  await person.click(await screen.findByLabelText('v3'));
  await person.type(screen.getByLabelText('User name'), 'watcher');
  await press('Save');
  await screen.findByText(/too old for SNMP version 3/);
  // The refused user must not have replaced the communities.
  expect(gateway.snmp_authentication).toMatchObject({ version: 'V2' });
});

it('other features store credentials on devices, and as the default of their site', async () => {
  await screen.findByRole('button', { name: 'Edit the SNMP credentials' });
  const { storeSNMPv3Credential, storeSnmpCommunityCredential } = inject('SNMPCredentialService');
  const { devices, snmp_defaults } = service.records;
  const both = [...devices.of(SITE).values()].slice(0, 2);
  const ids = both.map(({ id }) => id);
  const usersOf = () => both.map(({ snmp_authentication }) => snmp_authentication?.username);
  // The numbers 4 and 2 stand for SHA256 and AES.
  const store = (user: string, ids: number[], isOnDevices: boolean, isDefault: boolean) =>
    storeSNMPv3Credential(ids, user, 4, 'key 1', 2, 'key 2', isOnDevices, isDefault, SITE);

  // With no devices given, saving the default is all there is to do, and the answer is true.
  expect(await store('default alone', [], false, true)).toBe(true);
  // True for a single device as well, although the default is left alone: the next line still
  // finds 'default alone' there.
  expect(await store('one', [gateway.id], true, true)).toBe(true);
  expect([snmp_defaults.get(SITE)?.username, usersOf()[0]]).toEqual(['default alone', 'one']);
  expect(await store('all', ids, true, true)).toBe(true);
  // For several devices the default is saved without being awaited, so it may arrive after `store`
  // has settled.
  await waitFor(() => expect(snmp_defaults.get(SITE)?.username).toBe('all'));
  expect(usersOf()).toEqual(['all', 'all']);

  // Here `isOnDevices` is false, yet the devices are given the credentials too, after the default.
  // Both are awaited, so they can be checked at once.
  await storeSnmpCommunityCredential(ids, 'V2', 'reading', 'writing', false, true, SITE);
  for (const known of [snmp_defaults.get(SITE), ...both.map((one) => one.snmp_authentication)]) {
    expect(known).toMatchObject({ version: 'V2', snmp_read_community: 'reading' });
  }
});
