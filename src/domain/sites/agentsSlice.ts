/*
 * Keeps the store's table of sites by id, with their routed subnets and sensor counts. Loaded
 * records come in through `takenIn`, which adds unknown sites; the other reducers ignore a site
 * that is not in the table. They write to Immer drafts, so untouched sites keep their identity and
 * memoized selectors their results.
 */
import { createEntityAdapter, createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { sensorsCounted } from '../devices/sensors/sensorsConsumption';
import type { AgentState, RoutedSubnet } from './agentState';

declare module '../core/store' {
  interface RootState {
    agents: ReturnType<typeof agentsSlice.getInitialState>;
  }
}

export type SiteUpdate = Partial<AgentState> & Pick<AgentState, 'id'>;

interface Taken {
  /** New sites are whole; of known ones only what differs needs to be there. */
  updates: SiteUpdate[];
  gone: number[];
  /** All sites were loaded, not only some. */
  isComplete: boolean;
}

interface SubnetChange {
  agentId: number;
  subnet: RoutedSubnet;
}

/**
 * Without a `sortComparer` the sites stay in the order in which they were added.
 */
export const agentsAdapter = createEntityAdapter<AgentState>();

const agentsSlice = createSlice({
  name: 'agents',
  initialState: agentsAdapter.getInitialState(),
  reducers: {
    /** Only for `takeInSites`, which keeps the live sites in step. */
    takenIn: (state, { payload: { updates, gone } }: PayloadAction<Taken>) => {
      // The plain table behind the draft: reading it makes no proxy per site, and it still shows
      // which sites were known before this action.
      const { entities } = original(state) ?? state;
      // Looking at all sites for the sake of a few would cost more than the few.
      for (const site of updates) {
        const known = entities[site.id];
        // The merge is shallow: an update that brings `settings` replaces the former ones as a
        // whole.
        if (known) state.entities[site.id] = { ...known, ...site };
      }
      // The cast relies on the caller, as nothing here checks that a new site is whole.
      const added = updates.filter(({ id }) => !entities[id]) as AgentState[];
      if (added.length > 0) agentsAdapter.addMany(state, added);
      // Comes last, so an id in both lists ends up removed.
      if (gone.length > 0) agentsAdapter.removeMany(state, gone);
    },

    initSubnets: (
      { entities },
      { payload }: PayloadAction<{ agentId: number; subnets: RoutedSubnet[] }>,
    ) => {
      const site = entities[payload.agentId];
      if (site) site.subnets = payload.subnets;
    },
    addSubnet: ({ entities }, { payload }: PayloadAction<SubnetChange>) => {
      const site = entities[payload.agentId];
      if (site) site.subnets = [...(site.subnets ?? []), payload.subnet];
    },
    editSubnet: ({ entities }, { payload: { agentId, subnet } }: PayloadAction<SubnetChange>) => {
      const site = entities[agentId];
      // Where no list was loaded it stays undefined, and so does not pass for a loaded one.
      if (site) site.subnets = site.subnets?.map((one) => (one.id === subnet.id ? subnet : one));
    },
    removeSubnet: ({ entities }, { payload }: PayloadAction<{ agentId: number; id: number }>) => {
      const site = entities[payload.agentId];
      if (site) site.subnets = site.subnets?.filter(({ id }) => id !== payload.id);
    },
  },
  extraReducers: (builder) =>
    builder.addCase(sensorsCounted, ({ entities }, { payload }) => {
      const site = entities[payload.id];
      if (!site) return;
      // Replaced as a whole: a payload without a limit clears the former one, and
      // `selectAgentSensorLimit` then falls back to the site's features.
      site.sensorsUsage = {
        total: payload.sensorsCount,
        tcp: payload.tcpCount,
        snmp: payload.snmpCount,
        customDrivers: payload.customDriversCount,
        limit: payload.limit,
      };
    }),
});

export const agentsReducer = agentsSlice.reducer;
export const agentsActions = agentsSlice.actions;
