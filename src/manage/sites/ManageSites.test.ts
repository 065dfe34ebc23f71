/*
 * Runs the sites tab in the whole application against a sample service with eight sites, which
 * starts anew before each test. Most tests first select all eight, change them through the column
 * beside the list, and compare three things: the card with the outcome, the rows, and the records
 * of the service. Failures, lost answers and readings that never end are arranged just before the
 * press they are meant for. The last two tests cover the filters and the events by which other
 * features reach the tab.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import type { SampleService } from '../../../sample-service/service';
import { loseAnswer } from '../../../tests/support/loseAnswer';
import { openApplication } from '../../../tests/support/openApplication';
import { tellAsTexts } from '../../../tests/support/tellAsTexts';

/**
 * The one site that refuses in these tests: deleted from the service in one, failing on request in
 * another.
 */
const GONE = 107_002;
const person = userEvent.setup();
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
/**
 * Looks inside the list named "Sites" only, since an outcome card has list items too.
 */
const rows = () =>
  within(screen.getByRole('list', { name: 'Sites' }))
    .getAllByRole('listitem')
    .map((row) => row.textContent ?? '');
let service: SampleService;

beforeEach(async () => {
  // Wide enough for the column beside the list.
  Reflect.get(window, 'happyDOM').setViewport({ width: 1440, height: 900 });
  service = await openApplication('owner', '/manage?tab=agent', { sites: 8, devices: 4 });
  tellAsTexts('/graphql', 'agent_id');
});
afterEach(() => inject('userService').logout());

async function selectAll() {
  const search = await screen.findByPlaceholderText('Search by name, address, customer');
  // All eight sites match this text, which the heading with the count confirms before a test goes
  // on.
  await person.type(search, 'customer.test');
  await person.click(await screen.findByRole('checkbox', { name: 'Select all' }));
  await screen.findByRole('heading', { name: '8 sites selected' });
}

it('a change reaches all selected sites but those that refuse, which are named and stay selected', async () => {
  await selectAll();
  const gone = service.records.sites.get(GONE);
  // Removed only after it was found and selected, so the screen still offers a site that the
  // service no longer knows.
  service.records.sites.delete(GONE);

  await press('E-mail: Several values');
  const field = await screen.findByRole('textbox', { name: 'E-mail' });
  await person.type(field, 'desk');
  await press('Apply');
  await screen.findByText('Enter a complete address, like name@company.com');
  await person.type(field, '@brightwire.test');
  await press('Apply');

  const outcome = await screen.findByRole('alert', { name: '7 sites changed, 1 refused' });
  expect(outcome.textContent).toContain(`${gone?.display_name}It is no longer there`);
  // Seven of the eight rows carry the new address, yet all eight stay selected, the refused one
  // among them.
  expect(rows().filter((row) => row.includes('desk@brightwire.test'))).toHaveLength(7);
  expect(screen.getByRole('heading', { name: '8 sites selected' })).toBeTruthy();
  // The customer id must still be there: a change of the e-mail may not wipe the other fields
  // stored beside it.
  expect(service.records.sites.get(107_001)?.installation_info).toMatchObject({
    email: 'desk@brightwire.test',
    customer_id: expect.any(String),
  });
});

it('the column shows at once what was accepted, and looks again where nobody heard so', async () => {
  await selectAll();
  const change = async (former: string, address: string) => {
    await press(`E-mail: ${former}`);
    const field = await screen.findByRole('textbox', { name: 'E-mail' });
    await person.clear(field);
    await person.type(field, address);
    await press('Apply');
  };
  // The column has done its first reading by now, so the spy set next catches the one that follows
  // the change.
  await screen.findByRole('button', { name: 'E-mail: Several values' });
  const ask = vi.spyOn(graphqlHandler, 'getAgentsInformation');
  // Only one reading hangs, and later ones go through as usual. The new address can therefore
  // reach the column only from the change that was accepted.
  ask.mockReturnValueOnce(new Promise(() => {}));
  await change('Several values', 'desk@brightwire.test');
  await screen.findByRole('button', { name: 'E-mail: desk@brightwire.test' });
  // Else the reading that never ends would be the next one.
  await waitFor(() => expect(ask).toHaveBeenCalledOnce());

  // The change is made but its answer never arrives, so the screen reports a failure. The new
  // address then shows up only because the sites are read again.
  loseAnswer('POST', '/graphql');
  await change('desk@brightwire.test', 'help@brightwire.test');
  await screen.findByText('The sites were not changed');
  await press('Cancel');
  await screen.findByRole('button', { name: 'E-mail: help@brightwire.test' });
  await waitFor(() =>
    expect(rows().filter((row) => row.includes('help@brightwire.test'))).toHaveLength(8),
  );
});

it('another keeper is told to each site, and who is refused is named', async () => {
  await selectAll();
  // The path holds the id of one site, so the other seven requests succeed.
  service.records.failures.push({ path: `${GONE}/role`, status: 500 });
  await press(/^Keeper/);
  await person.click(await screen.findByRole('radio', { name: 'No keeper' }));
  const outcome = await screen.findByRole('alert', { name: '7 sites changed, 1 refused' });
  expect(outcome.textContent).toContain('Ordered failure');
  expect(service.records.sites.get(107_001)?.keeper).toBeNull();
});

it('a press on the active status offers the order, the kind and the groups', async () => {
  await selectAll();
  await press(/^Online/);
  // The first press chose the status; the second meets the active one and opens the options
  // instead.
  await press(/^Online/);
  await person.click(await screen.findByRole('radio', { name: 'Name' }));
  // The name was already the order, so choosing it again turns the direction, written as a minus
  // before the property.
  await waitFor(() => expect(location.hash).toMatch(/siteStatus=ONLINE&siteSort=-display_name$/));
  const names = rows();
  expect(names).toEqual(names.toSorted().reverse());
  await person.click(screen.getByRole('radio', { name: 'Name' }));
  // One more press turns it back: the same rows in the opposite order.
  await waitFor(() => expect(rows()).toEqual(names.toReversed()));
});

it('other features lead to the search and the filters of the tab that is shown', async () => {
  const search = await screen.findByPlaceholderText('Search by name, address, customer');
  // The listeners set React state, so the event is sent inside act to have the result drawn before
  // the next line.
  const leadTo = (event: 'ShowMobileSearch' | 'OpenFiltersList') =>
    act(() => rootScope.$broadcast(event));
  leadTo('ShowMobileSearch');
  expect(document.activeElement).toBe(search);
  leadTo('OpenFiltersList');
  // Finding the button proves that the options had opened; they must be closed before the other
  // tab is used.
  await press('Close');

  await person.click(screen.getByRole('tab', { name: 'Devices' }));
  const devices = await screen.findByPlaceholderText('Search by name, address, maker');
  leadTo('ShowMobileSearch');
  // Both tabs stay mounted, but only the one that shows may answer, or the hidden search field
  // would compete for the focus.
  expect(document.activeElement).toBe(devices);
  leadTo('OpenFiltersList');
  await screen.findByRole('button', { name: 'Search by fields', expanded: true });
});
