/*
 * Describes how Kaseya BMS is connected and the many choices its tickets need. The queue is kept
 * at the top of the connection, while priority, source, type and both statuses share the member
 * `ticket`. Options are offered only if the answer has all of its lists; every choice here is
 * needed, and they are asked together in one window.
 */
import '../ticketing.texts';
import type { TextKey } from '@/platform/texts';
import type { SetupParameters } from '../setupParameters';
import type { Choice, Connection, Option, TicketSystem } from '../ticketSystem';
import { closesTickets } from './closesTickets';
import { storedOption } from './storedOption';

/**
 * An empty list still counts as present; a missing one withholds the options of all choices, even
 * if `TicketSource` is missing and the queue is asked for.
 */
const LISTS = ['TicketPriority', 'TicketStatus', 'TicketSource', 'TicketType', 'queues'] as const;

/** Without one of its lists the answer is of no use. */
const whole = (parameters: SetupParameters, options: readonly Option[] | undefined) =>
  LISTS.every((name) => parameters[name]) ? options : undefined;

/**
 * An absent ticket reads as empty, so nothing counts as chosen yet.
 */
const ticketOf = ({ ticket }: Connection) => (ticket ?? {}) as Record<string, unknown>;

/** A member of the tickets that are opened. */
const ticketField = (
  name: 'priority' | 'source' | 'type' | 'open_status' | 'closed_status',
  label: TextKey,
  options: (parameters: SetupParameters) => Option[] | undefined,
): Choice => ({
  label,
  offered: (parameters) => whole(parameters, options(parameters)),
  // The name makes the keys: 'priority' reads `priority_id` and `priority_name`. Without an id the
  // result is empty, and isMissing reports it.
  chosen(connection) {
    const ticket = ticketOf(connection);
    return storedOption(ticket[`${name}_id`], ticket[`${name}_name`]);
  },
  // Starts from the ticket as it was, or each choice would wipe out the others. Picking source 4
  // keeps a `priority_id` of 1 beside the new `source_id` 4.
  toMembers: ([chosen], _parameters, before) => ({
    ticket: {
      ...ticketOf(before),
      [`${name}_id`]: Number(chosen?.id),
      [`${name}_name`]: chosen?.label,
    },
  }),
  isNeeded: () => true,
});

/**
 * Serves both the open and the closed status, which are picked from the same list.
 */
const statuses = ({ TicketStatus }: SetupParameters) =>
  TicketStatus?.map(({ StatusId, StatusName }) => ({ id: String(StatusId), label: StatusName }));

const queue: Choice = {
  label: 'TICKETING.QUEUE',
  offered: (parameters) =>
    whole(
      parameters,
      parameters.queues?.map(({ id, name }) => ({ id: String(id), label: name })),
    ),
  chosen: ({ queue_id, queue_name }) => storedOption(queue_id, queue_name),
  // Stored as a number beside its name, outside `ticket`.
  toMembers: ([chosen]) => ({
    queue_id: Number.parseInt(chosen?.id ?? '', 10),
    queue_name: chosen?.label,
  }),
  isNeeded: () => true,
};

/** Any words, with or without a protocol, between single marks or some hyphens. */
const ADDRESS =
  /^(?:https?:\/\/)?[A-Za-z0-9]+(?:(?:-+|[^A-Za-z0-9\-\r\n\u2028\u2029])[A-Za-z0-9]+)*$/;

/**
 * New credentials drop `ticket` as a whole, and with it all five of its choices.
 */
export const kaseya: TicketSystem = {
  id: 'kaseya',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.KASEYABMS.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.KASEYABMS.ADD.ACCOUNT',
  name: 'Kaseya BMS',
  guide: 'kaseya',
  fields: [
    {
      name: 'url',
      label: 'TICKETING.SERVER',
      isAddress: true,
      // Accepts 'a--b.test', but not 'a..test' or 'a.test/': a mark other than a hyphen stands
      // alone, and letters or digits must follow it.
      problem: (address) => (ADDRESS.test(address) ? undefined : 'TICKETING.WRONG_ADDRESS'),
    },
    { name: 'user_name', label: 'TICKETING.USER_NAME' },
    { name: 'company_name', label: 'TICKETING.COMPANY_NAME' },
    { name: 'password', label: 'TICKETING.PASSWORD', isSecret: true, keepsBlanks: true },
  ],
  describedBy: 'url',
  asksTogether: true,
  rules: [
    queue,
    ticketField('priority', 'TICKETING.PRIORITY', ({ TicketPriority }) =>
      TicketPriority?.map((one) => ({ id: String(one.PriorityId), label: one.PriorityName })),
    ),
    ticketField('source', 'TICKETING.SOURCE', ({ TicketSource }) =>
      TicketSource?.map((one) => ({ id: String(one.SourceId), label: one.SourceName })),
    ),
    ticketField('type', 'TICKETING.TYPE', ({ TicketType }) =>
      TicketType?.map((one) => ({ id: String(one.TypeId), label: one.TypeName })),
    ),
    ticketField('open_status', 'TICKETING.OPEN_STATUS', statuses),
    ticketField('closed_status', 'TICKETING.CLOSED_STATUS', statuses),
    closesTickets,
  ],
  chosenAnew: ['queue_id', 'queue_name', 'ticket'],
  holdSeveral: ['ticket'],
};
