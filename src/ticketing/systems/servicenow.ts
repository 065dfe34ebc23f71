/*
 * Describes how ServiceNow is connected: an address, a user and a password, without rules.
 */
import '../ticketing.texts';
import type { TicketSystem } from '../ticketSystem';

/**
 * Asks for the same members as q360, yet names the channel after its address.
 */
export const servicenow: TicketSystem = {
  id: 'servicenow',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SERVICENOW.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SERVICENOW.ADD.ACCOUNT',
  name: 'ServiceNow',
  guide: 'servicenow',
  fields: [
    { name: 'api_url', label: 'TICKETING.API_ADDRESS', isAddress: true },
    { name: 'api_user', label: 'TICKETING.API_USER' },
    { name: 'api_password', label: 'TICKETING.API_PASSWORD', isSecret: true, keepsBlanks: true },
  ],
  describedBy: 'api_url',
};
