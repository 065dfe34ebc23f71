/*
 * Asks how support access to a site stands. `actingUser` fills in the user of the address, so
 * callers give just the site, and `supportStatus` offers the same request as a question.
 */
import { actingUser } from '@/api/actingUser';
import { question } from '@/api/question';
import { tvxResource } from '@/api/tvxResource';

const status = tvxResource('user/:user_id/support/agent/:agent_id/status', {
  defaults: actingUser,
});

export const supportAgentStatusHandler = {
  /** "STOPPED" while the customer has suspended support access. */
  getSupportAgentStatus: (agentId: number) => status.get<{ status: string }>({ agent_id: agentId }),
};

export const supportStatus = question('supportStatus', (_lifetime, agentId: number) =>
  supportAgentStatusHandler.getSupportAgentStatus(agentId),
);
