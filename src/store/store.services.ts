/*
 * Tells the platform which reducer keeps which part of the global state, and has the store fetch
 * the TCP services once the signed-in moment comes. The keys matter: selectors read the state by
 * them, as those in userReducer do with state.user.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { agentsReducer } from './agentsSlice';
import { devicesReducer } from './devicesSlice';
import { externalIntegrationsReducer } from './externalIntegrations';
import { monitoringProfilesReducer } from './monitoring/monitoringProfilesSlice';
import { store } from './store';
import { systemReducer } from './systemReducer';
import { ormReducer } from './tables/ormReducer';
import { FETCH_TCP_SERVICES } from './tables/tcpServiceThunks';
import { userReducer } from './userReducer';

/**
 * FETCH_TCP_SERVICES() stands inside the function, so nothing is dispatched while this module
 * loads.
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
