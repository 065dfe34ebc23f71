/*
 * Describes how HaloPSA is connected, including the custom fields that its service tells apart
 * from the connection. keepConnection runs withFields on each read before a change, so that the
 * update carries them.
 */
import '../ticketing.texts';
import { ticketingSystemSetupParametersHandler } from '@/requests/integrations/ticketingHandlers';
import { HaloFields } from '../HaloFields';
import type { SetupParameters } from '../setupParameters';
import type { Connection, TicketSystem } from '../ticketSystem';
import { closesTickets } from './closesTickets';

/** Any update without the chosen values of its fields would take them away. */
async function withFields(stored: Connection): Promise<Connection> {
  // Even an empty object counts as known and saves the request.
  if (stored.custom_fields) return stored;
  const { custom_fields } =
    await ticketingSystemSetupParametersHandler.getSetupParameters<SetupParameters>('halopsa');
  // A copy, so the stored connection stays as it was. If the request fails, readConnection logs it
  // and continues without the fields.
  return { ...stored, custom_fields: custom_fields ?? undefined };
}

export const halopsa: TicketSystem = {
  id: 'halopsa',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.HALOPSA.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.HALOPSA.ADD.ACCOUNT',
  name: 'halopsa',
  guide: 'halopsa-tarvex-integration',
  fields: [
    { name: 'api_url', label: 'TICKETING.API_ADDRESS', isAddress: true },
    { name: 'client_id', label: 'TICKETING.CLIENT_ID', isSecret: true },
    { name: 'client_secret', label: 'TICKETING.CLIENT_SECRET', isSecret: true, isOptional: true },
  ],
  describedBy: 'api_url',
  rules: [closesTickets],
  OwnFields: HaloFields,
  holdSeveral: ['custom_fields'],
  complete: withFields,
};
