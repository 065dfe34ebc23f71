/** What a connection to a ticket system holds, and what the system offers for it. */
export interface TicketSystem {
  /** Without them nobody is let in. */
  credentials: readonly string[];
  /** One of them, or two; never given back. */
  secrets: readonly string[];
  /** Switches, and what is chosen. */
  others?: readonly string[];
  /** Until these are chosen, no ticket can be opened. */
  needed?: readonly string[];
  /**
   * The setup-parameters route answers with this. Where it has custom_field_options, the route
   * adds the custom_fields that the channel's connection holds; a system without a setup is
   * answered with an empty object.
   */
  setup?: object;
}

/**
 * Read by ticketsOf: where a connection has it switched on, the end of an alert closes its ticket.
 * A system that does not list it among its others refuses it as an unknown field when connecting.
 */
const CLOSES = 'close_ticket_automatically';
/**
 * Ids are texts that count from 11: 'Networks', the first board of connectwise, gets '11', which
 * is also its key in STATUSES_OF_BOARD. The order of the labels makes the ids, so a label put in
 * front would move the later ones to other statuses.
 */
const values = (...labels: string[]) => ({
  values: labels.map((label, index) => ({ id: String(11 + index), label })),
});
/**
 * Ids are numbers from 1: 'Active', 'On hold' and 'Left' get 1, 2 and 3.
 */
const named = (...names: string[]) => names.map((name, index) => ({ id: index + 1, name }));
/**
 * Counts from 1 too, but as text and under value: 'A team', the second label, gets '2'.
 */
const choices = (...labels: string[]) =>
  labels.map((label, index) => ({ value: String(index + 1), label }));
/**
 * The text is the value itself, so reordering changes no value, while rewording does.
 */
const options = (...texts: string[]) => texts.map((value) => ({ value }));

/**
 * By the queue in the path of the details route, whatever system is named there. A queue without
 * an entry is answered with 404, so each board_id that connectwise offers needs one.
 */
export const STATUSES_OF_BOARD: Record<string, { id: number; name: string }[]> = {
  11: [
    { id: 31, name: 'Closed' },
    { id: 32, name: 'Closed, no reply' },
    { id: 33, name: 'Solved by monitoring' },
  ],
  12: [{ id: 41, name: 'Done' }],
  13: [
    { id: 51, name: 'Closed' },
    { id: 52, name: 'Handed over' },
  ],
};

/**
 * The keys are what channels have as endpoint and what routes take as the system. When connecting,
 * names outside credentials, secrets and others are refused, and the secrets are kept apart from
 * the rest. The connection is ACTIVE once everything in needed is there, and at once for a system
 * that needs nothing more. A name may be both credential and secret, and then must not be empty;
 * client_secret of halopsa is a secret only, so a new connection has to send it, but it may be
 * empty.
 */
export const TICKET_SYSTEMS: Record<string, TicketSystem> = {
  autotask: {
    credentials: ['user_name', 'password'],
    secrets: ['password'],
    others: [CLOSES, 'queue_id', 'queue_label'],
    needed: ['queue_id'],
    setup: { queue_id: values('Monitoring', 'Networks', 'Field service') },
  },
  connectwise: {
    credentials: ['company_id', 'url', 'public_key', 'private_key'],
    secrets: ['private_key'],
    others: [
      ...[CLOSES, 'ticket_associate_asset', 'board_id', 'board_label'],
      ...['company_filters', 'default_closed_status'],
    ],
    needed: ['board_id'],
    setup: {
      board_id: values('Networks', 'Service desk', 'Projects'),
      company_filters: {
        type: named('Client', 'Partner', 'Vendor', 'Prospect', 'Former client'),
        status: named('Active', 'On hold', 'Left'),
      },
    },
  },
  freshdesk: {
    credentials: ['api_url', 'api_key'],
    secrets: ['api_key'],
    others: ['custom_fields'],
    needed: ['custom_fields'],
    setup: {
      custom_field_options: [
        { label: 'reference', type: 'custom_text', choices: [], nested_fields: [] },
        { label: 'due', type: 'custom_date', choices: [], nested_fields: [] },
        { label: 'floors', type: 'custom_number', choices: [], nested_fields: [] },
        {
          label: 'urgency',
          type: 'custom_dropdown',
          nested_fields: [],
          choices: options('Today', 'This week', 'Any time'),
        },
        {
          label: 'equipment',
          type: 'nested_field',
          choices: [
            {
              value: 'Network',
              nested_options: [
                { value: 'Switch', nested_options: options('Access', 'Core') },
                { value: 'Router', nested_options: [] },
              ],
            },
            { value: 'Power', nested_options: [] },
          ],
          nested_fields: [
            { label: 'kind', level: 2 },
            { label: 'place', level: 3 },
          ],
        },
      ],
    },
  },
  freshservice: {
    credentials: ['api_url', 'api_key'],
    secrets: ['api_key'],
    others: ['custom_fields'],
    needed: ['custom_fields'],
    setup: { custom_field_options: [] },
  },
  halopsa: {
    credentials: ['api_url', 'client_id'],
    secrets: ['client_id', 'client_secret'],
    others: [CLOSES, 'custom_fields'],
    setup: {
      custom_field_options: [
        { id: '171', label: 'Impact', choices: choices('One person', 'A team', 'Everybody') },
        { id: '172', label: 'Contract', choices: [{ value: 1, label: 'Standard' }] },
      ],
    },
  },
  kaseya: {
    credentials: ['url', 'user_name', 'company_name', 'password'],
    secrets: ['password'],
    others: [CLOSES, 'queue_id', 'queue_name', 'ticket'],
    needed: ['queue_id', 'ticket'],
    setup: {
      TicketPriority: ['Low', 'Medium', 'High'].map((PriorityName, index) => ({
        PriorityId: 61 + index,
        PriorityName,
      })),
      TicketStatus: ['New', 'In progress', 'Completed'].map((StatusName, index) => ({
        StatusId: 71 + index,
        StatusName,
      })),
      TicketSource: [{ SourceId: 81, SourceName: 'Monitoring' }],
      TicketType: ['Incident', 'Request'].map((TypeName, index) => ({
        TypeId: 91 + index,
        TypeName,
      })),
      queues: [
        { id: '7', name: 'First line' },
        { id: '8', name: 'Network team' },
      ],
    },
  },
  q360: { credentials: ['api_url', 'api_user', 'api_password'], secrets: ['api_password'] },
  repairshopr: { credentials: ['api_url', 'bearer_token'], secrets: ['bearer_token'] },
  servicenow: { credentials: ['api_url', 'api_user', 'api_password'], secrets: ['api_password'] },
  syncromsp: {
    credentials: ['api_url', 'bearer_token'],
    secrets: ['bearer_token'],
    others: [CLOSES, 'notify_customers'],
  },
  zendesk: { credentials: ['domain_name', 'user_name', 'api_token'], secrets: ['api_token'] },
};
