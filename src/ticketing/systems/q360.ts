/*
 * Describes how Q360 is connected: three credentials and nothing to choose afterwards.
 */
import '../ticketing.texts';
import type { TicketSystem } from '../ticketSystem';

/**
 * The channel is named after the user, not the address, and the password keeps its blanks.
 */
export const q360: TicketSystem = {
  id: 'q360',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.Q360.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.Q360.ADD.ACCOUNT',
  name: 'Q360',
  guide: 'solutions360',
  fields: [
    { name: 'api_url', label: 'TICKETING.API_ADDRESS', isAddress: true },
    { name: 'api_user', label: 'TICKETING.API_USER' },
    { name: 'api_password', label: 'TICKETING.API_PASSWORD', isSecret: true, keepsBlanks: true },
  ],
  describedBy: 'api_user',
};
