/*
 * Describes how Syncro is connected: an address, a token and two switches, with nothing to choose
 * from a list.
 */
import '../ticketing.texts';
import type { TicketSystem } from '../ticketSystem';
import { closesTickets } from './closesTickets';

/**
 * Only `notify_customers` counts as on when the connection lacks it; `closesTickets` sets no such
 * default.
 */
export const syncromsp: TicketSystem = {
  id: 'syncromsp',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SYNCROMSP.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SYNCROMSP.ADD.ACCOUNT',
  name: 'Syncro',
  guide: 'syncro-psa',
  fields: [
    { name: 'api_url', label: 'TICKETING.API_ADDRESS', isAddress: true },
    { name: 'bearer_token', label: 'TICKETING.API_TOKEN', isSecret: true },
  ],
  describedBy: 'api_url',
  rules: [
    closesTickets,
    // Connections from before there was a choice tell the customer.
    { name: 'notify_customers', label: 'TICKETING.NOTIFIES', isOnWhenUnknown: true },
  ],
};
