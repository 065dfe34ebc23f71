/*
 * Changes the address while a second site is still loading and checks that the last address wins.
 * The device answer for 107002 is held back until then, so it arrives too late to matter.
 */
import { screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { openApplication } from '../../tests/support/openApplication';

afterEach(() => inject('userService').logout());

it.each([
  ['a third site', '/site/107003', 'Kestrel Hotel'],
  ['the one that is still to be seen', '/site/107001', 'Harbour Clinic'],
  ['another screen of that one', '/site/107001/devices', 'Harbour Clinic'],
  ['no site', '/account', 'Account'],
])('an address that comes while a site opens leads where it says: %s', async (_, address, name) => {
  await openApplication('owner', '/site/107001', { sites: 3, devices: 4 });
  await screen.findByRole('heading', { name: 'Harbour Clinic', level: 1 });
  const { globals } = inject('router');
  const answer = holdAnswers('107002/device');
  location.hash = '/site/107002';
  // The address may only change again once the visit to 107002 is truly under way.
  await waitFor(() => expect(globals.transition?.params()).toMatchObject({ agentId: '107002' }));
  location.hash = address;
  // The change of the address is told later.
  await new Promise((arrive) => addEventListener('hashchange', arrive, { once: true }));
  await answer();
  // No transition may be left running, or a late one could still replace the screen.
  await waitFor(() => expect(globals.transition).toBeNull());
  await screen.findByRole('heading', { name, level: 1 });
  expect(location.hash).toBe(`#${address}`);
  // The heading is the same on both screens of a site, so the list itself has to prove which one
  // opened.
  if (address.endsWith('devices')) await screen.findByText('All Devices');
});
