/*
 * Tests the rule for merging on plain data, then a whole merge in the opened application: two
 * devices are selected, one is chosen as the address, and both the service's records and the
 * screen are checked.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { canMerge } from './mergeRules';

const SITE = 107_001;
const person = userEvent.setup();
/**
 * Passes every check of canMerge, so in the cases below a refusal comes from the one thing that
 * differs: the count, the site, the protocol or the external address.
 */
const plain = { agent_id: 1, protocol: 'IP', isExternalIPDevice: false } as const;
const merged = { ...plain, protocol: 'CLUSTER' } as const;

it.each([
  ['one device', [plain], false],
  ['two devices of a site', [plain, plain], true],
  ['devices of two sites', [plain, { ...plain, agent_id: 2 }], false],
  ['a merged device', [plain, merged], false],
  ['a device elsewhere', [plain, { ...plain, isExternalIPDevice: true }], false],
])('knows whether %s can be merged', (_, devices, isPossible) => {
  // Compared with true because a refusal is the key of a text, which is truthy and would pass a
  // looser check.
  expect(canMerge(devices) === true).toBe(isPossible);
});

it('merges the selected devices under the address that was chosen', async () => {
  const list = `/site/${SITE}/devices`;
  const service = await openApplication('owner', list, { sites: 1, devices: 20 });
  const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
  for (const name of ['Access Point', 'Core Switch']) {
    await person.click(await screen.findByRole('checkbox', { name }));
  }
  // Taken before the merge: the checks at the end read the changes off these same records.
  const devices = [...service.records.devices.of(SITE).values()];
  const [point, core] = ['Access Point', 'Core Switch'].map((name) =>
    devices.find((device) => device.name === name),
  );
  // The row with the merge link comes into view only through the details of the selection.
  await press('Show details');
  await person.click(await screen.findByTestId('mergeDeviceLinkButton'));
  await person.click(await screen.findByRole('radio', { name: 'Core Switch' }));
  await person.click(screen.getByTestId('mergeInterfacesButton'));
  // The click returns before the request has been answered, so the record is polled until it
  // changes.
  await waitFor(() => expect(core?.protocol).toBe('CLUSTER'));
  // The chosen device lives on as the merged one, and the other points to it.
  expect(point?.main_id).toBe(core?.id);
  // One device is left of the two, and nothing is selected any more.
  await waitFor(() => expect(screen.queryByRole('checkbox', { name: 'Access Point' })).toBeNull());
  expect(screen.queryByRole('button', { name: 'Show details' })).toBeNull();
  // Done here and not after each test, since the cases of canMerge open no application.
  await inject('userService').logout();
});
