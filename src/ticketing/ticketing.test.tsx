/*
 * Plays through connecting, changing and removing ticket systems as the owner of an account, with
 * the whole application running against a sample service. Each test opens the application first
 * and gets the service's records back; through them it makes requests fail, plays a colleague's
 * changes and checks what was stored. ConnectWise is connected from the start, as channel 307.
 * Steps wait with findBy or waitFor, because dialogs and stored data follow their requests with a
 * delay, so the order of the lines matters.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { store } from '@/domain/core/store';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../sample-service/accounts/people';
import { ask } from '../../sample-service/core/askAs';
import { ticketsOf } from '../../sample-service/tickets/ticketsOf';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { openApplication } from '../../tests/support/openApplication';

const person = userEvent.setup();
/**
 * Waits until the button is there, then clicks it. A second button that matches fails the test, so
 * buttons that occur in several dialogs are looked up within their dialog instead.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
/**
 * Binds the queries to one dialog. It has to be called again for each step, as the dialog of the
 * next step has another name.
 */
const dialog = async (name: string) => within(await screen.findByRole('dialog', { name }));
/**
 * Path of the request for Autotask's choices, which the first test makes fail.
 */
const SETUP = '/ticketing-system/autotask/setup-parameters';
const SITE = 107_001;

// Ends the session, so that the next test doesn't start with somebody signed in.
afterEach(() => inject('userService').logout());

it('a ticket system is connected in steps, which go on where somebody left off', async () => {
  const service = await openApplication('owner', '/integrations', { sites: 1, devices: 1 });
  const { records } = service;
  await press(/^Autotask/);

  const credentials = await dialog('Connect Autotask');
  await person.type(credentials.getByLabelText('User name'), 'ann');
  // A wrong password first: the dialog has to stay open with the refusal in it, so that only the
  // password is typed again.
  await person.type(credentials.getByLabelText('Password'), 'wrong');
  await person.click(credentials.getByRole('button', { name: 'Next' }));
  await credentials.findByText(/refuses these credentials/);
  await person.clear(credentials.getByLabelText('Password'));
  await person.type(credentials.getByLabelText('Password'), 'sesame');
  await person.click(credentials.getByLabelText(/^Close tickets/));
  // Entered after the credentials were refused once and before they are sent again, so it meets
  // the first reading of the queues. It has no times, and stays until it is replaced below.
  records.failures.push({ path: SETUP, status: 400 });
  await person.click(credentials.getByRole('button', { name: 'Next' }));

  // What can't be read says so, and is asked for again.
  const queue = await dialog('Queue');
  const tryAgain = await queue.findByRole('button', { name: 'Try again' });
  const body = { queue_id: { values: null } };
  // Replaces the lasting failure, which is the first entry of the list, by one successful answer
  // without values. With times: 1 the reading after that gets the real queues, among them
  // “Networks”.
  records.failures.splice(0, 1, { path: SETUP, status: 200, body, times: 1 });
  await person.click(tryAgain);
  await queue.findByText(/offers nothing to choose/);
  // Leaves before a queue is chosen. The channel is stored by then, which is why the next button
  // offers to go on instead of to connect.
  await person.keyboard('{Escape}');
  await press('Go on with the set-up of Autotask');
  const again = await dialog('Queue');
  await person.click(await again.findByLabelText('Networks'));
  await person.click(again.getByRole('button', { name: 'Connect' }));
  await screen.findByText('Queue “Networks”, closes its tickets');

  const channels = [...records.channels.get(OWNER_ID).values()];
  // Going on has to complete the channel that the first attempt stored. A second one for the same
  // endpoint would make the length 2.
  const autotask = channels.filter(({ endpoint }) => endpoint === 'autotask');
  expect(autotask).toHaveLength(1);
  // The password was typed into a form and sent, but must not remain anywhere in the application's
  // store.
  expect(JSON.stringify(store.getState())).not.toContain('sesame');

  // An alert that is told there becomes a ticket, and closes it.
  const [shared] = records.eventProfiles.get(OWNER_ID).values();
  // The optional chaining and the empty objects only satisfy the types: if a record were missing,
  // nothing would be assigned and the expectation on the tickets would fail.
  Object.assign(shared ?? {}, { channels: [autotask[0]?.id] });
  Object.assign(records.sites.get(SITE) ?? {}, { event_profile_ids: [shared?.id] });
  // Starts an outage at the site. Its alert profile now names the Autotask channel, so one ticket
  // for that site is expected.
  await ask(service, `/sample/outages/${SITE}`, { method: 'POST' });
  expect(ticketsOf(records)).toMatchObject([{ system: 'autotask', site_id: SITE }]);
});

