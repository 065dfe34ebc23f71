/*
 * One switch for several systems, which thereby store it under the same member name.
 */
import '../ticketing.texts';
import type { TicketSwitch } from '../ticketSystem';

export const closesTickets: TicketSwitch = {
  name: 'close_ticket_automatically',
  label: 'TICKETING.CLOSES',
};
