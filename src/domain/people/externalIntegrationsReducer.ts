/*
 * Keeps external integrations in a map whose keys come from integrationKey. A load replaces the
 * whole map and settles both flags, while connecting and disconnecting touch single entries and
 * leave the flags alone.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  ExternalIntegrationsConnect,
  ExternalIntegrationsDisconnectById,
  ExternalIntegrationsDisconnectByName,
  ExternalIntegrationsLoadedAction,
  ExternalIntegrationsLoading,
  type ExternalIntegrationsState,
  integrationKey,
} from './externalIntegrations';

const initialState: ExternalIntegrationsState = { items: {}, isLoading: true, isComplete: false };

export const externalIntegrationsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(ExternalIntegrationsLoadedAction, (_state, { payload }) => ({
      items: Object.fromEntries(payload.map((item) => [integrationKey(item), item])),
      isLoading: false,
      isComplete: true,
    }))
    .addCase(ExternalIntegrationsLoading, (state, { payload }) => {
      state.isLoading = payload;
    })
    .addCase(ExternalIntegrationsConnect, ({ items }, { payload }) => {
      // Connecting again under the same key replaces the entry, so no duplicates arise.
      items[integrationKey(payload)] = payload;
    })
    .addCase(ExternalIntegrationsDisconnectById, ({ items }, { payload }) => {
      // The kind and the id alone must be enough to derive the key of a channel; deleting an
      // absent key does nothing.
      delete items[integrationKey({ kind: 'channel', id: payload })];
    })
    .addCase(ExternalIntegrationsDisconnectByName, ({ items }, { payload }) => {
      for (const item of Object.values(items)) {
        // Several integrations may share a service name, so the loop goes on after a match.
        if (item.serviceName === payload) delete items[integrationKey(item)];
      }
    }),
);
