/*
 * Answers what can be chosen when a ticket system is set up, which statuses a queue has, and which
 * tickets the sent alerts have led to. Only the first needs the user's company to have a channel
 * to the system.
 */
import { Refusal } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { STATUSES_OF_BOARD } from './offeredTicketSystems';
import { systemOf } from './ticketConnection';
import { ticketsOf } from './ticketsOf';

/** What a connected ticket system offers for new tickets. */
export const addRoutes: AddRoutes = ({ user, everyone, world: { records } }) => {
  user.get('/ticketing-system/:system/setup-parameters', (c) => {
    const id = c.req.param('system');
    // Throws 404 for an unknown system, before any channel is looked for.
    const { setup = {} } = systemOf(id);
    const channels = [...records.channels.get(c.var.user.employer_id).values()];
    // Of several channels to one system, the last in the map counts.
    const channel = channels.findLast(({ endpoint }) => endpoint === id);
    if (!channel) throw new Refusal(400, 'NOT_CONNECTED', `${id} is not connected`);
    const custom_fields = channel.connection?.custom_fields ?? {};
    return c.json('custom_field_options' in setup ? { ...setup, custom_fields } : setup);
  });

  user.get('/ticketing-system/:system/queue/:queue/details', (c) => {
    const default_board_statuses = STATUSES_OF_BOARD[c.req.param('queue')];
    if (!default_board_statuses) throw new Refusal(404, 'NOT_FOUND', 'There is no such queue');
    return c.json({ default_board_statuses });
  });

  /** What the ticket systems hold by now, for browser tests and for trying things by hand. */
  everyone.get('/sample/tickets', (c) => c.json(ticketsOf(records)));
};
