/*
 * Opens the script settings of a site while its requests fail, then lets them succeed. It guards
 * the difference between "none" and "not known" in the list of devices and in the usage bar.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;

afterEach(() => inject('userService').logout());

it('a site whose scripts could not be read is not said to have none, or to use none', async () => {
  const { records } = await openApplication('owner', '/sites', { sites: 1 });
  // Without `times` these failures go on until the list is emptied, so asking again would fail
  // too.
  records.failures.push(
    { path: `/agent/${SITE}/association`, status: 500 },
    { path: '/variable-count', status: 500 },
  );
  location.hash = `/site/${SITE}/settings/scripts`;
  const again = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('No device of this site has a script yet')).toBeNull();
  await waitFor(() => expect(screen.queryByText('Variables of scripts')).toBeNull());
  records.failures.length = 0;
  await userEvent.click(again);
  // One click on "Try again" has to bring back the devices.
  await screen.findByRole('link', { name: /^.*PoE Switch/ });
});
