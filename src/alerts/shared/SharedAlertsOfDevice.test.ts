/*
 * Tests the shared alerts on a device's screen against the sample service. Before a test the
 * application opens with one site and ten devices, and goes to the alerts tab of the first device.
 * The tests act through buttons and tabs, then check both the screen and the `device` record,
 * which shows what the service has stored.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import type { Device } from '../../../sample-service/devices/devices.records';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
let service: SampleService;
let device: Device;

// The device is known once the service has its records, so the application opens on the list first
// and moves to the device by the hash.
beforeEach(async () => {
  service = await openApplication('owner', `/site/${SITE}/devices`, { sites: 1, devices: 10 });
  [device] = [...service.records.devices.of(SITE).values()] as [Device];
  location.hash = `/site/${SITE}/device/${device.id}?tab=alerts`;
});
afterEach(() => inject('userService').logout());

const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
/** Who is told of the event, by name. */
const toldOf = (event: string) =>
  within(screen.getByText(event, { selector: 'dt' }).closest('dl > div') as HTMLElement)
    .getAllByRole('listitem')
    .map(({ textContent }) => textContent)
    .join(', ');

it('shows who is told of what, as shared alerts are added and removed', async () => {
  await press('Choose alerts');
  await press('Add: Important device');
  await press('Add: Core network');
  await press('Add: New devices (off)');
  // The ids stand in the order in which the alerts were added. The wait is needed because the
  // record changes after the click.
  await waitFor(() => expect(device.event_profile_ids).toEqual([902, 904, 903]));
  await press('Close');
  // The device follows the standard profile, so the person is told as well.
  expect(toldOf('Device went offline')).toBe(
    'You, On-call mailbox, #network-alerts, <b>Door</b> signs',
  );
  expect(toldOf('Device stopped answering')).toBe('#network-alerts');
  expect(screen.getAllByText(/^is told of:/)[0]?.textContent).toContain('Sensor out of range');

  // `times: 1` refuses one request, so the first removal fails and leaves the people told as they
  // were, while the same click afterwards succeeds.
  service.records.failures.push({ path: '/event-profile/902', status: 500, times: 1 });
  await press('Remove Important device');
  await screen.findByText('The shared alert was not removed');
  expect(toldOf('Device stopped answering')).toBe('#network-alerts');
  await press('Remove Important device');
  await waitFor(() =>
    expect(screen.queryByText('Device stopped answering', { selector: 'dt' })).toBeNull(),
  );
  expect(device.event_profile_ids).toEqual([904, 903]);
  // Who removes one after another goes on with the next.
  await waitFor(() =>
    expect(document.activeElement?.getAttribute('aria-label')).toMatch(/^Remove /),
  );
});

it('does not say that nobody is told when the shared alerts could not be read', async () => {
  await screen.findByText('Device went offline', { selector: 'dt' });
  // Without `times` the failure lasts until the list is emptied below, so repeated reads fail as
  // well.
  service.records.failures.push({ path: '/event-profile', method: 'GET', status: 500 });
  await person.click(await screen.findByRole('tab', { name: 'Information' }));
  // Forgetting the loaded alerts while another tab shows makes the card depend on a new read when
  // it comes back.
  delete inject('userService').getUser().event_profiles;
  await person.click(screen.getByRole('tab', { name: 'Alerts' }));
  const again = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('Device went offline', { selector: 'dt' })).toBeNull();
  service.records.failures.length = 0;
  await person.click(again);
  await screen.findByText('Device went offline', { selector: 'dt' });
});

it('says why a site takes no further shared alert', async () => {
  const site = service.records.sites.get(SITE);
  // Fills the site with the ids 901 to 910. The alert is then added on the device, whose own list
  // is empty, and must stay so.
  if (site) site.event_profile_ids = Array.from({ length: 10 }, (_, index) => 901 + index);
  await press('Choose alerts');
  await press('Add: Configuration changes');
  await screen.findByText('Nothing was changed');
  expect(screen.getByText(/10 shared alerts already/)).toBeTruthy();
  expect(device.event_profile_ids).toEqual([]);
});
