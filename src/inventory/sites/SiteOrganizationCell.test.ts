/*
 * Runs the whole application and assigns organizations to sites through the dialog, as a person
 * would. The sample records stand in for the server: the test changes them behind the
 * application's back and reads them to see what was really saved. It goes through one assignment
 * that works and one that comes too late.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const person = userEvent.setup();

// Signs out, so that the session does not reach into another test.
afterEach(() => inject('userService').logout());

it('a site is assigned to any organization, but not to one that the search hides, nor away from a colleague’s', async () => {
  const { records } = await openApplication('owner', '/sites', { sites: 3 });
  // Done before the tab opens, so that its search already finds three sites without an
  // organization.
  for (const site of records.sites.values()) site.organization_id = null;
  // Columns out of sight are not drawn.
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(4000);
  location.hash = '/inventory?tab=sites';
  const [button] = await screen.findAllByRole('button', { name: 'Assign' });
  if (button) await person.click(button);

  const dialog = within(await screen.findByRole('dialog'));
  const search = dialog.getByPlaceholderText('Search by name or ID');
  const assign = dialog.getByRole('button', { name: 'Assign' });
  // The button is switched off by `aria-disabled`, so the plain `disabled` attribute would tell
  // nothing.
  const isOff = () => assign.getAttribute('aria-disabled') === 'true';
  // Beyond the first hundred.
  await person.type(search, 'ZURICH museum');
  // `findByRole` fails on several matches, so the search has to leave exactly one organization.
  await person.click(await dialog.findByRole('radio'));
  expect(isOff()).toBe(false);
  await person.clear(search);
  await person.type(search, 'alpine');
  // The chosen organization is out of sight now and must not be assigned unseen.
  expect(isOff()).toBe(true);
  await person.clear(search);
  // Nothing is chosen anew: with the search cleared, the former choice counts again.
  await person.click(assign);

  const names = () => [...records.sites.values()].map(({ organization }) => organization?.name);
  // First the records, then the table: saved and shown are two things.
  await waitFor(() => expect(names()).toContain('Zurich Museum Trust'));
  await screen.findByText('Zurich Museum Trust');

  // A colleague is faster with the next one.
  const [next] = await screen.findAllByRole('button', { name: 'Assign' });
  if (next) await person.click(next);
  const late = within(await screen.findByRole('dialog', { name: /^Assign ./ }));
  await person.type(late.getByPlaceholderText('Search by name or ID'), 'ZURICH museum');
  await person.click(await late.findByRole('radio'));
  const [theirs = 0] = records.organizations.keys();
  // `??=` leaves the first site with its organization and fills in just those that have none.
  for (const site of records.sites.values()) site.organization_id ??= theirs;
  await person.click(late.getByRole('button', { name: 'Assign' }));
  await screen.findByText(/was not assigned/);
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await screen.findByText(records.organizations.get(theirs)?.name ?? '');
  // Still one: the late attempt has not overwritten the colleague's choice.
  expect(names().filter((name) => name === 'Zurich Museum Trust')).toHaveLength(1);
});
