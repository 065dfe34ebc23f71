import { createReducer } from '@reduxjs/toolkit';
import {
  ExternalIntegrationsConnect,
  ExternalIntegrationsDisconnectById,
  ExternalIntegrationsDisconnectByName,
  ExternalIntegrationsLoadedAction,
  ExternalIntegrationsLoading,
  type ExternalIntegrationsState,
} from './externalIntegrations';

const initialState: ExternalIntegrationsState = { items: {}, isLoading: true };

export const externalIntegrationsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(ExternalIntegrationsLoadedAction, (_state, { payload }) => ({
      items: payload,
      isLoading: false,
    }))
    .addCase(ExternalIntegrationsLoading, (state, { payload }) => {
      state.isLoading = payload;
    })
    .addCase(ExternalIntegrationsConnect, ({ items }, { payload }) => {
      items[payload.id] = payload;
    })
    .addCase(ExternalIntegrationsDisconnectById, ({ items }, { payload }) => {
      delete items[payload];
    })
    .addCase(ExternalIntegrationsDisconnectByName, ({ items }, { payload }) => {
      for (const { id, serviceName } of Object.values(items)) {
        if (serviceName === payload) delete items[id];
      }
    }),
);
