import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { AgentState } from '@/store/agentState';
import { agentsSelectors } from '@/store/agentsSelectors';

/** The sites that the user may open, in the order of their ids. */
export function useOverviewSites(): AgentState[] {
  const stored = useSelector(agentsSelectors.selectAll);
  // A site that is gone stays in the store until sign-out; the live ones tell which are left.
  const { agents } = inject('agentService').data;
  const left = useLive(() => Object.keys(agents).length);
  // biome-ignore lint/correctness/useExhaustiveDependencies: their number changes when one is gone
  return useMemo(
    () => stored.filter(({ id }) => agents[id]).sort((a, b) => a.id - b.id),
    [stored, agents, left],
  );
}
