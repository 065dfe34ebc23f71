/*
 * Opens the whole application against a simulated service and works it as a person would, by roles
 * and names. The tests look at both sides: what the page shows, and what the service's records or
 * the local storage hold afterwards. Failures are pushed into the records to refuse a given number
 * of requests, and holdAnswers keeps answers back until the function it returns is called. With
 * these two, the tests check that a change shown early is undone, kept or completed correctly.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { renewAnswers } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import { monitoringDashboards } from '@/requests/dashboards/dashboards';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { openApplication } from '../../tests/support/openApplication';
import { moveDashboard } from './list/changeDashboards';

const person = userEvent.setup();
/**
 * The key of this person's dashboards in the records, and part of the storage key for the selected
 * one.
 */
const OWNER = 71_001;
const list = () => screen.findByRole('navigation', { name: 'Dashboards' });
/**
 * Only buttons directly inside a list item count as names; the order of the result is the order on
 * the page.
 */
const names = async () =>
  [...(await list()).querySelectorAll('li > button')].map((entry) => entry.textContent);
/**
 * The button in the menu and the one that confirms in the dialog have the same name, so each is
 * looked for within its own layer.
 */
async function deleteDashboard(name: string) {
  const entries = within(await list());
  await person.click(await entries.findByRole('button', { name: `Edit dashboard: ${name}` }));
  const button = { name: 'Delete dashboard' };
  const menu = within(await screen.findByTestId('dropdown-visible'));
  await person.click(await menu.findByRole('button', button));
  await person.click(within(await screen.findByRole('dialog')).getByRole('button', button));
}

// The stored selection would otherwise decide which dashboard the next test begins with.
afterEach(async () => {
  await inject('userService').logout();
  localStorage.clear();
});

// Starts on another page, so that the records can be emptied before the dashboards are opened. The
// size of 0 at the end shows that the automatic creation does not run again after the deletion.
it('whoever has no dashboard gets exactly one, and none again after deleting it', async () => {
  const service = await openApplication('owner', '/', { sites: 1, devices: 5 });
  service.records.dashboards.get(OWNER).clear();
  location.hash = '/monitoring';
  await screen.findByRole('heading', { name: 'My Custom Dashboard' });
  expect(service.records.dashboards.get(OWNER).size).toBe(1);

  await deleteDashboard('My Custom Dashboard');
  await screen.findByText('There are no dashboards yet.');
  expect(service.records.dashboards.get(OWNER).size).toBe(0);
});

it('a refused deletion leaves the dashboard as it was; an accepted one selects the first', async () => {
  // A stored value that is no number must not stop the page: the first dashboard is expected
  // instead.
  localStorage.setItem(`tarvex.dashboard.current.${OWNER}`, '{no number');
  const service = await openApplication('owner', '/monitoring', { sites: 1, devices: 5 });
  await screen.findByRole('heading', { name: 'Core network' });
  await person.click(within(await list()).getByRole('button', { name: 'Wireless' }));
  await screen.findByRole('heading', { name: 'Wireless' });
  expect(localStorage.getItem(`tarvex.dashboard.current.${OWNER}`)).toBe('3');

  // Refuses one request only, so the first round of the loop fails with a message and the second,
  // where no message is expected, goes through.
  service.records.failures.push({ path: '/dashboard/3', status: 500, times: 1 });
  for (const told of ['The dashboard was not deleted', undefined]) {
    await deleteDashboard('Wireless');
    if (told) await screen.findByText(told);
  }
  await waitFor(async () => expect(await names()).toEqual(['Core network', 'Uplinks']));
  const entries = await list();
  // The button that had the focus is gone with its dashboard; the focus has to end up within the
  // list, not on the body.
  await waitFor(() => expect(entries.contains(document.activeElement)).toBe(true));
  await screen.findByRole('heading', { name: 'Core network' });
  expect(localStorage.getItem(`tarvex.dashboard.current.${OWNER}`)).toBe('1');
});

it('a refused order goes back and says so; an accepted one is there after a reload', async () => {
  localStorage.setItem(`tarvex.dashboard.current.${OWNER}`, '2');
  const service = await openApplication('owner', '/monitoring', { sites: 6, devices: 20 });
  const table = within(await screen.findByRole('grid', { name: 'Internet lines' }));
  const title = (name: string) => table.findByRole('columnheader', { name: new RegExp(name) });
  const sortBy = async (name: string) =>
    person.click(within(await title(name)).getAllByRole('button')[0] as HTMLElement);
  // Reads the stored sorting of one table. Columns without a sort give an empty list and vanish in
  // flatMap, so a single sorted column reads as one entry, such as "Loss under load ASC".
  const orders = () =>
    service.records.dashboards
      .get(OWNER)
      .get(2)
      ?.widgets.get(200)
      ?.configuration.columns.flatMap(({ label, sort }) => (sort ? `${label} ${sort.order}` : []));
  expect((await title('Status')).getAttribute('aria-sort')).toBe('ascending');

  // The first click is refused and the former sorting has to return; the same click is then
  // repeated and accepted.
  service.records.failures.push({ path: '/configuration/table', status: 500, times: 1 });
  await sortBy('Loss under load');
  await screen.findByText('The order was not stored');
  expect((await title('Status')).getAttribute('aria-sort')).toBe('ascending');

  await sortBy('Loss under load');
  await waitFor(() => expect(orders()).toEqual(['Loss under load ASC']));
  expect((await title('Status')).getAttribute('aria-sort')).not.toBe('ascending');
});

