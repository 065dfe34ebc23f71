import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';
import { renewable } from '@/platform/lifetime';
import { compareVersions } from './compareVersions';
import { createSiteSettings } from './createSiteSettings';
import { isOnSameNetwork } from './lanPairing';
import { createLastSite } from './lastSite';
import { createOutsideCalls } from './outsideCalls';
import { siteLifetime } from './siteLifetime';
import { loadSite } from './siteOpening';
import { createSitePeople } from './sitePeople';
import { createSiteReads } from './siteReads';
import { clearSitesData, createSitesData } from './sitesData';

declare module '@/platform/injector' {
  interface Services {
    agentService: AgentService;
  }
}

interface SiteOpening {
  stateParams?: { agentId: number | string };
  fetchAgentFeatures?: boolean;
}

type AgentService = ReturnType<typeof createAgentService>;

/** Holds the user's sites as live objects, and which of them is open. */
export function createAgentService() {
  const data = createSitesData();
  const timers = renewable(siteLifetime);
  const reads = createSiteReads(data, timers);
  const lastSite = createLastSite();

  const service = {
    data,
    ...reads,
    ...createSiteSettings(data),
    ...createSitePeople(data),
    ...createOutsideCalls(data),
    compareVersions,

    getAgent: (id: number | string): Agent | undefined => data.agents[Number(id)],
    getCurrentAgentID: (): number | undefined => data.current.id,
    getCurrentAgent: (): Agent | undefined => data.agents[data.current.id ?? 0],
    /** The collector's address on the site's own network. */
    getCurrentAgentIp: (): string | undefined =>
      service.getCurrentAgent()?.listen_on?.split(':')[0],
    isCurrentAgentLANPaired: (): boolean => Boolean(data.current.lan),

    /** What was under way for the former site ends. One whose time has run out can't be opened. */
    setCurrentAgentId(id: number | string): void {
      const site = service.getAgent(id);
      if (site?.access_right?.mode === 'EXPIRED') {
        inject('localNotification').data.notification = true;
        return;
      }
      if (Number(id) === data.current.id) return;
      service.cleanCurrentAgent();
      data.current = {
        id: Number(id),
        mine: site?.access_right?.status === 'OWNED',
      };
      if (site) lastSite.keep(site);
    },
    cleanCurrentAgent(): void {
      siteLifetime.end();
      data.current = {};
      lastSite.forget();
    },

    /** Whether the collector measures delays all the time stands among the settings. */
    fetchPeriodicalRTD: (): Promise<void> => service.getAgentSettings(),

    /** Without parameters of a state, the open site is loaded again. */
    async loadCurrentAgentResourcesProView({
      stateParams,
      fetchAgentFeatures = true,
    }: SiteOpening = {}): Promise<void> {
      if (stateParams) service.setCurrentAgentId(stateParams.agentId);
      const site = service.getCurrentAgent();
      if (!site || (stateParams && site.id !== Number(stateParams.agentId))) {
        throw new Error('Agent undefined');
      }
      await loadSite(site, fetchAgentFeatures);
      reads.startStatusPolling();
    },

    /** Whether the collector can be reached without the service; only a phone can tell. */
    async attemptLANPairing(): Promise<void> {
      const { current } = data;
      current.lan = (await isOnSameNetwork(service.getCurrentAgent())) ?? current.lan;
    },

    clearTimeouts: (): void => timers.end(),
    cleanData(): void {
      service.cleanCurrentAgent();
      clearSitesData(data);
    },
  };
  return service;
}
