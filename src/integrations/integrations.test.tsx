/*
 * Opens the integrations page with one site and one device and checks what it offers: connected
 * marks, a failed read of them, the phone app, services named by the deployment, and what is
 * hidden by rights or settings. Spies are undone and the user is logged out after each test;
 * changes to the shared settings object are put back in the tests themselves.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { rulesPresentationHandler } from '@/requests/account/userHandlers';
import { openApplication } from '../../tests/support/openApplication';

const person = userEvent.setup();
const open = (account = 'owner') =>
  openApplication(account, '/integrations', { sites: 1, devices: 1 });
const group = (name: string) => screen.findByRole('region', { name });

afterEach(async () => {
  vi.restoreAllMocks();
  await inject('userService').logout();
});

it('tells what is connected, and leads to where it is set up', async () => {
  await open();
  const telegram = await within(await group('Messages')).findByRole('button', { name: /Telegram/ });
  expect(telegram.textContent).toContain('Connected');
  await person.click(telegram);
  await screen.findByRole('dialog', { name: 'Add a Telegram chat' });
});

it('offers all services also while nobody can say which are connected', async () => {
  const service = await openApplication('owner', '/sites', { sites: 1, devices: 1 });
  const { failures } = service.records;
  // Set before the address changes, so that the page's first read already fails.
  failures.push({ path: '/documentation-system', status: 500 });
  location.hash = '/integrations';
  await screen.findByText('What is connected could not be read');
  // A function, as the button is looked up anew after the retry rather than read from an old
  // element.
  const glue = () => screen.findByRole('button', { name: /^IT Glue/ });
  expect((await glue()).textContent).not.toContain('Connected');
  // Emptied in place, because this is the very array within the service's records; the retry then
  // gets its answer.
  failures.length = 0;
  await person.click(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(async () => expect((await glue()).textContent).toContain('Connected'));
  expect(screen.queryByText('What is connected could not be read')).toBeNull();
});

it('sends people to a browser who are in the phone app', async () => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('TarvexTestBrowser');
  await open();
  await person.click(await screen.findByRole('button', { name: /Telegram/ }));
  await screen.findByText(/Services are connected in a browser/);
  expect(location.hash).toContain('/integrations');
});

it('names the services of the deployment, which open elsewhere', async () => {
  settings.OTHER_SERVICES = [
    { name: 'Portwatch', words: 'Remote help', address: 'https://portwatch.example/' },
  ];
  // Returning null keeps a real window from opening; the test needs only the arguments of the
  // call.
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  await open();
  await person.click(await screen.findByRole('button', { name: /Portwatch/ }));
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith('https://portwatch.example/', '_blank', 'noopener'),
  );
  settings.OTHER_SERVICES = [];
});

it.each([
  ['the deployment knows no such service', '', true],
  ['they are not included', '/dtools/', false],
])('offers no planned projects where %s', async (_why, address, can_see_dtools) => {
  // Kept for the last line: restoring mocks undoes spies, not a plain assignment to settings.
  const { DTOOLS_API } = settings;
  settings.DTOOLS_API = address;
  vi.spyOn(rulesPresentationHandler, 'getPresentationRules').mockResolvedValue({
    dashboard: { can_see_dtools },
  });
  await open();
  // Waits until the groups are drawn; otherwise Projects would be absent simply because the page
  // is still loading.
  await group('Messages');
  expect(screen.queryByRole('region', { name: 'Projects' })).toBeNull();
  settings.DTOOLS_API = DTOOLS_API;
});

it('whoever may only see scripts begins with them', async () => {
  vi.spyOn(rulesPresentationHandler, 'getPresentationRules').mockResolvedValue({
    side_menu: { can_see_external_integrations: false },
  });
  await open();
  // The address was opened without a tab, so the page itself must have chosen the scripts.
  await waitFor(() => expect(location.hash).toContain('tab=scripted_integrations'));
  await screen.findByPlaceholderText(/Search/);
});
