/*
 * Registers the site services and the reducer behind `agents` in the store, and starts watching
 * the network at sign-in, on the lifetime that comes with that moment.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { agentFactory } from './agentFactory';
import { createAgentService } from './agentService';
import { agentsReducer } from './agentsSlice';
import { createNetworkStatusService } from './networkStatusService';

export const manifest: ServiceManifest = {
  services: {
    // Wrapped, because `agentFactory` is itself the service, not its creator.
    agentFactory: () => agentFactory,
    agentService: createAgentService,
    networkStatusService: createNetworkStatusService,
  },
  reducers: { agents: agentsReducer },
  moments: {
    signedIn: (_user, lifetime) => inject('networkStatusService').monitorNetworkStatus(lifetime),
  },
};
