import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Organization } from './organizationTable';

/** How far a user has looked through the organizations: what is searched, the page, the counters. */
export interface InventoryOrganization {
  /** Of the signed-in user, also while acting for a partner. */
  id: number;
  textMatch?: string;
  filters?: Record<string, unknown>;
  sort?: Record<string, unknown>;
  currentPage?: number;
  loading?: boolean;
  error?: unknown;
  searchError?: string;
  fetchTimestamp?: number;
  currentPageOrganizationIds?: number[];
  currentSearchHits?: number;
  counterLoading?: boolean;
  totalOrganizationCount?: number;
  totalOrganizationWithSitesOfflineCount?: number;
}

type Inventory = InventoryOrganization;
/** Those fields of the record that an action names. */
type With<Field extends keyof Inventory = 'id'> = PayloadAction<Pick<Inventory, 'id' | Field>>;
type SearchOutcome = Pick<Inventory, 'id' | 'error' | 'currentSearchHits' | 'searchError'> & {
  data: (Partial<Organization> & { id: number })[];
};

const adapter = createEntityAdapter<Inventory>();
type State = ReturnType<typeof adapter.getInitialState>;

const change = (state: State, { id, ...changes }: Inventory) =>
  adapter.updateOne(state, { id, changes });
const setGiven = (state: State, { payload }: PayloadAction<Inventory>) => change(state, payload);

export const inventoryOrganizationTable = createSlice({
  name: 'orm/InventoryOrganization',
  initialState: adapter.getInitialState(),
  reducers: {
    INIT_INVENTORY_ORGANIZATION: (state, { payload }: With) =>
      adapter.addOne(state, { id: payload.id }),
    SET_CURRENT_PAGE: (state, action: With<'currentPage'>) => setGiven(state, action),
    SET_TEXTMATCH: (state, action: With<'textMatch'>) => setGiven(state, action),
    SET_FILTERS: (state, action: With<'filters'>) => setGiven(state, action),
    SET_SORT: (state, action: With<'sort'>) => setGiven(state, action),

    START_COUNTERS_LOADING: (state, { payload }: With) =>
      adapter.upsertOne(state, { id: payload.id, counterLoading: true }),
    /** A counter that is not given is not known. */
    END_COUNTERS_LOADING: (
      state,
      {
        payload: { id, totalOrganizationCount, totalOrganizationWithSitesOfflineCount },
      }: With<'totalOrganizationCount' | 'totalOrganizationWithSitesOfflineCount'>,
    ) =>
      change(state, {
        id,
        counterLoading: false,
        totalOrganizationCount,
        totalOrganizationWithSitesOfflineCount,
      }),
    INCREASE_TOTAL_COUNTER: (state, { payload: { id } }: With) => {
      const count = state.entities[id]?.totalOrganizationCount;
      change(state, {
        id,
        counterLoading: false,
        totalOrganizationCount: count === undefined ? undefined : count + 1,
      });
    },
    /** After sites were linked or unlinked: how many organizations more have a site offline. */
    OFFLINE_COUNTER_CHANGED: (
      state,
      { payload: { id, by } }: PayloadAction<{ id: number; by: number }>,
    ) => {
      const record = state.entities[id];
      if (record?.totalOrganizationWithSitesOfflineCount !== undefined) {
        record.totalOrganizationWithSitesOfflineCount += by;
      }
    },

    ADD_ORGANIZATION_ON_TOP_OF_INVENTORY: (
      state,
      { payload: { id, organizationId } }: PayloadAction<{ id: number; organizationId: number }>,
    ) => {
      const ids = state.entities[id]?.currentPageOrganizationIds ?? [];
      change(state, { id, currentPageOrganizationIds: [organizationId, ...ids] });
    },
    REMOVE_ORGANIZATION_ON_PAGE: (
      state,
      {
        payload: { id, organizationIds },
      }: PayloadAction<{ id: number; organizationIds: number[] }>,
    ) => {
      const ids = state.entities[id]?.currentPageOrganizationIds;
      change(state, {
        id,
        currentPageOrganizationIds: ids?.filter((onPage) => !organizationIds.includes(onPage)),
      });
    },

    START_LOADING: (state, { payload }: With) =>
      adapter.upsertOne(state, { id: payload.id, loading: true, error: null }),
    END_LOADING: {
      prepare: (payload: SearchOutcome) => ({ payload, meta: { now: Date.now() } }),
      reducer: (
        state,
        { payload, meta }: PayloadAction<SearchOutcome, string, { now: number }>,
      ) => {
        const { id, data, error, currentSearchHits, searchError } = payload;
        adapter.upsertOne(state, {
          id,
          currentPageOrganizationIds: data.map((organization) => organization.id),
          error,
          currentSearchHits,
          searchError,
          fetchTimestamp: meta.now,
          loading: false,
        });
      },
    },
  },
});

export const inventoryOrganizationActions = inventoryOrganizationTable.actions;
