import { deviceLink } from '@/components/deviceLink';
import { mayHoldWork, watchLayers } from '@/kit/layers/layerStack';
import { openLayers } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { latestLifetime, runAfter } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createPushService } from './pushService';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Somebody wants to see the device that a notification was about. */
    pushAlertReceived: [{ agent_id: number; device_id: number }];
  }
}

export const manifest: ServiceManifest = {
  services: { pushService: createPushService },
  moments: {
    signedIn(_user, lifetime) {
      const nextWish = latestLifetime(lifetime);
      const openDevice = ({ agent_id, device_id }: { agent_id: number; device_id: number }) => {
        const { to, params } = deviceLink({ id: device_id, agent_id, isDummy: false });
        const wish = nextWish();
        // They would cover the device. What comes after them, such as further notices, waits to be read.
        const layers = openLayers.read();
        const open = () => {
          if (mayHoldWork(document)) return;
          nextWish();
          for (const { window, close } of layers) if (!window.document) close();
          inject('router').stateService.go(to, params);
        };
        // A form that is open is finished first, and its next step comes right after it.
        const stopWatching = watchLayers(() => runAfter(0, open, wish));
        wish.addEventListener('abort', stopWatching);
        // In the same step, before the next notice shows: that one stays.
        open();
      };
      rootScope.$on('pushAlertReceived', openDevice, lifetime);
      return inject('pushService').register();
    },
  },
};
