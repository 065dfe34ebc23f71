/*
 * Hands the platform the reducers under the keys by which the state is read, and loads the TCP
 * services once somebody signs in.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { monitoringProfilesReducer } from '../alerts/monitoringProfilesSlice';
import { devicesReducer } from '../devices/store/devicesSlice';
import { ormReducer } from '../organizations/ormReducer';
import { FETCH_TCP_SERVICES } from '../organizations/tcpServiceThunks';
import { externalIntegrationsReducer } from '../people/externalIntegrations';
import { userReducer } from '../people/userReducer';
import { agentsReducer } from '../sites/agentsSlice';
import { store } from './store';
import { systemReducer } from './systemReducer';

/**
 * The order of the reducers does not matter to what they see of each other: the store gives them
 * all the root state from before the action.
 */
export const manifest: ServiceManifest = {
  reducers: {
    agents: agentsReducer,
    devices: devicesReducer,
    external_integrations: externalIntegrationsReducer,
    monitoringProfiles: monitoringProfilesReducer,
    orm: ormReducer,
    system: systemReducer,
    user: userReducer,
  },
  moments: { signedIn: () => store.dispatch(FETCH_TCP_SERVICES()) },
};
