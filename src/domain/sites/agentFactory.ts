/*
 * Makes live `Agent` objects out of service records for whoever asks the injector for
 * `agentFactory`.
 */
import type { AgentRecord } from '@/requests/sites/agentRecord';
import { Agent } from './Agent';

declare module '@/platform/injector' {
  interface Services {
    agentFactory: typeof agentFactory;
  }
}

export const agentFactory = {
  class: Agent.className,
  createAgent: (record: AgentRecord) => new Agent(record),
};
