/*
 * Checks how a ticket system's connection turns from form to request and back, for each system in
 * a table and then for single edge cases. A form begins with toForm, a new connection is made with
 * toNewConnection, and a later change goes through joinForms and then toConnection. The sample
 * service's connect stands at the other end: it takes each connection and gives back what is
 * stored, with the secrets kept apart. The table test depends on its order, since each step starts
 * from what the step before has left. The last tests cover the texts and the first choices of
 * company filters.
 */
import { expect, it } from 'vitest';
import type { TicketingSystem } from '@/alerts/channels/contactChannelTypes';
import { connect } from '../../sample-service/tickets/ticketConnection';
import { sentForm, toChannel, toConnection, toForm, toNewConnection } from './connectionForm';
import { joinForms } from './joinForms';
import { filterText } from './systems/companyFilter';
import { type Connection, choicesOf, type TicketSystem } from './ticketSystem';
import { ticketSystems } from './ticketSystems';

/**
 * A change goes the same way for all tests here: what differs between opened and form is laid over
 * stored, then secrets that nobody has typed are dropped.
 */
const changed = (about: TicketSystem, opened: Connection, form: Connection, stored: Connection) =>
  toConnection(about, joinForms(about, opened, form, stored).form);

const closes = { close_ticket_automatically: false };
const ticket = { priority_id: 61, source_id: 81, type_id: 91, open_status_id: 71 };

/**
 * The expectations for one ticket system, grouped by when a value is given and whether it outlives
 * a change of credentials.
 */
interface System {
  /**
   * The credentials, secrets included, as somebody types them into an empty form.
   */
  typed: Connection;
  /** What creates the channel beside that. */
  adds?: Connection;
  /**
   * The value of the credential that describes the channel, expected as its description.
   */
  named: string;
  /**
   * Choices made after connecting. They must be gone once a credential changes, because they
   * belong to the account.
   */
  chosen?: Connection;
  /** Outlives new credentials. */
  lasting?: Connection;
}

/**
 * The Record type asks for an entry for each TicketingSystem, so a new system does not compile
 * here until it is added.
 */
const SYSTEMS: Record<TicketingSystem, System> = {
  autotask: {
    typed: { user_name: 'ann', password: 'p' },
    adds: closes,
    named: 'ann',
    chosen: { queue_id: 12, queue_label: 'Networks' },
  },
  connectwise: {
    typed: { company_id: 'nw', url: 'a.test', public_key: 'k', private_key: 'p' },
    named: 'nw',
    chosen: { board_id: 11, board_label: 'Networks' },
    lasting: { company_filters: { type: [{ id: 1, name: 'Client' }] } },
  },
  freshdesk: {
    typed: { api_url: 'a.test', api_key: 'p' },
    named: 'a.test',
    chosen: { custom_fields: { floors: 3 } },
  },
  freshservice: {
    typed: { api_url: 'a.test', api_key: 'p' },
    named: 'a.test',
    chosen: { custom_fields: {} },
  },
  halopsa: {
    typed: { api_url: 'a.test', client_id: 'p', client_secret: 'q' },
    adds: closes,
    named: 'a.test',
    lasting: { custom_fields: { 171: '2' } },
  },
  kaseya: {
    typed: { url: 'a.test', user_name: 'ann', company_name: 'nw', password: 'p' },
    adds: closes,
    named: 'a.test',
    chosen: { queue_id: 7, queue_name: 'First line', ticket },
  },
  q360: { typed: { api_url: 'a.test', api_user: 'ann', api_password: 'p' }, named: 'ann' },
  repairshopr: { typed: { api_url: 'a.test', bearer_token: 'p' }, named: 'a.test' },
  servicenow: {
    typed: { api_url: 'a.test', api_user: 'ann', api_password: 'p' },
    named: 'a.test',
  },
  syncromsp: {
    typed: { api_url: 'a.test', bearer_token: 'p' },
    adds: { ...closes, notify_customers: false },
    named: 'a.test',
  },
  zendesk: { typed: { domain_name: 'nw', user_name: 'ann', api_token: 'p' }, named: 'nw' },
};

