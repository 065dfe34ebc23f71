import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { AgentState } from '@/domain/sites/agentState';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** The sites that the user may open, in the order of their ids. */
export function useOverviewSites(): AgentState[] {
  const stored = useSelector(agentsSelectors.selectAll);
  // A site that is gone, or whose time has run out, stays in the store until sign-out.
  const { agents } = inject('agentService').data;
  const isOpen = (id: number) => agents[id]?.access_right?.mode === 'ACTIVE';
  const left = useLive(() => Object.keys(agents).filter((id) => isOpen(Number(id))).length);
  // biome-ignore lint/correctness/useExhaustiveDependencies: their number changes when one is gone
  return useMemo(
    () => stored.filter(({ id }) => isOpen(id)).sort((a, b) => a.id - b.id),
    [stored, agents, left],
  );
}
