import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A person to turn to at an organization. */
export interface Contact {
  id: number;
  organizationId: number;
  name?: string;
  eMail?: string;
  mobilePhone?: string;
  phone?: string;
}

const adapter = createEntityAdapter<Contact>();

function dropAllOf(
  state: ReturnType<typeof adapter.getInitialState>,
  organizationIds: readonly number[],
): void {
  const contacts = Object.values(state.entities);
  const gone = contacts.filter(({ organizationId }) => organizationIds.includes(organizationId));
  adapter.removeMany(
    state,
    gone.map(({ id }) => id),
  );
}

export const contactTable = createSlice({
  name: 'orm/Contact',
  initialState: adapter.getInitialState(),
  reducers: {
    CREATE_CONTACT: (state, { payload }: PayloadAction<Contact>) =>
      adapter.upsertOne(state, payload),
    CREATE_CONTACTS: (state, { payload }: PayloadAction<Contact[]>) =>
      adapter.upsertMany(state, payload),
    /** All that the organization has: others are gone. */
    CONTACTS_LOADED: (
      state,
      { payload }: PayloadAction<{ organizationId: number; contacts: Contact[] }>,
    ) => {
      dropAllOf(state, [payload.organizationId]);
      adapter.upsertMany(state, payload.contacts);
    },
    DELETE_CONTACT: (state, { payload }: PayloadAction<Pick<Contact, 'id' | 'organizationId'>>) =>
      adapter.removeOne(state, payload.id),
    DELETE_ALL_CONTACTS_OF_ORGANIZATIONS: (state, { payload }: PayloadAction<number[]>) =>
      dropAllOf(state, payload),
  },
});

export const contactActions = contactTable.actions;
