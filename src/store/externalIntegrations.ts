/*
 * Keeps the services that the user has connected in a table by id, with a flag that tells whether
 * they are being loaded. The actions replace the whole table, set the flag, add one entry, or
 * remove entries by id or by name. integrationOfChannel turns a communication channel into such an
 * entry: a ticketing system with the endpoint "zendesk" becomes "ZENDESK".
 */
import { createAction } from '@reduxjs/toolkit';
import type { CommunicationChannel } from '@/api/alertRecords';
import type { RootReducer } from './store';

declare module './store' {
  interface RootState {
    external_integrations: ExternalIntegrationsState;
  }
}

/** A service that the user has connected. */
export interface ExternalIntegration {
  id: number;
  /** In upper case, such as "DTOOLS" or "ZENDESK". */
  serviceName: string;
  url?: string;
  public_key?: string;
  company_id?: string;
}

interface ExternalIntegrationsState {
  items: Record<number, ExternalIntegration>;
  isLoading: boolean;
}

/** D-Tools has no id on the service. */
export const ID_DTOOLS = -1;

export const ExternalIntegrationsLoadedAction = createAction<Record<number, ExternalIntegration>>(
  'EXTERNAL_INTEGRATION_LOADED',
);
export const ExternalIntegrationsLoading = createAction<boolean>('EXTERNAL_INTEGRATION_LOADING');
export const ExternalIntegrationsConnect = createAction<ExternalIntegration>(
  'EXTERNAL_INTEGRATION_CONNECT',
);
export const ExternalIntegrationsDisconnectById = createAction<number>(
  'EXTERNAL_INTEGRATION_DISCONNECT_BY_ID',
);
export const ExternalIntegrationsDisconnectByName = createAction<string>(
  'EXTERNAL_INTEGRATION_DISCONNECT_BY_NAME',
);

/** A ticketing system counts by its name, other contact channels by their kind. */
export const integrationOfChannel = ({
  id,
  type,
  endpoint,
}: CommunicationChannel): ExternalIntegration => ({
  id,
  serviceName: (type === 'TICKETING_SYSTEM' ? endpoint : type).toUpperCase(),
});

/**
 * Starts as loading, so that the empty table at the start isn't mistaken for a user without
 * integrations.
 */
export const externalIntegrationsReducer: RootReducer<ExternalIntegrationsState> = (
  state = { items: {}, isLoading: true },
  action,
) => {
  // Copies what stays into a new table, since a reducer must not change the state it was given. If
  // nothing matches, the contents are the same but the objects are still new.
  const without = (isGone: (item: ExternalIntegration) => boolean) => ({
    ...state,
    items: Object.fromEntries(Object.entries(state.items).filter(([, item]) => !isGone(item))),
  });
  if (ExternalIntegrationsLoadedAction.match(action)) {
    // Replaces the table instead of merging, so entries that the payload lacks are gone, and ends
    // the loading in the same step.
    return { items: action.payload, isLoading: false };
  }
  if (ExternalIntegrationsLoading.match(action)) return { ...state, isLoading: action.payload };
  if (ExternalIntegrationsConnect.match(action)) {
    // An entry with the same id is overwritten, so connecting twice leaves one.
    return { ...state, items: { ...state.items, [action.payload.id]: action.payload } };
  }
  if (ExternalIntegrationsDisconnectById.match(action)) {
    return without(({ id }) => id === action.payload);
  }
  if (ExternalIntegrationsDisconnectByName.match(action)) {
    // Compares exactly, so the name has to come in upper case like the stored ones: "zendesk"
    // would not remove "ZENDESK". All entries with the name go.
    return without(({ serviceName }) => serviceName === action.payload);
  }
  return state;
};
