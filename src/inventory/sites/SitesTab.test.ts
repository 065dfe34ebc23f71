/*
 * Drives the sites tab of the running application: its side panels, tiles, saved filters and
 * stored columns. Most tests open the application on another screen first, prepare the sample
 * records or the local storage, and only then switch to the tab, so that its first questions meet
 * what was prepared. Failures are queued in `records.failures` and end when the list is emptied.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';
import { storeChoice } from '../storedView';

/**
 * The id under which the records keep the networks of Harbour Clinic, the site that the first test
 * works on.
 */
const SITE = 107_001;
const person = userEvent.setup();

// Signs out after each test, as each opens a session of its own.
afterEach(() => inject('userService').logout());

/**
 * Starts on the list of sites and not in the inventory, which leaves room for preparations before
 * `showTab`.
 */
const open = () => openApplication('owner', '/sites', { sites: 12 });
const showTab = () => {
  location.hash = '/inventory?tab=sites';
};
/** These columns come first: only what is in view is drawn. */
const storeColumns = (columns: Record<string, { filterValue?: unknown }>) =>
  localStorage.setItem(
    `tarvex.inventory.agent.columns.${inject('userService').getUserId()}`,
    JSON.stringify(columns),
  );
/**
 * The name of a row holds the text of its cells, so the site's name is matched as a part of it.
 */
const rowOf = (name: string) => screen.findByRole('row', { name: new RegExp(name) });
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

it('a routed network that comes or goes in the panel is counted in the row at once', async () => {
  const { records } = await open();
  showTab();
  // The same row is kept throughout: the count has to change in place, without a new visit to the
  // tab.
  const row = within(await rowOf('Harbour Clinic'));
  await person.click(await row.findByText('1 routed'));
  await press('Add a routed network');
  await person.type(await screen.findByLabelText(/Name/), 'Tills');
  await person.type(await screen.findByLabelText(/Network address/), '10.41.0.0');
  const dialog = within(await screen.findByRole('dialog'));
  await person.click(dialog.getByRole('button', { name: 'Add' }));
  await row.findByText('2 routed');

  // The button's name starts with the network's name and goes on after the colon, hence the
  // pattern.
  await press(/^Tills: /);
  await press('Yes, delete');
  await row.findByText('1 routed');
  // The row could be right while the network still exists, so the records are looked at as well.
  expect([...records.subnets.get(SITE).values()].map(({ name }) => name)).not.toContain('Tills');

  // Neither adding nor deleting has closed the panel; leaving for another tab does.
  expect(screen.getByRole('complementary')).toBeTruthy();
  location.hash = '/inventory?tab=devices';
  await waitFor(() => expect(screen.queryByRole('complementary')).toBeNull());
});

it('a panel that was left open waits for its own tab', async () => {
  await open();
  showTab();
  await press('Actions for Harbour Clinic');
  await screen.findByRole('complementary');
  location.hash = '/sites';
  await waitFor(() => expect(screen.queryByRole('complementary')).toBeNull());
  // Back in the inventory, but on another tab: the panel of a site must not turn up beside the
  // organizations.
  location.hash = '/inventory?tab=organizations';
  // Waits until the tab is there, or the absence checked next would prove nothing.
  await screen.findByRole('tabpanel', { name: 'Organizations' });
  expect(screen.queryByRole('complementary')).toBeNull();
});

it('nobody is warned of a large network any more once the warning was taken away', async () => {
  const { records } = await open();
  const [site] = records.sites.values();
  // Has to be set before the tab asks for its sites.
  if (site) site.settings.big_networks_alert = 'VISIBLE';
  showTab();
  const warning = 'Only a part of the network is watched';
  const [mark] = await screen.findAllByLabelText(warning);
  // The label sits deep inside a cell; the row around it has the button to click. The fallback to
  // the body is there for the type.
  const row = within(mark?.closest<HTMLElement>('[role=row]') ?? document.body);
  await person.click(row.getByText('1 attached'));
  await press('Never show this again');
  await press('Yes');
  await waitFor(() => expect(row.queryByLabelText(warning)).toBeNull());
});

