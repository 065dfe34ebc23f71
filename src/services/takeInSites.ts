import type { AgentRecord } from '@/api/agentRecord';
import { Agent } from '@/entities/Agent';
import { inject } from '@/platform/injector';
import { changed, sameValues } from '@/platform/live';
import { type AgentState, agentsActions, agentsSelectors } from '@/store/agentsSlice';
import { groomDto } from '@/store/groomDto';
import { store } from '@/store/store';

interface Options {
  /** The records are all that the user has: sites that are missing are gone. */
  isComplete?: boolean;
}

/**
 * The one way for what the service says about sites. It updates the live objects and the store's
 * copy together, in one dispatch, and leaves alone what has not changed.
 */
export function takeInSites(records: AgentRecord[], { isComplete = false }: Options = {}): void {
  const { agents } = inject('agentService').data;
  const stored = agentsSelectors.selectEntities(store.getState());

  const updates: AgentState[] = [];
  for (const record of records) {
    const known = agents[record.id];
    if (known) Object.assign(known, record);
    else agents[record.id] = new Agent(record);
    const state = groomDto(record) as AgentState;
    if (!sameValues({ ...stored[record.id], ...state }, stored[record.id])) updates.push(state);
  }

  const listed = new Set(records.map(({ id }) => id));
  const gone = isComplete
    ? Object.keys(agents)
        .map(Number)
        .filter((id) => !listed.has(id))
    : [];
  for (const id of gone) delete agents[id];

  if (updates.length > 0 || gone.length > 0) {
    store.dispatch(agentsActions.takenIn({ updates, gone }));
  }
  changed();
}
