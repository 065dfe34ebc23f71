import { deviceLink } from '@/components/deviceLink';
import { openLayers } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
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
      const openDevice = ({ agent_id, device_id }: { agent_id: number; device_id: number }) => {
        const { to, params } = deviceLink({ id: device_id, agent_id, isDummy: false });
        // What is open would cover the device. Further notices still wait for their turn.
        for (const { close } of openLayers.read()) close();
        inject('router').stateService.go(to, params);
      };
      rootScope.$on('pushAlertReceived', openDevice, lifetime);
      return inject('pushService').register();
    },
  },
};
