/*
 * Gathers the connected services from three sources, the settings, the documentation systems and
 * the contact channels, and puts them into the store as one list. The sources are read together
 * and the list is replaced only when all have answered. connectedServices wraps this loading as a
 * kept question, whose answer is the stored list once it is complete.
 */
import { keptQuestion } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import type { UserSettings } from '@/requests/account/userRecord';
import {
  type ConnectedService,
  externalIntegrationHandler,
} from '@/requests/integrations/externalIntegrationHandler';
import { type AppThunk, store } from '../core/store';
import {
  type ExternalIntegration,
  ExternalIntegrationsLoadedAction,
  ExternalIntegrationsLoading,
  ID_DTOOLS,
  integrationOfChannel,
} from './externalIntegrations';

/** Loads what the user has connected. After a failure all is as it was before. */
export const ExternalIntegrationsInit =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    // Taken before the first wait, so it belongs to the session that asked and not to one that may
    // begin later.
    const session = sessionLifetime.signal;
    const user = inject('userService').getUser();
    dispatch(ExternalIntegrationsLoading(true));
    try {
      // One failure rejects all three, and nothing of the others is put into the list. The
      // channels are forced, so a list held from earlier is not reused.
      const [settings, systems, channels] = await Promise.all([
        inject('settingsService').getSettings(),
        externalIntegrationHandler.getConnectedServices(),
        user.fetchCommunicationChannels(true),
      ]);
      if (session.aborted) return;
      // Switched in another window, it decides here too what sites offer.
      user.update({ settings: { ...user.settings, dtools: settings.dtools === true } });
      const known = soundRecords(systems, 'Connected documentation systems', ['id', 'name']);
      dispatch(
        ExternalIntegrationsLoadedAction([
          ...dtoolsOf(settings),
          ...known.map(integrationOfSystem),
          ...channels.map(integrationOfChannel),
        ]),
      );
    } catch (error) {
      // After the sign-out a failure concerns nobody any more, so it ends quietly and leaves the
      // store alone.
      if (session.aborted) return;
      // If an earlier loading was complete, this gives false and the old list is shown again. If
      // none ever was, it stays true, so that an empty or partial list is not taken for the
      // answer.
      dispatch(ExternalIntegrationsLoading(!getState().external_integrations.isComplete));
      throw error;
    }
  };

/** What is connected, once it has been read. */
export const connectedServices = keptQuestion(
  'connectedServices',
  () => store.dispatch(ExternalIntegrationsInit()),
  {
    kept: () => {
      // An empty but complete list is a valid answer; undefined means that it still has to be
      // read.
      const { items, isComplete } = store.getState().external_integrations;
      return isComplete ? Object.values(items) : undefined;
    },
  },
);

const dtoolsOf = ({ dtools }: UserSettings): ExternalIntegration[] =>
  dtools ? [{ id: ID_DTOOLS, kind: 'system', serviceName: 'DTOOLS' }] : [];

function integrationOfSystem(system: ConnectedService): ExternalIntegration {
  const { id, name, url, public_key, company_id } = system;
  // The name may arrive as a number: 42 becomes '42' instead of failing at toUpperCase.
  const serviceName = String(name).toUpperCase();
  const integration = { id, kind: 'system', serviceName } as const;
  // Only the two systems named here keep details of their connection, and this one just its
  // address; for others they are left out of the store.
  if (serviceName === 'SYNCROMSP-DOC') return { ...integration, url };
  if (serviceName === 'CONNECTWISE-DOC') return { ...integration, url, public_key, company_id };
  return integration;
}
