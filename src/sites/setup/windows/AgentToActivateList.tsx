import { AgentToActivate } from './AgentToActivate';
import { NoWindowsAgents } from './NoWindowsAgents';
import { useConfigurableAgents } from './useConfigurableAgents';

/** The computers on which the installer has run, in the order of the service. */
export function AgentToActivateList() {
  const agents = useConfigurableAgents();
  const installedAt = agents.map((agent) => Date.parse(agent.installation_date) || 0);
  const latest = installedAt.indexOf(Math.max(...installedAt));
  if (agents.length === 0) return <NoWindowsAgents />;
  return (
    <ul data-testid="agent-to-activate-list">
      {agents.map((agent, index) => (
        <AgentToActivate key={agent.id} agent={agent} isLatest={index === latest} />
      ))}
    </ul>
  );
}
