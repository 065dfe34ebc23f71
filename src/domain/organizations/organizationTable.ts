import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A customer of the provider, with the sites that belong to it. */
export interface Organization {
  id: number;
  name: string;
  /** The provider's own reference; null when empty. */
  externalReference?: string | null;
  creationTime?: string | number;
  licenceOwnerId?: number;
  details?: { agents: number[] };
  counters?: { contacts: number };
  /** The record that counts it. */
  inventoryId?: number;
  userId?: number;
}

type OrganizationChanges = Partial<Organization> & { id: number };

const adapter = createEntityAdapter<Organization>();
/** Fields that a record lacks keep their values. */
const merge = (state: ReturnType<typeof adapter.getInitialState>, records: OrganizationChanges[]) =>
  adapter.upsertMany(state, records as Organization[]);

export const organizationTable = createSlice({
  name: 'orm/Organization',
  initialState: adapter.getInitialState(),
  reducers: {
    CREATE_ORGANIZATION: (state, { payload }: PayloadAction<OrganizationChanges>) =>
      merge(state, [payload]),
    CREATE_ORGANIZATIONS: (state, { payload }: PayloadAction<OrganizationChanges[]>) =>
      merge(state, payload),
    DELETE_ORGANIZATIONS: (state, { payload }: PayloadAction<number[]>) =>
      adapter.removeMany(state, payload),
  },
});

export const organizationActions = organizationTable.actions;
