import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { createAction } from '../core/createAction';
import type { RootState } from '../core/store';

declare module '../core/store' {
  interface RootState {
    external_integrations: ExternalIntegrationsState;
  }
}

/** A service that the user has connected. */
export interface ExternalIntegration {
  id: number;
  /** The service counts each kind from one. */
  kind: 'system' | 'channel';
  /** In upper case, such as "DTOOLS" or "ZENDESK". */
  serviceName: string;
  url?: string;
  public_key?: string;
  company_id?: string;
}

export interface ExternalIntegrationsState {
  /** The integrations by their `integrationKey`. */
  items: Record<string, ExternalIntegration>;
  isLoading: boolean;
  /** All of them were read; one that was just connected may stand there alone before. */
  isComplete: boolean;
}

export const integrationKey = ({ kind, id }: Pick<ExternalIntegration, 'kind' | 'id'>): string =>
  `${kind} ${id}`;

/** D-Tools has no id on the service. */
export const ID_DTOOLS = -1;

export const ExternalIntegrationsLoadedAction = createAction<ExternalIntegration[]>(
  'EXTERNAL_INTEGRATION_LOADED',
);
export const ExternalIntegrationsLoading = createAction<boolean>('EXTERNAL_INTEGRATION_LOADING');
export const ExternalIntegrationsConnect = createAction<ExternalIntegration>(
  'EXTERNAL_INTEGRATION_CONNECT',
);
/** For contact channels; documentation systems go by their names. */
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
  kind: 'channel',
  serviceName: String(type === 'TICKETING_SYSTEM' ? endpoint : type).toUpperCase(),
});

/** The connection itself, if the service of this name is connected. */
export const selectIsServiceConnected = (
  { external_integrations: { items } }: RootState,
  name: string,
): ExternalIntegration | undefined =>
  Object.values(items).find(({ serviceName }) => serviceName === name.toUpperCase());
