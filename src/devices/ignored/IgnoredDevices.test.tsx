/*
 * Runs the whole application against a sample service whose records the test can change, and
 * follows one ignored device back into the lists of its site. The test marks a record as ignored,
 * reads the devices again, filters the list, then goes to the ignored devices and restores the one
 * it marked, with one refusal on the way.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));

afterEach(() => inject('userService').logout());

it('an ignored device comes back into the lists once the service agrees', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 20,
  });
  const [ignored] = service.records.devices.of(SITE).values();
  if (!ignored) throw new Error('The site has no devices');
  // This changes the service's record only, so the devices must be read again before the screen
  // can follow: 20 devices less the ignored one make 19.
  ignored.details.is_blacklisted = true;
  await inject('deviceService').getDevices();
  await screen.findByRole('button', { name: 'All Devices 19' });

  await person.click(screen.getByRole('button', { name: /^Online/ }));
  await press('More actions');
  await press('Ignored devices');
  await screen.findByRole('link', { name: 'Devices', current: 'page' });
  // Fails once: the first press must leave the device listed, and the second one gets through.
  service.records.failures.push({ path: '/blacklist', status: 500, times: 1 });
  await press(`Show again: ${ignored.name}`);
  await screen.findByText('The device is still ignored');
  await press(`Show again: ${ignored.name}`);
  await screen.findByText('No device is ignored');
  expect(ignored.details.is_blacklisted).toBe(false);

  // Back to what was looked at before.
  const [, wayBack] = screen.getAllByRole('link', { name: 'Devices' });
  await person.click(wayBack as HTMLElement);
  await screen.findByRole('button', { name: 'All Devices 20' });
  // The filter chosen before the detour has to survive it.
  expect(location.hash).toMatch(/status=online$/);
});
