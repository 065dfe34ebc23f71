import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** What the cards of this page need of the site that they belong to. */
export const useOpenSite = () =>
  useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return {
      siteId: site?.id ?? 0,
      zone: site?.timezone,
      isOnline: Boolean(site?.isOnline()),
      hasTunnels: Boolean(site?.hasVPNCapability()),
    };
  });
