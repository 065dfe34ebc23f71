import { createEntityAdapter, createReducer } from '@reduxjs/toolkit';
import { CREATE_OR_UPDATE_USER, type UserRow } from '../people/userRow';

const adapter = createEntityAdapter<UserRow>();

export const userTable = createReducer(adapter.getInitialState(), (builder) =>
  builder.addCase(CREATE_OR_UPDATE_USER, (state, { payload }) =>
    // The store freezes what it holds, and screens mark the user's own channels.
    adapter.upsertOne(state, structuredClone(payload) as UserRow),
  ),
);
