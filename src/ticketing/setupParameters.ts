import { question } from '@/api/question';
import { ticketingSystemSetupParametersHandler } from '@/requests/integrations/ticketingHandlers';

export interface Named {
  id: number;
  name: string;
}

/** What a ticket system offers for new tickets; each has some of these. */
export interface SetupParameters {
  queue_id?: { values: { id: string; label: string }[] | null };
  board_id?: { values: { id: string; label: string }[] | null };
  default_board_statuses?: Named[];
  company_filters?: { type: Named[]; status: Named[] };
  /** Each system has a form of its own for these. */
  custom_field_options?: unknown;
  custom_fields?: Record<string, unknown>;
  TicketPriority?: { PriorityId: number; PriorityName: string }[];
  TicketStatus?: { StatusId: number; StatusName: string }[];
  TicketSource?: { SourceId: number; SourceName: string }[];
  TicketType?: { TypeId: number; TypeName: string }[];
  queues?: { id: string | number; name: string }[];
}

export const setupParameters = question('ticketSetup', (lifetime, system: string) =>
  ticketingSystemSetupParametersHandler.getSetupParameters<SetupParameters>(system, lifetime),
);

/** The statuses that close a ticket on a board of ConnectWise. */
export const closedStatuses = question('closedStatuses', (lifetime, boardId: string | number) =>
  ticketingSystemSetupParametersHandler.getQueueDetailsResource<SetupParameters>(
    'connectwise',
    boardId,
    lifetime,
  ),
);
