/*
 * Registers what ticketing adds to other screens: a section of the site settings, a row component
 * and one integration box per ticket system. The components sit behind dynamic imports, so their
 * code is loaded only when it is asked for. The boxes keep the order of ORDERED_TICKETING_SYSTEMS
 * and look up their names and initials by identifier.
 */
import './ticketing.texts';
import {
  ORDERED_TICKETING_SYSTEMS,
  type TicketingSystem,
} from '@/alerts/channels/contactChannelTypes';
import type { Parts } from '@/platform/feature';
import type { TextKey } from '@/platform/texts';
import { isUnfinished } from './isUnfinished';
import { leadToTicketSystem } from './leadToTicketSystem';

/**
 * Written out because a key can't be built from the identifier: Autotask and Zendesk stand under
 * CONTACT_CHANNELS, and kaseya has KASEYABMS in its key.
 */
const LABELS: Record<TicketingSystem, TextKey> = {
  autotask: 'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.AUTOTASK_WEBHOOK',
  connectwise: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.WEBHOOK',
  freshdesk: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHDESK.WEBHOOK',
  freshservice: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHSERVICE.WEBHOOK',
  halopsa: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.HALOPSA.WEBHOOK',
  kaseya: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.KASEYABMS.WEBHOOK',
  q360: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.Q360.WEBHOOK',
  repairshopr: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.REPAIRSHOPR.WEBHOOK',
  servicenow: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SERVICENOW.WEBHOOK',
  syncromsp: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SYNCROMSP.WEBHOOK',
  zendesk: 'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ZENDESK_WEBHOOK',
};

/** As on their contact channels. */
const INITIALS: Partial<Record<TicketingSystem, string>> = {
  freshdesk: 'Fd',
  freshservice: 'Fs',
};

export const parts: Parts = {
  siteSettingSections: [
    {
      id: 'ticket-boards',
      // Most sites have none: where the card comes late, nothing below it moves.
      order: 60,
      isBeside: true,
      isShown: () => true,
      component: async () => (await import('./boards/SiteBoards')).SiteBoards,
    },
  ],
  ticketSystemRow: [async () => (await import('./TicketSystemLine')).TicketSystemLine],
  integrationBoxes: ORDERED_TICKETING_SYSTEMS.map(({ id }) => ({
    kind: 'tickets',
    serviceName: id.toUpperCase(),
    name: LABELS[id],
    initials: INITIALS[id],
    state: 'app.alerts_settings',
    open: () => leadToTicketSystem(id),
    // Without channels the list is empty and some() gives false. The endpoint is compared with the
    // lower-case identifier, not with the upper-case serviceName.
    isUnfinished: ({ communicationChannels = [] }) =>
      communicationChannels.some((channel) => channel.endpoint === id && isUnfinished(channel)),
  })),
};
