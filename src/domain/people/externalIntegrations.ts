import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { createAction } from '../core/createAction';

declare module '../core/store' {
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

export interface ExternalIntegrationsState {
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
