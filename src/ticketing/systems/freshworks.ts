/*
 * Describes Freshdesk and Freshservice, which differ only in id, texts and guide. What tickets
 * need is asked by FreshworksFields and kept in `custom_fields`, not through rules.
 */
import '../ticketing.texts';
import { FreshworksFields } from '../freshworks/FreshworksFields';
import type { TicketSystem } from '../ticketSystem';

/** Both ask for the same, and are connected in the same way. */
const common = {
  fields: [
    { name: 'api_url', label: 'TICKETING.API_ADDRESS', isAddress: true },
    { name: 'api_key', label: 'TICKETING.API_KEY', isSecret: true },
  ],
  describedBy: 'api_url',
  isCountedTwice: true,
  OwnFields: FreshworksFields,
  needsOwnFields: true,
  wantsSecretsAgain: true,
  chosenAnew: ['custom_fields'],
} satisfies Partial<TicketSystem>;

/**
 * Without `rules`, choicesOf gives an empty list, so isMissing has nothing to check here;
 * `needsOwnFields` carries that demand.
 */
export const freshdesk: TicketSystem = {
  ...common,
  id: 'freshdesk',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHDESK.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHDESK.ADD.ACCOUNT',
  name: 'FreshDesk',
  guide: 'freshdesk',
};

/**
 * Shares its field list with freshdesk, so a change to `common` reaches both.
 */
export const freshservice: TicketSystem = {
  ...common,
  id: 'freshservice',
  label: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHSERVICE.WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHSERVICE.ADD.ACCOUNT',
  name: 'FreshService',
  guide: 'freshservice',
};
