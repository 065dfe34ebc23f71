import type { ServiceManifest } from '@/platform/serviceManifest';
import { agentsReducer } from './agentsSlice';
import { devicesReducer } from './devicesSlice';
import { externalIntegrationsReducer } from './externalIntegrations';
import { monitoringProfilesReducer } from './monitoring/monitoringProfilesSlice';
import { systemReducer } from './systemReducer';
import { loadTcpServices } from './tables/loadTcpServices';
import { ormReducer } from './tables/ormReducer';
import { userReducer } from './userReducer';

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
  moments: { signedIn: (_user, lifetime) => loadTcpServices(lifetime) },
};
