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

export const contactTable = createSlice({
  name: 'orm/Contact',
  initialState: adapter.getInitialState(),
  reducers: {
    CREATE_CONTACT: (state, { payload }: PayloadAction<Contact>) =>
      adapter.upsertOne(state, payload),
    CREATE_CONTACTS: (state, { payload }: PayloadAction<Contact[]>) =>
      adapter.upsertMany(state, payload),
    DELETE_CONTACT: (state, { payload }: PayloadAction<Pick<Contact, 'id' | 'organizationId'>>) =>
      adapter.removeOne(state, payload.id),
    DELETE_ALL_CONTACTS_OF_ORGANIZATIONS: (state, { payload }: PayloadAction<number[]>) => {
      const gone = Object.values(state.entities).filter(({ organizationId }) =>
        payload.includes(organizationId),
      );
      adapter.removeMany(
        state,
        gone.map(({ id }) => id),
      );
    },
  },
});

export const contactActions = contactTable.actions;