it('switches are kept of a ticket system that is told of them only with its choices', async () => {
  const { records } = await openApplication('owner', '/account', { sites: 1, devices: 1 });
  // Before a screen has read what is connected.
  records.channels.get(OWNER_ID).delete(307);
  location.hash = '/integrations';
  const systems = within(await screen.findByRole('region', { name: 'Ticket systems' }));
  await person.click(systems.getByRole('button', { name: 'ConnectWise' }));
  const credentials = await dialog('Connect ConnectWise');
  // Four required fields get the same text, since this test is about the switch and not about the
  // credentials.
  for (const name of ['Company ID', 'Server address', 'Public key', 'Private key']) {
    await person.type(credentials.getByLabelText(name), 'nw');
  }
  await person.click(credentials.getByLabelText(/^Close tickets/));
  await person.click(credentials.getByRole('button', { name: 'Next' }));
  // Goes back from the second step to the first, which has to show the switch as it was left.
  await person.click((await dialog('Board')).getByRole('button', { name: 'Back' }));
  const again = await dialog('Connect ConnectWise');
  expect(again.getByLabelText<HTMLInputElement>(/^Close tickets/).checked).toBe(true);
  await person.click(again.getByRole('button', { name: 'Next' }));
  await (await dialog('Board')).findByLabelText('Service desk');
  await person.keyboard('{Escape}');
  // A function, so that each try of waitFor reads the records anew. The newest channel is the last
  // one, as a Map keeps the order of insertion.
  const kept = () => [...records.channels.get(OWNER_ID).values()].at(-1)?.connection;
  // The dialog was left without choosing a board, and still the switch has to reach the stored
  // connection. The wait allows for a write that ends after the dialog is closed.
  await waitFor(() => expect(kept()?.close_ticket_automatically).toBe(true));
  await press('Go on with the set-up of ConnectWise');
  const board = await dialog('Board');
  await person.click(await board.findByLabelText('Service desk'));
  await person.click(board.getByRole('button', { name: 'Next' }));
  // The board comes from the second visit and the switch from the first: this line shows that
  // finishing the set-up kept both.
  await screen.findByText('Board “Service desk”, closes its tickets');
  await press('Change how ConnectWise is connected');
  await person.click(await screen.findByRole('tab', { name: 'Sites' }));
  const settings = await dialog('ConnectWise');
  // Nothing was changed here, so closing from the tab with the sites leads to no question about
  // unsaved changes.
  await person.click(settings.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(screen.queryByRole('dialog', { name: 'ConnectWise' })).toBeNull());
});

it('a removed one is gone, and a refused removal leaves its settings open', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=contact_channels', {
    sites: 1,
    devices: 1,
  });
  await press('Change how ConnectWise is connected');
  const settings = await dialog('ConnectWise');
  // Refuses one save only. The path is the same for saving and removing, so the method tells the
  // two failures of this test apart.
  records.failures.push({ path: '/communication-channel', method: 'PUT', status: 403, times: 1 });
  await person.click(settings.getByRole('button', { name: 'Save' }));
  await settings.findByText(/Nothing was saved/);
  // The refusal also opens a dialog of its own, which has to be closed before the settings can be
  // used again. The query without a name works because that dialog has a single button.
  await person.click((await dialog('Forbidden')).getByRole('button'));
  // Fails the first removal and lets the second through: the settings must still be open in
  // between, as their button is pressed again.
  records.failures.push({
    path: '/communication-channel',
    method: 'DELETE',
    status: 500,
    times: 1,
  });
  await person.click(settings.getByRole('button', { name: 'Remove' }));
  await press('Yes, delete');
  await screen.findByText('The channel was not deleted');
  await person.click(settings.getByRole('button', { name: 'Remove' }));
  await press('Yes, delete');
  // The record goes first, then the dialog. Checking both shows that the settings close because
  // the removal succeeded.
  await waitFor(() => expect(records.channels.get(OWNER_ID).has(307)).toBe(false));
  await waitFor(() => expect(screen.queryByRole('dialog', { name: 'ConnectWise' })).toBeNull());
});

