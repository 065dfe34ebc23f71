import { question } from '@/api/question';
import { inject } from '@/platform/injector';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import {
  externalIntegrationAgentOrganizationHandler,
  externalIntegrationOrganizationHandler,
} from '@/requests/integrations/documentationOrganizationHandlers';

/** As the requests to documentation systems call them: "SYNCROMSP_DOC" is "syncromsp-doc" there. */
const systemOf = (key: string) => key.toLowerCase().replaceAll('_', '-');

/** Whose documentation a site belongs to, in one of the systems. */
export const documentationOrganization = question(
  'documentationOrganization',
  async (lifetime, siteId: number, key: string) => {
    const system = systemOf(key);
    // A site that was given to a deputy is not the partner's.
    const userId = inject('userService').getRequestId(siteId);
    const bindings = await externalIntegrationAgentOrganizationHandler.getAgentOrganization(
      system,
      lifetime,
      userId,
    );
    const own = bindings.find(({ association }) =>
      association?.some(({ agent_id }) => agent_id === siteId),
    );
    if (!own) return null;
    const { name } = await externalIntegrationOrganizationHandler.getOrganization(
      system,
      own.uid,
      lifetime,
      userId,
    );
    return name;
  },
);

/** Where the tickets of a site are opened: "Helpdesk • Head office". */
export const boardText = ({ name, details }: Pick<TicketBoard, 'name' | 'details'>): string =>
  joined(name, details?.location_name, details?.site);

export const joined = (...texts: (string | null | undefined)[]): string =>
  texts.filter(Boolean).join(' • ');
