import '../ticketing.texts';
import { HaloFields } from '../HaloFields';
import type { TicketSystem } from '../ticketSystem';
import { closesTickets } from './closesTickets';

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
};