it('choices are those of the account that is connected by now', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=contact_channels', {
    sites: 1,
    devices: 1,
  });
  await press('Change how ConnectWise is connected');
  const settings = await dialog('ConnectWise');
  // Opens the choices once before the account changes, so that the old answer is known and could
  // wrongly be shown later.
  await person.click(await settings.findByRole('button', { name: /^Board/ }));
  const known = await dialog('Board');
  await known.findByLabelText('Service desk');
  await person.click(known.getByRole('button', { name: 'Cancel' }));
  // Adds to the stored company ID, which makes it another account whose board has to be chosen
  // anew.
  await person.type(settings.getByLabelText('Company ID'), '2');
  // Holds back the new choices, to keep the dialog in the state in which only the old ones could
  // be shown. It must be set before saving, which leads to the request.
  const release = holdAnswers('/setup-parameters');
  await person.click(settings.getByRole('button', { name: 'Save' }));
  const board = await dialog('Board');
  // The old account offered a board of the same name. It may appear only after release() lets the
  // new answer through.
  expect(board.queryByLabelText('Service desk')).toBeNull();
  release();
  await board.findByLabelText('Service desk');
  // Whoever stops here has stopped the tickets, and hears so.
  await person.keyboard('{Escape}');
  await screen.findByText('ConnectWise gets no tickets now');
  await press('Go on');
  await (await dialog('Board')).findByLabelText('Service desk');
  await person.keyboard('{Escape}');
  await press('Later');
  // It has worked before: nobody needs to hear that a new channel tells nothing yet.
  await press('Go on with the set-up of ConnectWise');
  const last = await dialog('Board');
  await person.click(await last.findByLabelText('Service desk'));
  await person.click(last.getByRole('button', { name: 'Next' }));
  await press('Change how ConnectWise is connected');
  await person.keyboard('{Escape}');
  expect(screen.queryByText(/Nothing is sent to it yet/)).toBeNull();

  // A colleague was faster: a second channel would stand in nobody's sight.
  await press('Show them');
  await press('Connect RepairShopr');
  // This dialog has “Connect” at once instead of “Next”, as RepairShopr has no choices to make
  // after its credentials.
  const credentials = await dialog('Connect RepairShopr');
  await person.type(credentials.getByLabelText('API address'), 'a.test');
  await person.type(credentials.getByLabelText('API token'), 'sesame');
  const channels = records.channels.get(OWNER_ID);
  const theirs = { type: 'TICKETING_SYSTEM', endpoint: 'repairshopr', description: 'theirs' };
  // Written straight into the records while the dialog is open, so the page still takes
  // RepairShopr for unconnected. The cast spares the members of a channel that this test doesn't
  // need.
  channels.set(999, { id: 999, ...theirs } as never);
  // Counted after the colleague's channel was added: the same number afterwards means that no
  // second one was created.
  const count = channels.size;
  await person.click(credentials.getByRole('button', { name: 'Connect' }));
  await credentials.findByText('It has been connected in the meantime.');
  expect(channels.size).toBe(count);
  await person.click(credentials.getByRole('button', { name: 'Cancel' }));
  // After the dialog is cancelled, the page offers to change the colleague's channel and no longer
  // to connect one.
  await screen.findByRole('button', { name: 'Change how RepairShopr is connected' });
});