it.each(Object.entries(SYSTEMS))('%s is connected, completed and changed', (id, system) => {
  const { typed, adds, named, chosen = {}, lasting } = system;
  const about = ticketSystems[id as TicketingSystem];
  // Which credentials are secret is read from the system itself, so the table need not repeat it.
  const secrets = about.fields.filter(({ isSecret }) => isSecret).map(({ name }) => name);
  const plain = Object.fromEntries(
    Object.entries(typed).filter(([name]) => !secrets.includes(name)),
  );

  const empty = toForm(about);
  const form = { ...empty, ...typed };
  const created = toNewConnection(about, form);
  // The comparison is exact: a switch that the form adds must be listed in adds, or the system
  // must be created with its credentials alone.
  expect(created).toEqual({ ...typed, ...adds });
  expect(toChannel(about, created)).toMatchObject({ description: named, endpoint: id });
  const begun = connect({ endpoint: id, connection: created });

  // What was typed as a secret is neither kept nor sent again.
  const sent = sentForm(about, empty, form);
  // The empty form had other credentials, so choices are undone here, yet the plain texts stay and
  // each secret is an empty text.
  expect(sent).toMatchObject({
    ...plain,
    ...Object.fromEntries(secrets.map((name) => [name, ''])),
  });
  // The sent form counts as the opened one, so only chosen and lasting are changes and no
  // credential looks new.
  const completed = changed(about, sent, { ...sent, ...chosen, ...lasting }, begun.connection);
  expect(completed).toMatchObject({ ...plain, ...chosen, ...lasting });
  // An absent secret means "leave what is stored"; an empty text in its place would say something
  // else.
  for (const secret of secrets) expect(completed).not.toHaveProperty(secret);
  // The completed connection carries no secrets, so those from the first call are handed in beside
  // it.
  const kept = connect({ endpoint: id, connection: completed }, begun.secrets);
  expect(kept.connection.status).toBe('ACTIVE');

  // A colleague's choice stays; new credentials end only what is asked for again.
  const opened = toForm(about, kept.connection);
  // The first credential that is not secret, such as user_name for autotask. Changing it to ' b '
  // is enough to make the credentials new, and it is sent trimmed as 'b'.
  const [first = ''] = Object.keys(plain);
  const moved = changed(about, opened, { ...opened, [first]: ' b ' }, kept.connection);
  // Chosen is left out on purpose: of the earlier answers only switches and what lasts survive.
  expect(moved).toEqual({ ...plain, [first]: 'b', ...switchesOf(completed), ...lasting });
  const theirs = { ...kept.connection, custom_fields: { theirs: 1 } };
  // Opened and form are the same object here, so nothing counts as changed and the stored
  // custom_fields win.
  expect(changed(about, opened, opened, theirs)).toMatchObject({
    custom_fields: { theirs: 1 },
  });
});

/**
 * The switches are found by their boolean values. The test above may use this constant although it
 * stands below, since its callback runs after the module is loaded.
 */
const switchesOf = (connection: Connection) =>
  Object.fromEntries(Object.entries(connection).filter(([, value]) => typeof value === 'boolean'));

// Only a new connection sends the empty client_secret; toConnection would delete it as not typed.
it('a secret that may be empty is sent empty with a new connection', () => {
  const form = { ...toForm(ticketSystems.halopsa), api_url: 'a.test', client_id: 'p' };
  expect(toNewConnection(ticketSystems.halopsa, form)).toEqual({
    api_url: 'a.test',
    client_id: 'p',
    client_secret: '',
    ...closes,
  });
});

it('a blank in the place of a stored password leaves it, and its choices, as they are', () => {
  const { autotask } = ticketSystems;
  const stored = { user_name: 'ann', queue_id: 12, queue_label: 'Networks', ...closes };
  const opened = toForm(autotask, stored);
  // The single blank is trimmed to an empty text, which equals the opened one. So the credentials
  // are not new, the queue stays, and the password is left out of the request.
  expect(changed(autotask, opened, { ...opened, password: ' ' }, stored)).toEqual(stored);
});

// With a stored connection that lacks the switch, isOnWhenUnknown decides: notify_customers
// becomes true, while the other switch falls back to false.
it('a connection that says nothing of it tells the customers', () => {
  const stored = { api_url: 'a.test', status: 'ACTIVE' };
  const opened = toForm(ticketSystems.syncromsp, stored);
  expect(changed(ticketSystems.syncromsp, opened, opened, stored)).toEqual({
    api_url: 'a.test',
    close_ticket_automatically: false,
    notify_customers: true,
  });
});

// The number is how many are offered. All five of 5 read "All", a third name is counted as "+ 1
// more", and with a count of 0 the names are still listed.
it.each([
  [['A', 'B', 'C', 'D', 'E'], 5, 'All'],
  [[], 5, 'None'],
  [['A', 'B'], 5, 'A, B'],
  [['A', 'B', 'C'], 5, 'A, B, + 1 more'],
  [['A', 'B'], 0, 'A, B'],
])('company filters %s of %s say "%s"', (names, count, text) => {
  expect(filterText(names, count)).toBe(text);
});

it('company filters leave nobody out before somebody has chosen', async () => {
  // The types are the second choice of this system, so the test depends on the order in which
  // choicesOf gives them.
  const [, types] = choicesOf(ticketSystems.connectwise);
  const [client, vendor] = [
    { id: 1, name: 'Client' },
    { id: 2, name: 'Vendor' },
  ] as const;
  const company_filters = { type: [client, vendor], status: [{ id: 3, name: 'Active' }] };
  // Chosen ids are texts while the records have numbers: '2' has to find the vendor with id 2.
  const chosen = [{ id: '2', label: 'Vendor' }];
  // Only the types were chosen, so Client drops out while the untouched status keeps its one entry
  // as selected. The lengths tell how many were offered, 2 and 1, not how many were chosen.
  expect(await types?.toMembers(chosen, { company_filters }, {})).toEqual({
    company_filters: {
      type: [{ ...vendor, selected: true }],
      typeLength: 2,
      status: [{ id: 3, name: 'Active', selected: true }],
      statusLength: 1,
    },
  });
  // An empty list is a choice already made, so it must not be taken for "all".
  expect(types?.startsWithAll?.({ company_filters: { type: [] } })).toBe(false);
});
