/*
 * Opens the whole application on a sample service, works it through its buttons, lists and popups,
 * and checks the service's records as well as the screen. Sites are connected and taken off,
 * colleagues change boards in between, and answers fail or get lost. A prepared answer has to be
 * put into `records.failures` before the step that meets it. Changes by colleagues are written
 * straight into the records, so the page doesn't know of them yet.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { loseAnswer } from '../../../tests/support/loseAnswer';
import { openApplication } from '../../../tests/support/openApplication';

const person = userEvent.setup();
/**
 * Waits for the button, so steps can follow one another directly. It fails if several buttons
 * match, so the names have to be exact enough.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

// Each test opens the application anew, so the session before it is ended first.
afterEach(() => inject('userService').logout());

it('sites get a board for their tickets, and leave it again', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=contact_channels', {
    sites: 8,
    devices: 1,
  });
  // A function, so each check reads the records as they are by then.
  const boards = () => records.boards.get(OWNER_ID).get('connectwise');
  await press('Change how ConnectWise is connected');
  await person.click(await screen.findByRole('tab', { name: 'Sites' }));
  // One that is gone in the ticket system lets go of its sites.
  await screen.findByText('A board is gone in the ticket system');
  await press('OK');
  // The records change some time after the click, so this is tried until no deleted board is left.
  await waitFor(() => expect(boards().some(({ status }) => status === 'deleted')).toBe(false));

  // Keeps the search for names inside this list, since the form names the ticked sites too.
  const free = within(await screen.findByRole('region', { name: 'Sites without a board' }));
  await person.click(await free.findByLabelText('Old Mill Bakery'));
  await person.click(free.getByLabelText('Northgate Dental Practice'));
  // What was chosen for a board waits there while people look at another one.
  await press(/^Harbour Group ?Not set up/);
  await person.click(await screen.findByLabelText('Site of the company'));
  await person.click(await screen.findByRole('radio', { name: 'Warehouse' }));
  await press(/^Kestrel Hotels ?Not set up/);
  // The form is mounted anew for each board, so 'Warehouse' can come back only from the choices
  // kept by uid in `BoardsAndSites`.
  await press(/^Harbour Group ?Not set up/);
  await screen.findByText('Warehouse');
  await press(/^Kestrel Hotels ?Not set up/);
  await screen.findByText('Agreement');
  // The only site and agreement of this company need no choosing.
  records.failures.push({ path: '/agent/107005/board', method: 'POST', status: 500, times: 1 });
  // The failure is set for a single request about site 107005. This press therefore connects
  // 107004 alone, and the next one adds the other.
  await press('Allow');
  await screen.findByText(/^Northgate Dental Practice: /);
  const connected = () => boards().find(({ uid }) => uid === '502_7_9');
  // Arrays are compared in full here, so 107005 mustn't be on the board yet, while further details
  // would be let through.
  expect(connected()).toMatchObject({
    agents: [107_004],
    details: { site: 'Head office', agreement: 'Care 24', closed_status: { id: 33 } },
  });
  // What was refused is still ticked.
  await press('Allow');
  await waitFor(() => expect(connected()?.agents).toEqual([107_004, 107_005]));

  // Listening starts before the removal, as an event sent earlier would be missed.
  const told = vi.fn();
  rootScope.$on('agentRemovedFromBoardEvent', told, sessionLifetime.signal);
  await press('2 sites, Kestrel Hotels');
  await press('Take Old Mill Bakery off the board');
  await press('Yes, take it off');
  await waitFor(() => expect(connected()?.agents).toEqual([107_005]));
  // Waited for separately: the record can change before the page hears of it and sends the event.
  await waitFor(() => expect(told).toHaveBeenCalled());
  expect(told).toHaveBeenCalledWith({
    agentId: 107_004,
    board: expect.objectContaining({ uid: '502_7_9' }),
  });
  // Several buttons may be called Close, which `press` wouldn't accept, so the last one in the
  // document is taken.
  await person.click(screen.getAllByRole('button', { name: 'Close' }).at(-1) as HTMLElement);

  // A board that is set up stays as it is.
  const harbour = () => boards().find(({ uid }) => uid === '501_7_9');
  // The details are copied, because the record itself might be changed in place and would then be
  // compared with itself.
  const before = { name: harbour()?.name, details: { ...harbour()?.details } };
  // Taken off the other board above, the site is free again and can be ticked.
  await person.click(await free.findByLabelText('Old Mill Bakery'));
  await press(/^Harbour Group ?Head office/);
  await press('Allow');
  await waitFor(() => expect(harbour()?.agents).toContain(107_004));
  expect(harbour()).toMatchObject(before);
});

it('a site stays on the board of a colleague, and a company without sites is told of', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=contact_channels', {
    sites: 8,
    devices: 1,
  });
  const boards = () => records.boards.get(OWNER_ID).get('connectwise');
  // Gives the uids of the boards that hold a site: ['501_7_9'] for one board, [] for none. A site
  // left on two boards would show up as two uids.
  const boardsOf = (site: number) =>
    boards().flatMap(({ uid, agents }) => (agents.includes(site) ? uid : []));
  await press('Change how ConnectWise is connected');
  await person.click(await screen.findByRole('tab', { name: 'Sites' }));
  await press('OK');
  const free = within(await screen.findByRole('region', { name: 'Sites without a board' }));
  await person.click(await free.findByLabelText('Northgate Dental Practice'));

  // The company has null for its sites and an empty list of agreements. An entry with status 200
  // replaces an answer instead of making it fail.
  const company = { sites: null, agreements: [], boardStatuses: [{ id: 33, name: 'Closed' }] };
  records.failures.push({ path: '/board/503/details', status: 200, body: company });
  await press(/^Lakeview School ?Not set up/);
  await screen.findByLabelText('Site of the company');
  await press('Allow');
  await screen.findByText(/has none for this customer/);
  // The press on Allow ended in a message, and no board has taken the site.
  expect(boardsOf(107_005)).toEqual([]);

  // The page has read the boards before this, so the site is still ticked there while the records
  // already have it on another board.
  boards()
    .find(({ uid }) => uid === '501_7_9')
    ?.agents.push(107_005);
  await press(/^Kestrel Hotels ?Not set up/);
  await screen.findByText('Head office');
  await press('Allow');
  await screen.findByText(/^Northgate Dental Practice: This has changed/);
  // The colleague's board keeps the site and Kestrel Hotels doesn't get it. The list of free sites
  // then drops it as well.
  expect(boardsOf(107_005)).toEqual(['501_7_9']);
  await waitFor(() => expect(free.queryByLabelText('Northgate Dental Practice')).toBeNull());

  // Nor does it leave another one that the colleague has put it on since.
  await press('3 sites, Harbour Group');
  // With the popup still open on 3 sites, the site moves to another board behind its back.
  for (const board of boards()) board.agents = board.agents.filter((id) => id !== 107_005);
  boards()
    .find(({ uid }) => uid === '502_7')
    ?.agents.push(107_005);
  await press('Take Northgate Dental Practice off the board');
  await press('Yes, take it off');
  // The row counts 2 now although this removal didn't cause it. The site stays where the colleague
  // put it, and the popup has closed.
  await screen.findByRole('button', { name: '2 sites, Harbour Group' });
  expect(boardsOf(107_005)).toEqual(['502_7']);
  expect(screen.queryByRole('button', { name: /off the board$/ })).toBeNull();
});

it('the settings of a site lead to its board, also for whom the alert settings are closed', async () => {
  // The address names the ticket system, so the dialog opens without a press on Change.
  const { records } = await openApplication(
    'director',
    '/site/107002/settings?ticketingSystem=connectwise',
    { sites: 3, devices: 1 },
  );
  const board = () =>
    records.boards
      .get(OWNER_ID)
      .get('connectwise')
      .find(({ uid }) => uid === '501_7_9');
  const sites = { name: 'Sites on the board Harbour Group' };
  await screen.findByRole('dialog', sites);
  // The dialog lists the open site alone, yet the button counts all that are on the board.
  await press('Take all 2 sites off');
  await screen.findByText('Take all 2 sites off the board?');
  // A colleague puts a third one there, so nobody knows of it here.
  board()?.agents.push(107_003);
  await press('Yes, take them off');
  await waitFor(() => expect(screen.queryByRole('dialog', sites)).toBeNull());
  // The question spoke of 2 sites and the board had 3 by then, so none were taken off.
  expect(board()?.agents).toHaveLength(3);
  // Opened again, the popup starts from a fresh board and counts 3.
  await press('Change');
  await press('Take all 3 sites off');
  // They are off, though nobody hears so.
  loseAnswer('DELETE', '/board/501_7_9');
  await press('Yes, take them off');
  await screen.findByText('The board has no sites now');
  // The removal did happen and just its answer was lost. The page still has to say that the board
  // is empty and close the dialog.
  expect(board()?.agents).toEqual([]);
  await waitFor(() => expect(screen.queryByRole('dialog', sites)).toBeNull());
});

it('the board of a site lists it, also when nothing is told of its sites', async () => {
  const { records } = await openApplication('owner', '/site/107002/settings', {
    sites: 3,
    devices: 1,
  });
  // This board comes without `agents`, so the row of the site can come only from `onlySiteId`.
  const board = { uid: '501_7_9', name: 'Harbour Group', status: 'active' };
  const body = { connectwise: [board] };
  records.failures.push({ path: '/ticketing-system/agent/107002/board', status: 200, body });
  location.hash = '/site/107002/settings?ticketingSystem=connectwise';
  const sites = within(await screen.findByRole('dialog', { name: /^Sites on the board/ }));
  // The lookahead passes over names that begin with "Take all", so the button in the row is meant.
  await sites.findByRole('button', { name: /^Take (?!all).* off the board$/ });
  // With no ids known the count is 0, and the text names no number.
  await press('Take all sites off');
  await screen.findByText('Take all sites off the board?');
});
