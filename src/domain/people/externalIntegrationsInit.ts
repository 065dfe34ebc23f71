import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import type { UserSettings } from '@/requests/account/userRecord';
import {
  type ConnectedService,
  externalIntegrationHandler,
} from '@/requests/integrations/externalIntegrationHandler';
import type { AppThunk } from '../core/store';
import {
  type ExternalIntegration,
  ExternalIntegrationsLoadedAction,
  ExternalIntegrationsLoading,
  ID_DTOOLS,
  integrationOfChannel,
} from './externalIntegrations';

/** Loads what the user has connected. After a failure the known integrations stay. */
export const ExternalIntegrationsInit = (): AppThunk<Promise<void>> => async (dispatch) => {
  const session = sessionLifetime.signal;
  const user = inject('userService').getUser();
  dispatch(ExternalIntegrationsLoading(true));
  try {
    const [settings, systems, channels] = await Promise.all([
      inject('settingsService').getSettings(),
      externalIntegrationHandler.getConnectedServices(),
      user.fetchCommunicationChannels(),
    ]);
    if (session.aborted) return;
    const items = [
      ...dtoolsOf(settings),
      ...systems.map(integrationOfSystem),
      ...channels.map(integrationOfChannel),
    ];
    dispatch(ExternalIntegrationsLoadedAction(Object.fromEntries(items.map((i) => [i.id, i]))));
  } catch (error) {
    if (session.aborted) return;
    logFailure('Could not load the connected services', error);
    dispatch(ExternalIntegrationsLoading(false));
  }
};

const dtoolsOf = ({ dtools }: UserSettings): ExternalIntegration[] =>
  dtools ? [{ id: ID_DTOOLS, serviceName: 'DTOOLS' }] : [];

function integrationOfSystem(system: ConnectedService): ExternalIntegration {
  const { id, name, url, public_key, company_id } = system;
  const integration = { id, serviceName: name.toUpperCase() };
  if (name === 'SYNCROMSP-DOC') return { ...integration, url };
  if (name === 'CONNECTWISE-DOC') return { ...integration, url, public_key, company_id };
  return integration;
}
