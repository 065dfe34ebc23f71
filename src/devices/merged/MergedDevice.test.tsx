/*
 * Tests how a merged device is shown and split. The first test feeds readInterfaces plain data;
 * the others open the whole application on a filtered device list and make the service fail on
 * chosen paths. They cover a split that fails and is then repeated, and a device screen whose
 * interfaces can not be read.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { store } from '@/domain/core/store';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { readInterfaces } from './mergedInterfaces';

const SITE = 107_001;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

it('shows no address that the service has made up', () => {
  // The first has a made-up hardware address, which must come out empty, and an IPv6 address,
  // which has no four parts between dots and is dropped. The second leaves out isOnline and
  // ipAddresses to show that they become false and an empty list.
  const interfaces = [
    { id: 1, hwAddress: 'CS:TM:00:00:01', ipAddresses: ['10.0.1.2', 'fe80::1'], isOnline: true },
    { id: 2, hwAddress: '00:11:32:4F:FE:46', isPreferred: true },
  ];
  expect(readInterfaces({ interfaces })).toEqual([
    {
      id: 1,
      mac: '',
      isOnline: true,
      isPreferred: false,
      addresses: [{ first_2: '10.0', last_2: '1.2' }],
    },
    { id: 2, mac: '00:11:32:4F:FE:46', isOnline: false, isPreferred: true, addresses: [] },
  ]);
});

it('gives back its devices once the service has taken it apart', async () => {
  const list = `/site/${SITE}/devices?search=server`;
  const service = await openApplication('owner', list, { sites: 1, devices: 140 });
  await person.click(await screen.findByRole('link', { name: 'Dual Homed Server' }));
  const press = async (testId: string) => person.click(await screen.findByTestId(testId));
  // Fails once only, so the second split below goes through with nothing else changed.
  service.records.failures.push({ path: '/cluster/', status: 500, times: 1 });
  await press('unMergeDeviceActionRowButton');
  await press('unMergeDeviceButton');
  await screen.findByText('The device was not split');
  // Still on the device's screen: a failed split must not lead away from it.
  await screen.findByText('Merged from several interfaces');

  // The popup closes after a failure too, so the way starts at the row again.
  await press('unMergeDeviceActionRowButton');
  await press('unMergeDeviceButton');
  // The search is part of the expected address, so leaving must lead back to the filtered list and
  // not to the bare one.
  await waitFor(() => expect(location.hash).toBe(`#${list}`));
  await screen.findByRole('link', { name: 'Second Port of the Server' });
});

it('opens also when its interfaces can not be read', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices?search=server`, {
    sites: 1,
    devices: 140,
  });
  const link = await screen.findByRole('link', { name: 'Dual Homed Server' });
  // Set only once the list is there, so that the failure meets the reads of the device's screen.
  service.records.failures.push({ path: '/graphql', status: 500 });
  await person.click(link);
  await screen.findByText('Merged from several interfaces');
  // The service hands out the ids, so this one is taken from the address that the click led to.
  const id = Number(/device\/(\d+)/.exec(location.hash)?.[1]);
  await waitFor(() => expect(deviceSelectors.selectById(store.getState(), id)).toBeDefined());
  // queryByRole gives null where findByRole would throw, which lets the test assert that no dialog
  // came up.
  expect(screen.queryByRole('dialog')).toBeNull();
});
