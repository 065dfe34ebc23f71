/*
 * Keeps `networkOffline` in the shared site data in step with the device's connection. A timer
 * compares it with the browser's state and broadcasts changes; where a native bridge offers
 * network information, its change events set it as well and start another LAN pairing.
 */
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { runEvery } from '@/platform/lifetime';
import { liveChanged } from '@/platform/live';
import { nativeBridge, platformReady } from '@/platform/nativeBridge';
import { isSelenium } from '@/platform/platformDetector';
import { rootScope } from '@/platform/rootScope';

declare module '@/platform/injector' {
  interface Services {
    networkStatusService: ReturnType<typeof createNetworkStatusService>;
  }
}

/** Shorter outages are nobody's concern. */
const CHECK_EVERY = 5000;

/** Notices when this device loses its network, or comes into another one. */
export function createNetworkStatusService() {
  const { data, attemptLANPairing } = inject('agentService');

  const check = () => {
    // Only an explicit false counts as offline.
    const isOffline = navigator.onLine === false;
    if (data.networkOffline === isOffline) return;
    data.networkOffline = isOffline;
    rootScope.$broadcast('$getStatusEvent');
  };

  return {
    async monitorNetworkStatus(lifetime: AbortSignal): Promise<void> {
      if (isDemo()) return;
      runEvery(CHECK_EVERY, check, lifetime);
      await platformReady();
      const network = nativeBridge()?.networkInformation;
      if (!network || lifetime.aborted) return;
      network.onChange((change) => {
        // The listener is registered without the signal, so it has to fall silent by itself once
        // the lifetime is over.
        if (lifetime.aborted) return;
        data.networkOffline = change === 'offline';
        void attemptLANPairing();
        liveChanged();
      });
      if (!isSelenium()) data.networkOffline = network.isOffline();
    },
  };
}
