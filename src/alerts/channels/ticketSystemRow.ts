import type { ComponentType } from 'react';
import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';
import { slot } from '@/platform/feature';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import type { TicketingSystem } from './contactChannelTypes';

declare module '@/platform/feature' {
  interface Parts {
    /** A line on the contact channels for each ticket system, in a list; one feature gives it. */
    ticketSystemRow?: (() => Promise<ComponentType<TicketSystemRowProps>>)[];
  }
}

export interface TicketSystemRowProps {
  system: TicketingSystem;
  /** Where it is set up. */
  channel?: CommunicationChannel;
}

export const hasTicketSystemRow = () => slot('ticketSystemRow').length > 0;

export const TicketSystemRow = lazyPart<TicketSystemRowProps>(
  () =>
    slot('ticketSystemRow')[0]?.() ?? Promise.reject(new Error('Nobody sets up ticket systems')),
  PartMissing,
);
