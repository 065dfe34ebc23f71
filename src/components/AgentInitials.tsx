import './AgentInitials.css';

/** A site as a badge of two letters, beside its name. */
export function AgentInitials({ agentName }: { agentName: string | undefined }) {
  return (
    <span aria-hidden="true" className="tvx-agent-initials" data-testid="initial-letters">
      {agentInitials(agentName)}
    </span>
  );
}

function agentInitials(name = ''): string {
  const [first = '', second = ''] = name.split(' ').filter(Boolean);
  const [initial = '', next = ''] = first;
  const [other = next] = second;
  return (initial + other).toUpperCase();
}
