/*
 * Keeps the sites in the store as a list of ids and a table of entities by id. The single action
 * takenIn brings changes and removals together, so that subscribers never see one without the
 * other.
 */
import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from './store';

declare module './store' {
  interface RootState {
    agents: ReturnType<typeof agentsSlice.getInitialState>;
  }
}

/** A site as the store keeps it. */
export interface AgentState {
  id: number;
  displayName: string;
  status: { value: string; lastChange?: string };
  organization: { id: number; name: string } | null;
  healthStatus: string;
  /** Whose the site is: shared sites name the user that they were shared with. */
  accessRight?: { mode?: string; status?: string; targetUserId?: number } | null;
}

const agentsAdapter = createEntityAdapter<AgentState>();

const agentsSlice = createSlice({
  name: 'agents',
  initialState: agentsAdapter.getInitialState(),
  reducers: {
    takenIn: (state, { payload }: PayloadAction<{ updates: AgentState[]; gone: number[] }>) => {
      // Merges shallowly: properties that an update lacks keep their value, while a nested object
      // such as status is replaced whole.
      agentsAdapter.upsertMany(state, payload.updates);
      // Comes second, so a site in both lists ends up removed.
      agentsAdapter.removeMany(state, payload.gone);
    },
  },
});

export const agentsReducer = agentsSlice.reducer;
export const agentsActions = agentsSlice.actions;
export const agentsSelectors = agentsAdapter.getSelectors((state: RootState) => state.agents);
