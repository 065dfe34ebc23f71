/*
 * Describes how RepairShopr is connected: an address and a token, without rules.
 */
import '../ticketing.texts';
import type { TicketSystem } from '../ticketSystem';

/**
 * Analytics use `countedAs`, written without the blank that `name` has in the texts.
 */
export const repairshopr: TicketSystem = {
  id: 'repairshopr',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.REPAIRSHOPR.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.REPAIRSHOPR.ADD.ACCOUNT',
  name: 'Repair Shopr',
  countedAs: 'RepairShopr',
  guide: 'repairshopr',
  fields: [
    { name: 'api_url', label: 'TICKETING.API_ADDRESS', isAddress: true },
    { name: 'bearer_token', label: 'TICKETING.API_TOKEN', isSecret: true },
  ],
  describedBy: 'api_url',
};
