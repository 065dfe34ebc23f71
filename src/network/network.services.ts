/*
 * Registers the network services by the names they are injected with, and ties two of them to the
 * application's moments: the latest speed test is fetched when a site opens, and the security
 * service's timeouts are cleared when the session ends.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAgentWebSocketService } from './diagnostics/agentWebSocketService';
import { createNetToolsService } from './diagnostics/netToolsService';
import { discoveryService } from './discovery/discoveryService';
import { createSecurityService } from './security/securityService';

export const manifest: ServiceManifest = {
  services: {
    agentWebSocketService: createAgentWebSocketService,
    // This one exists already when the module is loaded; the function just hands it over.
    discoveryService: () => discoveryService,
    netToolsService: createNetToolsService,
    securityService: createSecurityService,
  },
  moments: {
    siteOpened: (_site, lifetime) => inject('netToolsService').fetchLatestSpeedTest(lifetime),
    signedIn(_user, lifetime) {
      const { clearTimeouts } = inject('securityService');
      lifetime.addEventListener('abort', clearTimeouts, { once: true });
    },
  },
};
