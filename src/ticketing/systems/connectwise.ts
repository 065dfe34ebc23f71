/*
 * Describes how ConnectWise is connected and what is chosen for its tickets. The board comes from
 * the setup parameters, the closed status from a second question asked for that board. That status
 * matters only while tickets close automatically, so the switch, the board and the status depend
 * on each other. Changing the board therefore also decides what becomes of the status.
 */
import '../ticketing.texts';
import { ticketingSystemSetupParametersHandler } from '@/requests/integrations/ticketingHandlers';
import { closedStatuses, type Named, type SetupParameters } from '../setupParameters';
import type { Choice, Connection, TicketSwitch, TicketSystem } from '../ticketSystem';
import { closesTickets } from './closesTickets';
import { companyFilter } from './companyFilter';
import { storedOption } from './storedOption';

/**
 * Strictly true: a connection that lacks the member does not close tickets.
 */
const closes = (connection: Connection) => connection.close_ticket_automatically === true;

const board: Choice = {
  label: 'TICKETING.BOARD',
  offered: ({ board_id }) => board_id?.values,
  chosen: ({ board_id, board_label }) => storedOption(board_id, board_label),
  // Choosing the same board again leaves the closed status out of the result. Going from board 3
  // to 5 names it explicitly: the only status of 5 if there is just one, otherwise undefined, as
  // the old status belongs to board 3. With closing switched off nothing is requested.
  async toMembers([chosen], _parameters, before) {
    const id = Number.parseInt(chosen?.id ?? '', 10);
    const members = { board_id: id, board_label: chosen?.label };
    // The stored id may be text, hence the conversion before comparing.
    if (id === Number(before.board_id)) return members;
    return { ...members, default_closed_status: closes(before) ? await onlyStatus(id) : undefined };
  },
  isNeeded: () => true,
};

/** Each board has statuses of its own; a single one needs no choosing. */
async function onlyStatus(boardId: number): Promise<Named | undefined> {
  const { default_board_statuses: statuses = [] } =
    await ticketingSystemSetupParametersHandler.getQueueDetailsResource<SetupParameters>(
      'connectwise',
      boardId,
    );
  // None or several give undefined, which leaves the choice to people.
  return statuses.length === 1 ? statuses[0] : undefined;
}

const closedStatus: Choice = {
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.DEFAULT_CLOSED_STATUS',
  // Asked per board, so another board brings its own statuses.
  source: ({ board_id }) => closedStatuses(String(board_id)),
  offered: ({ default_board_statuses }) =>
    default_board_statuses?.map(({ id, name }) => ({ id: String(id), label: name })),
  chosen({ default_closed_status }) {
    const status = default_closed_status as Partial<Named> | undefined;
    return storedOption(status?.id, status?.name);
  },
  // Keeps the whole record with id and name, not just the id; an id that is not offered gives
  // undefined.
  toMembers: ([chosen], { default_board_statuses }) => ({
    default_closed_status: default_board_statuses?.find(({ id }) => String(id) === chosen?.id),
  }),
  isNeeded: closes,
  // Without a board there is nothing to ask the statuses for.
  isOffered: (connection) => closes(connection) && connection.board_id !== undefined,
};

const linksAssets: TicketSwitch = {
  name: 'ticket_associate_asset',
  label: 'TICKETING.ASSETS',
  // Shown only to users whose features include it.
  isOffered: ({ features }) => Boolean(features.connectwise_tickets_assets_link),
};

/**
 * The closed status comes after the board and the switch, because it is offered only once both are
 * set.
 */
export const connectwise: TicketSystem = {
  id: 'connectwise',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.ADD.ACCOUNT',
  name: 'ConnectWise PSA',
  removedAs: 'Connectwise PSA',
  guide: 'connectwise-manage',
  fields: [
    { name: 'company_id', label: 'TICKETING.COMPANY_ID' },
    { name: 'url', label: 'TICKETING.SERVER', isAddress: true },
    { name: 'public_key', label: 'TICKETING.PUBLIC_KEY' },
    { name: 'private_key', label: 'TICKETING.PRIVATE_KEY', isSecret: true },
  ],
  describedBy: 'company_id',
  isCreatedBare: true,
  rules: [
    board,
    companyFilter('type', 'TICKETING.COMPANY_TYPES'),
    companyFilter('status', 'TICKETING.COMPANY_STATUSES'),
    linksAssets,
    closesTickets,
    closedStatus,
  ],
  chosenAnew: ['board_id', 'board_label', 'default_closed_status'],
  chosenFor: { default_closed_status: 'board_id' },
  holdSeveral: ['company_filters'],
};
