/*
 * Keeps user rows by id; its one action adds a row or merges it into the stored one.
 */
import { createEntityAdapter, createReducer } from '@reduxjs/toolkit';
import { CREATE_OR_UPDATE_USER, type UserRow } from '../userRow';

const adapter = createEntityAdapter<UserRow>();

/**
 * The merge is shallow: fields that the payload lacks keep their stored values.
 */
export const userTable = createReducer(adapter.getInitialState(), (builder) =>
  builder.addCase(CREATE_OR_UPDATE_USER, (state, { payload }) =>
    adapter.upsertOne(state, payload as UserRow),
  ),
);
