import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** How many organizations a user has, and how many of them have a site offline. */
export interface InventoryOrganization {
  /** Of the signed-in user, also while acting for a partner. */
  id: number;
  totalOrganizationCount: number;
  totalOrganizationWithSitesOfflineCount: number;
}

const adapter = createEntityAdapter<InventoryOrganization>();

export const inventoryOrganizationTable = createSlice({
  name: 'orm/InventoryOrganization',
  initialState: adapter.getInitialState(),
  reducers: {
    COUNTERS_LOADED: (state, { payload }: PayloadAction<InventoryOrganization>) =>
      adapter.upsertOne(state, payload),
    /** After sites were linked or unlinked: how many organizations more have a site offline. */
    OFFLINE_COUNTER_CHANGED: (
      state,
      { payload: { id, by } }: PayloadAction<{ id: number; by: number }>,
    ) => {
      const record = state.entities[id];
      if (record) record.totalOrganizationWithSitesOfflineCount += by;
    },
  },
});

export const inventoryOrganizationActions = inventoryOrganizationTable.actions;
