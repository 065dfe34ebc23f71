/*
 * Runs the whole application against a sample service and checks the list of sites as a person
 * sees it: order, filters, search, refresh, failure and loss of network. Tests change
 * `service.records` or hold answers back, then act through the page or ask for a refresh, and read
 * rows, figures and the address. Most figures rest on the sample account of the owner: 12 sites,
 * of which 10 are healthy, one has issues and one is down.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import type { Site } from '../../../sample-service/sites/sites.records';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';
import { fetchAgents, fetchAgentsPolling } from '../siteLoading';

const RIVERSIDE_OFFICE = 107_002;

let service: SampleService;
const person = userEvent.setup();

const list = () => screen.getByRole('list', { name: 'Sites' });
/**
 * The text of a row is joined without spaces, hence expectations such as 'Riverside OfficeQuay
 * HospitalityOffline for 42 mins'.
 */
const rows = () =>
  within(list())
    .getAllByRole('listitem')
    .map((row) => row.textContent);
/**
 * The filters carry their count in their text, as in 'Down2', so tests look for them by the
 * beginning of the name.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Typing adds to what the box holds already; clear it first to search for something else.
 */
const find = (text: string) => person.type(screen.getByRole('searchbox'), text);

/**
 * Starts the outage 42 minutes ago, which the row then tells as 'Offline for 42 mins'.
 */
function takeDown(id: number): void {
  service.records.timeline.takeDown({ id }, { from: Date.now() - 42 * 60_000 });
}

// The session and the spies on `fetch` and `navigator.onLine` would otherwise reach into the next
// test.
afterEach(async () => {
  await inject('userService').logout();
  vi.restoreAllMocks();
});