it('a colleague has chosen another board: its statuses are others', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=contact_channels', {
    sites: 1,
    devices: 1,
  });
  // Reads the record at each call, as the test looks at it before and after the colleague's
  // change.
  const connection = () => records.channels.get(OWNER_ID).get(307)?.connection;
  await press('Change how ConnectWise is connected');
  const settings = await dialog('ConnectWise');
  await person.click(await settings.findByRole('button', { name: /^Status of closed/ }));
  const statuses = await dialog('Status of closed tickets');
  await person.click(await statuses.findByLabelText('Closed, no reply'));
  await person.click(statuses.getByRole('button', { name: 'Save' }));
  // The colleague's board comes without a closed status. The status chosen above belongs to the
  // former board and must not be carried over to this one.
  const theirs = { board_id: 12, board_label: 'Service desk', default_closed_status: undefined };
  Object.assign(connection() ?? {}, theirs);
  await person.click(settings.getByRole('button', { name: 'Save' }));
  await settings.findByText(/This has changed in the meantime/);
  // The save was held up by the colleague's change, so the record still has to contain exactly
  // those values.
  expect(connection()).toMatchObject(theirs);
  settings.getByText('Service desk');
  // The only status of that board needs no choosing.
  await settings.findByText('Done');

  // On the other tab it is out of sight, and would be lost.
  await person.type(settings.getByLabelText('Company ID'), '2');
  // The changed company ID is on the tab that this click hides. Closing from here must still ask
  // first.
  await person.click(settings.getByRole('tab', { name: 'Sites' }));
  await person.click(await settings.findByRole('button', { name: 'Close' }));
  await screen.findByText('Leave without saving?');
  await press('Cancel');
  await person.click(settings.getByRole('tab', { name: 'Settings' }));
  // After the question is cancelled and the tab is shown again, the typed 2 is still at the end of
  // the field.
  expect(settings.getByLabelText<HTMLInputElement>('Company ID').value).toMatch(/2$/);
});

it('what was just connected can be changed at once, and a help desk gets its key with the choices', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=contact_channels', {
    sites: 1,
    devices: 1,
  });
  const channelOf = (system: string) =>
    [...records.channels.get(OWNER_ID).values()].find(({ endpoint }) => endpoint === system);
  // While the system has no channel, 0 is looked up instead of an id, so that waitFor can simply
  // try again.
  const secretsOf = (system: string) => records.ticketSecrets.get(channelOf(system)?.id ?? 0);
  await press('Show them');
  await press('Connect Q360');
  const credentials = await dialog('Connect Q360');
  // The space at the end has to go: the settings show “a.test” below. The password has spaces on
  // both sides, and these have to be stored, as they may belong to it.
  await person.type(credentials.getByLabelText('API address'), 'a.test ');
  await person.type(credentials.getByLabelText('API user'), 'ann');
  await person.type(credentials.getByLabelText('API password'), ' sesame ');
  await person.click(credentials.getByRole('button', { name: 'Connect' }));
  await waitFor(() => expect(secretsOf('q360')).toEqual({ api_password: ' sesame ' }));
  // Holds back the answers about channels, so that the settings are asked for before the page has
  // read the new channel. They have to open with its data once the answers are released.
  const release = holdAnswers('/communication-channel');
  await press('Change how Q360 is connected');
  await release();
  const settings = await dialog('Q360');
  expect(settings.getByLabelText<HTMLInputElement>('API address').value).toBe('a.test');
  await person.click(settings.getByRole('button', { name: 'Cancel' }));

  await press('Connect Freshservice');
  const key = await dialog('Connect Freshservice');
  await person.type(key.getByLabelText('API address'), 'b.test');
  await person.type(key.getByLabelText('API key'), 'sesame');
  await person.click(key.getByRole('button', { name: 'Next' }));
  const fields = await dialog('What new tickets in Freshservice carry');
  // Forgets the key that was sent with the first step. What is found below can therefore only have
  // come with the choices.
  records.ticketSecrets.clear();
  await person.click(await fields.findByRole('button', { name: 'Connect' }));
  await waitFor(() => expect(secretsOf('freshservice')).toEqual({ api_key: 'sesame' }));
});
