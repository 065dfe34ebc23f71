import { useEffect, useEffectEvent } from 'react';
import { rootScope } from '@/platform/rootScope';

interface OfSite {
  agentId: number;
}

interface SharingOrders {
  OpenInviteAGuestPopup: [OfSite];
  OpenManageTeamPopup: [OfSite];
  OpenShareWithTarvexPopup: [OfSite];
}
declare module '@/platform/rootScope' {
  interface RootEvents extends SharingOrders {
    /** Who may come in on the site was read, or can't be: the screen that shares it takes orders. */
    OwnerReady: [OfSite];
  }
}

const names: (keyof SharingOrders)[] = [
  'OpenInviteAGuestPopup',
  'OpenManageTeamPopup',
  'OpenShareWithTarvexPopup',
];

/** Lets others open the questions of the screen that shares a site, each of them once a visit. */
export function useSharingOrders(
  siteId: number,
  isReady: boolean,
  orders: Record<keyof SharingOrders, () => void>,
): void {
  const follow = useEffectEvent((name: keyof SharingOrders) => orders[name]());
  useEffect(() => {
    const stops = names.map((name) => {
      const stop = rootScope.$on(name, ({ agentId }) => {
        if (agentId !== siteId) return;
        stop();
        follow(name);
      });
      return stop;
    });
    return () => {
      for (const stop of stops) stop();
    };
  }, [siteId]);
  useEffect(() => {
    if (isReady) rootScope.$broadcast('OwnerReady', { agentId: siteId });
  }, [siteId, isReady]);
}