it('a search that fails leaves no tile waiting, and a saved filter says when its choices are gone', async () => {
  const { records } = await open();
  records.failures.push({ path: '/search', method: 'POST', status: 500 });
  showTab();
  await screen.findByText('This table could not be loaded');
  // Looked up anew each time, because the button is named after the chosen filter once there is
  // one.
  const filters = async () => screen.findByRole('button', { name: /Saved filters|Told by/ });
  await person.click(await filters());
  await person.click(await screen.findByRole('radio', { name: /Told by text message/ }));
  // The tile gives up waiting for its count and says that there is none.
  await waitFor(async () => expect((await filters()).textContent).toContain('n/a'));
  // Stops the failure, so that trying again can succeed.
  records.failures.length = 0;
  await press('Try again');
  await screen.findByText('What was chosen is no longer there');
  // The next visit begins with what was chosen last.
  await person.click(await filters());
  // Takes the choice back, as it is stored and would otherwise still filter on a later visit.
  await person.click(await screen.findByRole('radio', { name: 'No saved filter' }));
  await rowOf('Harbour Clinic');
});

it('a chosen saved filter that could not be read is asked for again: not all sites show meanwhile', async () => {
  const { records } = await open();
  const userId = inject('userService').getUserId();
  const filters = [...records.savedFilters.get(Number(userId)).values()];
  // Looked up by name, as the id is given by the sample data.
  const savedFilter = filters.find(({ name }) => name === 'Offline bakeries')?.id ?? 0;
  storeChoice('agent', { savedFilter });
  // Opens the map in advance, under the key and with the text that the header reads when it
  // mounts.
  localStorage.setItem(`tarvex.${userId}.inventory.sites.header`, 'true');
  // Fails just the request that reads the saved filters; the search itself would work.
  records.failures.push({ path: '/graphql', sends: 'custom_filters', status: 500 });
  showTab();
  await screen.findByText('This table could not be loaded');
  // The map above the table says so, too.
  await screen.findByText('This could not be loaded');
  records.failures.length = 0;
  // The chosen filter appears by name after this, so it was read again and not dropped.
  await person.click(screen.getByTestId('tryAgainLabel'));
  await screen.findByRole('button', { name: /Offline bakeries/ });
  // Called without a choice, to leave none behind for the tests that follow.
  storeChoice('agent');
});

it('integrations have their names also when nobody tells their kinds', async () => {
  const { records } = await open();
  // An empty entry is enough to bring the column to the front, where it is drawn.
  storeColumns({ softwareIntegrations: {} });
  records.failures.push({ path: '/assets/software-integrations', method: 'GET', status: 500 });
  showTab();
  const row = within(await rowOf('Harbour Clinic'));
  await person.click(await row.findByText('IT Glue'));
  const panel = within(await screen.findByTestId('agentSoftwareIntegrationsPanel'));
  // Its documentation and its tickets are there.
  expect(await panel.findAllByText('ConnectWise')).toHaveLength(2);
  panel.getByText('Ubiquiti UniFi');
  // Without the kinds there is no such heading, but the integrations themselves are still listed
  // by name.
  expect(panel.queryByText('Ticket systems')).toBeNull();
});

it('a stored filter waits for its choices; one that names somebody who has left is dropped', async () => {
  await open();
  // Two stored filters with different fates: the keeper is unknown and the filter falls away,
  // while the integration is merely not named yet.
  storeColumns({
    'keeper.name': { filterValue: { CONTENT: { Nobody: 'gone@sample.test' } } },
    softwareIntegrations: { filterValue: { TICKETING_SYSTEM: { ZENDESK: true } } },
  });
  // Held back before the tab opens, so that the state in between can be seen for as long as the
  // test needs.
  const release = holdAnswers('software-integrations');
  showTab();
  await screen.findByRole('button', { name: 'Keeper: All' });
  // Until the names arrive the filter shows the stored id "ZENDESK"; after the release it reads
  // "Zendesk".
  await screen.findByRole('button', { name: /^Integrations: ZENDESK/ });
  release();
  await screen.findByRole('button', { name: 'Integrations: Zendesk' });
});

it('a member of a team reads why the access to a site is not theirs to manage', async () => {
  // Goes straight to the tab, as there is nothing to prepare; the sign-in as another person is
  // what matters.
  await openApplication('minion', '/inventory?tab=sites', { sites: 12 });
  await press('Actions for Harbour Clinic');
  // The reason is part of the button's name, so it is read out together with the action.
  await screen.findByRole('button', { name: /^Manage access *Only the owner/ });
});