describe('the sites of an account', () => {
  // Waiting for the count means that each test here begins with a loaded list.
  beforeEach(async () => {
    service = await openApplication('owner', '/sites');
    await screen.findByText('12 sites');
  });

  it('stand in the order of their names, and say how they are', () => {
    expect(rows().slice(0, 3)).toEqual([
      'Alder Care HomeNo organizationOffline for 17 hrs',
      'Bellevue ResidenceFerrante Bakeries6 important devices online',
      'Harbour ClinicHanse Health Group2 important devices offline',
    ]);
  });

  // Down alone gives 1 site, Down with Issues 2, and taking both away again gives all 12. With no
  // filter left, the address must lose its `status` as well.
  it('are all there again after a second press on a filter', async () => {
    await person.click(button(/^Down/));
    await screen.findByText('1 site');
    await person.click(button(/^Issues/));
    await screen.findByText('2 sites');
    await person.click(button(/^Issues/));
    await screen.findByText('1 site');
    await person.click(button(/^Down/));
    await screen.findByText('12 sites');
    await waitFor(() => expect(location.hash).toBe('#/sites'));
  });

  it('change when a refresh brings news, and rest when it brings none', async () => {
    const drawn = vi.fn();
    const observer = new MutationObserver(drawn);
    observer.observe(list(), { subtree: true, childList: true, attributes: true });
    const asked = vi.spyOn(globalThis, 'fetch');
    // The map may fetch its outlines meanwhile.
    const searches = () => asked.mock.calls.filter(([url]) => String(url).endsWith('/search'));
    // The refresh searches too, so its own requests are noted first; whatever is added to them
    // afterwards comes from the list.
    await fetchAgentsPolling();
    const ofRefresh = searches();
    // Leaves time for a late drawing or search, which an immediate check would miss.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(drawn).not.toHaveBeenCalled();
    expect(searches()).toEqual(ofRefresh);
    observer.disconnect();

    takeDown(RIVERSIDE_OFFICE);
    await fetchAgentsPolling();
    await waitFor(() =>
      expect(rows()).toContain('Riverside OfficeQuay HospitalityOffline for 42 mins'),
    );
    // One site was down before, and Riverside Office makes it two.
    expect(button(/^Down/).textContent).toBe('Down2');
  });

  // Leaving for the alerts and waiting until the list is gone makes the next visit open it anew,
  // with nothing but stored answers to start from.
  it('are not asked for again right after the first load, and show at once after a refresh', async () => {
    const openAlerts = async () => {
      location.hash = '/alerts';
      await waitFor(() => expect(screen.queryByRole('list', { name: 'Sites' })).toBeNull());
    };
    await openAlerts();
    await fetchAgents();
    // The spy is set after the first load, whose own search would otherwise be counted.
    const asked = vi.spyOn(globalThis, 'fetch');
    location.hash = '/sites';
    await screen.findByText('12 sites');
    expect(asked.mock.calls.filter(([url]) => String(url).endsWith('/search'))).toEqual([]);

    await openAlerts();
    const site = service.records.sites.get(RIVERSIDE_OFFICE) as Site;
    // A copy under a new id and a name that sorts before 'Alder Care Home', so it must become the
    // first row.
    service.records.sites.set(999, { ...site, id: 999, display_name: 'Accepted just now' });
    await fetchAgentsPolling();
    // With the answer to the list's own search held back, the 13 sites can only come from what the
    // refresh left behind.
    const release = holdAnswers('/search');
    location.hash = '/sites';
    await screen.findByText('13 sites');
    expect(rows()[0]).toMatch(/^Accepted just now/);
    await release();
  });

  // No refresh is asked for here: the reversed order is a new question, and its answer already
  // knows of the outage. The figures have to be asked for along with it, or they would still say
  // 'Down1'.
  it('agree with their figures also when another order brings the news', async () => {
    takeDown(RIVERSIDE_OFFICE);
    await person.click(button('Reverse the order'));
    await waitFor(() =>
      expect(rows()).toContain('Riverside OfficeQuay HospitalityOffline for 42 mins'),
    );
    await waitFor(() => expect(button(/^Down/).textContent).toBe('Down2'));
  });

  it('are found by text and state; the address keeps both', async () => {
    await find('kestrel');
    await screen.findByText('1 site');
    // The one site found is healthy, so adding Down leaves nothing.
    await person.click(button(/^Down/));
    await screen.findByText('No site matches');
    expect(location.hash).toBe('#/sites?search=kestrel&status=Down');
    // The figures are those of the text alone, so that the next choice is no guess.
    expect(button(/^Healthy/).textContent).toBe('Healthy1');

    await person.click(button('Show all sites'));
    await screen.findByText('12 sites');
    await waitFor(() => expect(location.hash).toBe('#/sites'));
  });

  // A refresh keeps the place because the rows still answer the same question; another order is
  // another question, and its rows start at the top.
  it('begin at the top in another order', async () => {
    const area = () => list().parentElement as HTMLElement;
    area().scrollTop = 500;
    await fetchAgentsPolling();
    expect(area().scrollTop).toBe(500);
    await person.click(button('Reverse the order'));
    await waitFor(() => expect(area().scrollTop).toBe(0));
  });

  it('ignore the answer to an earlier search that comes late', async () => {
    const release = holdAnswers('/search', 2);
    await find('kestrel');
    await waitFor(() => expect(location.hash).toContain('kestrel'));
    await person.clear(screen.getByRole('searchbox'));
    await find('linden');
    await waitFor(() => expect(rows()).toEqual([expect.stringMatching(/^Linden School/)]));
    // The same check as before the release: the late answers for 'kestrel' have now been let
    // through, and must not replace the rows for 'linden'.
    await release();
    expect(rows()).toEqual([expect.stringMatching(/^Linden School/)]);
  });

  it('say when they can not be loaded, and come back on demand', async () => {
    service.records.failures.push({ path: '/search', status: 500 });
    await find('linden');
    expect((await screen.findByRole('alert')).textContent).toContain('could not be loaded');
    // Emptied in place, since the service reads this very array.
    service.records.failures.length = 0;
    await person.click(button('Try again'));
    await screen.findByText('1 site');
    // One press must bring back both list and figures, which are two separate questions.
    await waitFor(() => expect(button(/^Healthy/).textContent).toBe('Healthy1'));
  });

  // Nobody presses 'Try again' here; the refresh alone has to mend both.
  it('come back with the next refresh, and so do the figures', async () => {
    service.records.failures.push({ path: '/search', status: 500 });
    await find('linden');
    await screen.findByText('Try again');
    service.records.failures.length = 0;
    await fetchAgentsPolling();
    await screen.findByText('1 site');
    await waitFor(() => expect(button(/^Healthy/).textContent).toBe('Healthy1'));
  });

  it('tell that they are old news once a refresh has failed', async () => {
    service.records.failures.push({ path: '/search', noAnswer: true });
    await fetchAgentsPolling();
    expect((await screen.findByTestId('status-banner')).textContent).toMatch(
      /were at \d\d:\d\d [AP]M/,
    );
    // A failed refresh must not take away the rows that are there.
    expect(rows()).toHaveLength(12);
    service.records.failures.length = 0;
    await fetchAgentsPolling();
    await waitFor(() => expect(screen.queryByTestId('status-banner')).toBeNull());
  });

  it('come back by themselves once the network does', async () => {
    // Dispatching the event doesn't change `navigator.onLine`, so the test sets both, here and
    // when the network returns.
    const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
    dispatchEvent(new Event('offline'));
    expect((await screen.findByTestId('status-banner')).textContent).toContain(
      'how the sites were last',
    );
    expect(rows()).toHaveLength(12);

    service.records.failures.push({ noAnswer: true });
    // A filter asks a new question, which fails; only failing and being offline together show this
    // placeholder.
    await person.click(button(/^Down/));
    await screen.findByText('You are offline');
    service.records.failures.length = 0;
    online.mockReturnValue(true);
    dispatchEvent(new Event('online'));
    // One row and not 12: the Down filter chosen while offline still holds.
    await waitFor(() => expect(rows()).toHaveLength(1));
    expect(screen.queryByTestId('status-banner')).toBeNull();
  });
});

// The unknown status 'Odd' is dropped and Healthy stays, which gives 10 sites. In descending order
// Bellevue Residence comes last, since Alder Care Home is offline and filtered out.
it('opens a link with filters, order and an unknown word as its sender saw it', async () => {
  await openApplication('owner', '/sites?status=Healthy&status=Odd&sort=-displayName&group=odd');
  await screen.findByText('10 sites');
  expect(rows()[0]).toMatch(/^Station Road Law Firm/);
  expect(rows()[9]).toMatch(/^Bellevue Residence/);
});

// No sites and no filters lead to the last placeholder; the hint depends on the account, the
// button is there for both.
it.each([
  ['newcomer', /^Install a collector/],
  ['minion', /^Whoever manages your team gives you sites/],
])('tells a %s how the first site comes about', async (account, hint) => {
  await openApplication(account, '/sites', { sites: 0 });
  await screen.findByText('No sites yet');
  screen.getByText(hint);
  screen.getByRole('button', { name: 'Add site' });
});