// Follows one move through three sources of the order: the early display, a list read while the
// move is still open, and the accepted move.
it('a dashboard that was moved shows its place once that is accepted, whatever was read before', async () => {
  await openApplication('owner', '/monitoring', { sites: 1, devices: 5 });
  const order = ['Core network', 'Uplinks', 'Wireless'];
  const expectOrder = (expected: string[]) =>
    waitFor(async () => expect(await names()).toEqual(expected));
  await expectOrder(order);
  const accept = holdAnswers('/order');
  // Moves dashboard 1 to place 2, counted from 0: it goes from first to last of the three.
  void moveDashboard(1, 2);
  await expectOrder(['Uplinks', 'Wireless', 'Core network']);
  // A list read anew while the move is held brings the former order back.
  renewAnswers([monitoringDashboards]);
  await expectOrder(order);
  // With the list requests held as well, the new order can only come from the accepted move, not
  // from a fresh reading.
  const answer = holdAnswers('/graphql');
  await accept();
  await expectOrder(['Uplinks', 'Wireless', 'Core network']);
  await answer();
  await expectOrder(['Uplinks', 'Wireless', 'Core network']);
});

// Two moves cancel each other out on the page. When the first is accepted while the second is
// still open, its order must not push the later one aside.
it('a dashboard that was moved there and back stays while the service accepts the first move', async () => {
  await openApplication('owner', '/monitoring', { sites: 1, devices: 5 });
  const order = ['Core network', 'Uplinks', 'Wireless'];
  await waitFor(async () => expect(await names()).toEqual(order));
  const acceptFirst = holdAnswers('/order', 1);
  void moveDashboard(1, 2);
  holdAnswers('/order');
  void moveDashboard(1, 0);
  // Keeps a fresh list from arriving, which could hide a wrong order. The check below therefore
  // does not wait.
  holdAnswers('/graphql');
  await acceptFirst();
  expect(await names()).toEqual(order);
});

// Creation takes several requests. When the first is refused nothing exists yet; when later ones
// are refused the table exists but lacks columns and devices, and both are added to that same
// table.
it('a table whose creation is refused on the way is completed, not created twice', async () => {
  localStorage.setItem(`tarvex.dashboard.current.${OWNER}`, '3');
  const { records } = await openApplication('owner', '/monitoring', { sites: 1, devices: 5 });
  const tables = () => [...(records.dashboards.get(OWNER).get(3)?.widgets.values() ?? [])];
  const refuse = (path: string) => records.failures.push({ path, status: 500, times: 1 });
  const press = async (name: string | RegExp) =>
    person.click(await screen.findByRole('button', { name }));

  await screen.findByText('Add the first table');
  await press(/^Network performance/);
  await press('Choose devices');
  await person.click(await screen.findByRole('checkbox', { name: /Main Gateway/ }));
  await press('Next');
  // Refuses the request for the widget itself, so no table may be left in the records.
  refuse('/dashboard/3/widget');
  await press('Create table');
  await screen.findByText('The table was not created');
  expect(tables()).toEqual([]);

  // Now the widget is accepted, but its columns and its choice of devices are refused.
  refuse('/configuration/table');
  refuse('/custom-filter');
  await press('Create table');
  // The empty table offers the same as the message about it.
  const add = async (told: string, name: string) => {
    const popup = (await screen.findByText(told)).closest('dialog') as HTMLElement;
    await person.click(within(popup).getByRole('button', { name }));
  };
  await add('“Network performance” has no columns yet', 'Choose columns');
  await press('Show 9 columns');
  await add('“Network performance” has no devices yet', 'Choose devices');
  await press('Done');
  // The list must match in length too, so a second table would fail here.
  await waitFor(() =>
    expect(tables()).toMatchObject([
      {
        configuration: { type: 'DEVICE_NETWORK_PERFORMANCE' },
        custom_filter_id: expect.any(Number),
      },
    ]),
  );
});

// Begins on the account page so that the failures are in place before the dashboards are asked
// for. An error with a way to try again has to appear, not the message for an empty list.
it('dashboards that could not be read are not told to be missing', async () => {
  const service = await openApplication('owner', '/account', { sites: 1, devices: 5 });
  service.records.failures.push({ path: '/graphql', status: 500, times: 3 });
  location.hash = '/monitoring';
  await person.click(await screen.findByRole('button', { name: 'Try again' }));
  expect(screen.queryByText('There are no dashboards yet.')).toBeNull();
});
