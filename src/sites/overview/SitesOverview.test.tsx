/*
 * Opens the whole application on a sample service and uses the overview as a person does. Each
 * test starts with 12 sites in the list. Some then press buttons; others change the service's
 * records and call `fetchAgentsPolling`, so that the list has to follow. Logging out and clearing
 * the local storage afterwards keeps a stored order from reaching the next test.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';
import { fetchAgentsPolling } from '../siteLoading';

let service: SampleService;
const person = userEvent.setup();

/**
 * Throws while the list has no items, so an empty list is checked by its message instead.
 */
const rows = () =>
  within(screen.getByRole('list', { name: 'Sites' }))
    .getAllByRole('listitem')
    .map((row) => row.textContent ?? '');
const button = (name: string | RegExp) => screen.getByRole('button', { name });

beforeEach(async () => {
  service = await openApplication('overview', '/overview');
  await screen.findByText('12 sites');
});
afterEach(async () => {
  await inject('userService').logout();
  localStorage.clear();
  vi.restoreAllMocks();
});

it('has figures, list and message that agree, whatever is shown', async () => {
  const names = ['Healthy', 'Issues', 'Down'];
  // The figure follows the name directly in the button's text: "Healthy10" gives 10.
  const figure = (name: string) =>
    Number(button(RegExp(`^${name}`)).textContent?.slice(name.length));
  expect(names.map(figure)).toEqual([10, 1, 1]);
  // The first press narrows the list from everything to this state alone; the later ones add a
  // state or take it away.
  await person.click(button(/^Down/));
  const shown = new Set(['Down']);
  expect(rows()).toHaveLength(1);
  // Every other mix, one press apart.
  for (const name of ['Healthy', 'Down', 'Issues', 'Healthy', 'Down', 'Issues', 'Down']) {
    // From Down alone the presses lead to 11, 10, 11, 1, 2, 1 and finally 0 sites.
    await person.click(button(RegExp(`^${name}`)));
    // `delete` returns false where the name was not in the set, and then it is added: `shown`
    // toggles just as the button does.
    if (!shown.delete(name)) shown.add(name);
    // The figures are read again after each press and must still count the states that are not
    // shown.
    const expected = names.reduce((sum, one) => sum + (shown.has(one) ? figure(one) : 0), 0);
    await screen.findByText(expected === 1 ? '1 site' : `${expected} sites`);
    if (expected > 0) expect(rows()).toHaveLength(expected);
    else expect(screen.getByText('Nothing is chosen')).toBeDefined();
  }
});

it('remembers the order for the next session; a new one keeps the direction, the same one turns it round', async () => {
  const choose = async (label: string) => {
    await person.click(screen.getByTestId('sortMenu'));
    await person.click(screen.getByRole('radio', { name: label }));
  };
  // Goes to another order first, so that choosing the name is a change of order and not yet a turn
  // of its direction.
  await choose('Creation date');
  await choose('Name');
  await waitFor(() => expect(rows()[0]).toMatch(/^Station Road Law Firm/));
  await choose('Name');
  await waitFor(() => expect(rows()[0]).not.toMatch(/^Station Road Law Firm/));
  await choose('Name');
  await waitFor(() => expect(rows()[0]).toMatch(/^Station Road Law Firm/));

  // The local storage is left alone here, as the next session has to find the order in it.
  await inject('userService').logout();
  await openApplication('overview', '/overview');
  await screen.findByText('12 sites');
  expect(rows()[0]).toMatch(/^Station Road Law Firm/);
  await choose('keeper');
  // Grouped by keeper, the list also has rows for headings; the first is the one for sites without
  // a keeper.
  await waitFor(() => expect(rows()[0]).toBe('No Keeper'));
});

it('starts by name where the stored order is not offered any more', async () => {
  // The key contains the user's id, which is read before the logout.
  const stored = `tarvex.user${inject('userService').getUserId()}.agent`;
  await inject('userService').logout();
  // Written between the sessions, so that the application finds it when it opens.
  localStorage.setItem(
    `${stored}_sorting_options`,
    '{"orderBy":"activeChat.status","reverse":"-"}',
  );
  localStorage.setItem(`${stored}_grouping_options`, 'null');
  await openApplication('overview', '/overview');
  await screen.findByRole('button', { name: 'Sort by name' });
});

it('follows each refresh: sites that are gone or out of time, one that its customer has suspended', async () => {
  // One site goes offline under a support licence, one expires and one is deleted. The offline one
  // stays in the list, so 12 become 10.
  const [first, second, third] = [...service.records.sites.values()];
  Object.assign(second?.status ?? {}, { value: 'OFFLINE' });
  Object.assign(second?.licence ?? {}, { type: 'NORBEK_SUPPORT', is_suspended: true });
  Object.assign(third?.access_right ?? {}, { mode: 'EXPIRED' });
  service.records.sites.delete(first?.id ?? 0);
  await fetchAgentsPolling();
  await screen.findByText('10 sites');
  // The text of a row runs together without spaces. The reason comes with a request of the row's
  // own, later than the list, hence the wait.
  await waitFor(() =>
    expect(rows()).toContain('Riverside OfficeQuay HospitalitySuspended by the customer'),
  );
});

it('puts sites under their keeper also where only its name comes with them', async () => {
  for (const site of service.records.sites.values()) {
    // Takes effect even where a plain assignment would not, as with a property that only has a
    // getter.
    Object.defineProperty(site, 'roles', { value: [] });
  }
  await fetchAgentsPolling();
  await person.click(screen.getByTestId('sortMenu'));
  await person.click(screen.getByRole('radio', { name: 'keeper' }));
  const kept = [...service.records.sites.values()].find(({ keeper }) => keeper);
  expect(kept).toBeDefined();
  // `toContain` compares whole entries, so this finds the heading with the keeper's name and not a
  // site's row that merely includes it.
  await waitFor(() => expect(rows()).toContain(kept?.keeper?.name));
});

it('leads to the sites that were only offered, and opens none of them', async () => {
  const offers = await screen.findByRole('link', { name: /offered to you/ });
  expect(offers.getAttribute('href')).toMatch(/shared-with-you$/);
  const offered = [...service.records.sites.values()].find(
    ({ access_right }) => access_right.status === 'PROPOSED',
  );
  // Goes straight to the address of an offered site, past the list; a dialog has to answer instead
  // of the site.
  location.hash = `/site/${offered?.id}`;
  const popup = await screen.findByRole('dialog', { name: 'This site is not available' });
  await person.click(within(popup).getByRole('button'));
  // Once the dialog is closed, the overview is still there with its rows.
  expect(rows()).toHaveLength(12);
});
