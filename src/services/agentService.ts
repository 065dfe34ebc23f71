import type { Agent } from '@/entities/Agent';
import { renewable, sessionLifetime } from '@/platform/lifetime';

declare module '@/platform/injector' {
  interface Services {
    agentService: AgentService;
  }
}

export type AgentService = ReturnType<typeof createAgentService>;

/** From the opening of a site to its leaving. */
export const siteLifetime = renewable(sessionLifetime);

/** Holds the user's sites as live objects, and which of them is open. */
export function createAgentService() {
  const data = { agents: {} as Record<number, Agent>, networkOffline: false };
  let currentId: number | undefined;

  return {
    data,
    getAgent: (id: number): Agent | undefined => data.agents[id],
    getCurrentAgentID: () => currentId,
    getCurrentAgent: () => (currentId === undefined ? undefined : data.agents[currentId]),

    /** Opens a site; what was under way for the former one ends. */
    async loadCurrentAgentResourcesProView(id: number): Promise<void> {
      if (id !== currentId) siteLifetime.end();
      currentId = id;
    },
    cleanCurrentAgent(): void {
      siteLifetime.end();
      currentId = undefined;
    },
    cleanData(): void {
      this.cleanCurrentAgent();
      data.agents = {};
    },
  };
}
