/*
 * Runs the served table as a page uses it, with a router, side panels, popups and a question
 * answered from an array in memory. Tests open the page with parameters of the address, act as
 * people do, and check the rows, the address and the views that were asked for. The array, the
 * rule for refusals, the record of questions and the router are shared by the tests, so they are
 * set anew or cleared around each one.
 */
import { act, cleanup, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {
  hashLocationPlugin,
  type ReactStateDeclaration,
  servicesPlugin,
  UIRouter,
  UIRouterReact,
  UIView,
} from '@uirouter/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { question } from '@/api/question';
import { changeAnswers } from '@/api/sessionAnswers';
import { sessionLifetime } from '@/platform/lifetime';
import '@/kit/kit.texts';
import { globalLoaderService } from '@/kit/layers/globalLoaderService';
import { Layers } from '@/kit/layers/Layers';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { registerServices } from '@/platform/injector';
import { viewInAddress } from '../inAddress';
import { SidePanelProvider } from '../sidePanel/SidePanelProvider';
import { useRowPanels } from '../sidePanel/useRowPanels';
import { DeleteSelected } from './DeleteSelected';
import { type ServedColumn, ServedTable } from './ServedTable';
import { type ListView, PAGE_SIZE, useServedList } from './useServedList';
import { useViewInAddress } from './useViewInAddress';

interface Site {
  id: number;
  name: string;
}

let sites: Site[];
/**
 * A test replaces this to choose which views fail.
 */
let refuses: (view: ListView) => boolean;
const asked = vi.fn<(view: ListView) => void>();
const searchedSites = question('searchedSites', async (_lifetime, view: ListView) => {
  // Noted before it may fail, so refused questions are recorded too.
  asked(view);
  if (refuses(view)) throw new Error('The service is away');
  const found = sites.filter(({ name }) => name.includes(view.text));
  // Pages count from 0 here: with 100 rows a page, page 2 starts at 200 and holds the last 50 of
  // 250 sites.
  const from = view.page * PAGE_SIZE;
  // One of them can't be read.
  const rows = [...found.slice(from, from + PAGE_SIZE), null as unknown as Site];
  // The count is that of all sites found, not of the rows on this page, as the number of pages
  // follows from it.
  return { rows, count: found.length };
});

const columns: ServedColumn<Site>[] = [
  { id: 'name', title: 'Site', value: ({ name }) => name },
  { id: 'details', title: '', cell: (site) => <Details site={site} /> },
];

function Details({ site: { id, name } }: { site: Site }) {
  const { open } = useRowPanels();
  return (
    <button type="button" onClick={() => open('DETAILS', id, `Details of ${name}`)}>
      Show {name}
    </button>
  );
}

/**
 * Site 1 is always refused, so one deletion can have both a success and a failure.
 */
async function remove({ id }: Site) {
  if (id === 1) throw new Error('In use');
  sites = sites.filter((site) => site.id !== id);
}

function Sites() {
  const list = useServedList(searchedSites, { view: useViewInAddress() });
  return (
    <>
      <ServedTable
        aria-label="Sites"
        list={list}
        columns={columns}
        openRow={useRowPanels().openRow}
        actions={
          <DeleteSelected
            list={list}
            remove={remove}
            asks={{ title: 'Delete these sites?' }}
            done="OUTCOME.SITES_CHANGED"
            refused="OUTCOME.SITES_NOT_CHANGED"
            nameOf={({ name }) => name}
            renews={[searchedSites]}
          />
        }
      />
      <output>{list.selected.map(({ name }) => name).join()}</output>
      <button type="button" onClick={list.askAgain}>
        Refresh
      </button>
    </>
  );
}

registerServices({ tvxPopup: () => tvxPopup, globalLoaderService: () => globalLoaderService });
const person = userEvent.setup();
let router: UIRouterReact;

async function open(params = {}) {
  router = new UIRouterReact();
  router.plugin(servicesPlugin);
  router.plugin(hashLocationPlugin);
  const state: ReactStateDeclaration = {
    name: 'sites',
    url: '/sites?search&filter&sort&page',
    params: viewInAddress,
    component: Sites,
  };
  router.stateRegistry.register(state);
  // The state is entered before anything is rendered, so the list reads its first view from these
  // parameters.
  await router.stateService.go('sites', params);
  render(
    <UIRouter router={router}>
      <SidePanelProvider>
        <UIView />
      </SidePanelProvider>
      <Layers />
    </UIRouter>,
  );
}

const press = (name: string) => person.click(screen.getByRole('button', { name }));
const tick = (name: string) =>
  person.click(screen.getByRole('checkbox', { name: `Select ${name}` }));
const selected = () => document.querySelector('output')?.textContent;

beforeEach(() => {
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(500);
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(800);
  // 250 sites make three pages. The dot ends each name, so that a search within a text for "Site
  // 1." does not also match "Site 10.".
  sites = Array.from({ length: 250 }, (_, index) => ({ id: index, name: `Site ${index}.` }));
  refuses = () => false;
  asked.mockClear();
});
afterEach(() => {
  cleanup();
  // Each test opens a router of its own; a former one would go on following the address.
  router.dispose();
  // What was answered is kept for a session.
  sessionLifetime.end();
  vi.restoreAllMocks();
});

it('keeps ticks from page to page, until something else is searched', async () => {
  await open();
  await screen.findByText('Site 0.');
  await tick('Site 0.');
  await press('Next page');
  await screen.findByText('Site 100.');
  await tick('Site 100.');
  expect(selected()).toBe('Site 0.,Site 100.');

  // What an action has changed in them is changed on all pages.
  const rename = (site: Site) => site && { ...site, name: `New ${site.name}` };
  // The change reaches the tick of the first page although the second is shown. `rename` hands the
  // unreadable null row back as it is.
  act(() => changeAnswers(searchedSites, ({ rows, count }) => ({ rows: rows.map(rename), count })));
  await waitFor(() => expect(selected()).toBe('New Site 0.,New Site 100.'));

  // From here on only the questions of the search are counted.
  asked.mockClear();
  // The browser's own search would only look at this page.
  await person.keyboard('{Control>}f{/Control}24');
  await screen.findByText('Site 24.');
  // The lists must be equally long, so typing two characters may ask only once. The page is back
  // at 0, although the second was shown.
  expect(asked.mock.calls).toMatchObject([[{ text: '24', page: 0 }]]);
  expect(selected()).toBe('');
  await waitFor(() => expect(location.hash).toBe('#/sites?search=24'));
});

it('what could not be deleted is named above the rows and stays selected; the panel of what has gone is closed', async () => {
  await open();
  await screen.findByText('Site 0.');
  await press('Show Site 0.');
  const row = screen.getByRole('row', { name: /Site 0\./ });
  expect(row.className).toContain('open');
  screen.getByText('Details of Site 0.');
  await tick('Site 0.');
  await tick('Site 1.');
  await press('Delete');
  await press('Yes, delete');
  const refused = await screen.findByRole('alert');
  expect(refused.textContent).toContain('Site 1.');
  expect(selected()).toBe('Site 1.');
  expect(screen.queryByText('Details of Site 0.')).toBeNull();
  // The row goes only when the list has been asked for again, which is later than the outcome
  // above it.
  await waitFor(() => expect(screen.queryByText('Site 0.')).toBeNull());
});

it('a search that finds nothing is named, also beside filters', async () => {
  // The question above looks at the text and the page but not at filters, so it is "Nowhere" alone
  // that finds nothing.
  await open({ search: 'Nowhere', filter: ['name:Site'] });
  await screen.findByText('Nothing found for “Nowhere”');
  screen.getByRole('button', { name: 'No longer filter by Site' });
});

it('two quick presses on a title ask once', async () => {
  await open();
  await screen.findByText('Site 0.');
  asked.mockClear();
  const title = within(screen.getByRole('columnheader', { name: /Site/ })).getByRole('button');
  await person.dblClick(title);
  await waitFor(() => expect(asked).toHaveBeenCalled());
  // Exactly one question is expected, so one for the order between the two presses would fail
  // this.
  expect(asked.mock.calls).toMatchObject([[{ sortBy: [{ id: 'name', desc: true }] }]]);
});

it('each page is a place of its own for the back button', async () => {
  await open();
  await screen.findByText('Site 0.');
  await press('Page 2');
  await screen.findByText('Site 100.');
  await press('Page 3');
  await screen.findByText('Site 200.');
  // The address counts pages from 1 and the view from 0: `page=3` is asked for as page 2.
  await waitFor(() => expect(location.hash).toBe('#/sites?page=3'));
  expect(document.activeElement).toBe(screen.getByTestId('currentPage'));
  // One step back leads to page 2 and not to the first, since each press made its own entry in the
  // history.
  history.back();
  await screen.findByText('Site 100.');
  expect(screen.getByTestId('currentPage').textContent).toBe('2');
});

it('a page that fails keeps the way to the others; rows that fail to renew stay', async () => {
  // Page 1 of the view is the one that people press as "Page 2".
  refuses = ({ page }) => page === 1;
  await open();
  await screen.findByText('Site 0.');
  await press('Page 2');
  await screen.findByText('This table could not be loaded');
  // The failed page brought no count, yet the other pages must still be on offer.
  await press('Page 3');
  await screen.findByText('Site 200.');

  // Now the page on show fails as well, but its rows were already answered once and must remain
  // beside the message.
  refuses = () => true;
  await press('Refresh');
  await screen.findByText('These rows could not be renewed');
  screen.getByText('Site 200.');
});

it('opens a link to what is no longer there: the last page, without the rules of lost columns', async () => {
  // 250 sites have no ninth page, and no column is called `owner`.
  await open({ page: '9', filter: ['owner:me'], sort: ['owner'] });
  await screen.findByText('Site 200.');
  expect(screen.getByTestId('currentPage').textContent).toBe('3');
  // Only the last question is checked: it has neither the filter nor the order by `owner`, and
  // asks for page 2, the third and last.
  expect(asked).toHaveBeenLastCalledWith({ text: '', filters: [], sortBy: [], page: 2 });
  // The lost rules leave the address, while `page=9` stays in it even though the third page is
  // shown.
  await waitFor(() => expect(location.hash).toBe('#/sites?page=9'));
});
