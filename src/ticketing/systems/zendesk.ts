/*
 * Describes how Zendesk is connected, and which field is to blame when it refuses the credentials.
 */
import '../ticketing.texts';
import type { TicketSystem } from '../ticketSystem';

/**
 * A 401 is shown at the token and a 599 at the domain; other statuses have no text of their own
 * here.
 */
export const zendesk: TicketSystem = {
  id: 'zendesk',
  label: 'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ZENDESK_WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_ENDPOINT_POPUP.ADD_ZENDESK_ADDRESS',
  name: 'Zendesk',
  guide: 'zendesk',
  fields: [
    { name: 'domain_name', label: 'TICKETING.DOMAIN', isAddress: true },
    { name: 'user_name', label: 'TICKETING.USER_NAME' },
    { name: 'api_token', label: 'TICKETING.API_TOKEN', isSecret: true },
  ],
  describedBy: 'domain_name',
  refusals: {
    401: {
      field: 'api_token',
      text: 'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_ZENDESK.EDIT_ERROR',
    },
    599: {
      field: 'domain_name',
      text: 'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_ZENDESK.DOMAIN_NAME_ERROR',
    },
  },
};
