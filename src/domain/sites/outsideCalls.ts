/*
 * Offers site functions to callers outside: loading or handing over all sites, and creating
 * devices in the open one. Both ways of getting sites end in `takeInSites`, directly here or
 * within `loadOverview`.
 */
import { updateAgentAndDevicesVigilsConsumption } from '@/domain/devices/sensors/siteSensors';
import { deviceProtocolHandler } from '@/requests/devices/deviceHandler';
import type { AgentRecord } from '@/requests/sites/agentRecord';
import { supportAgentStatusHandler } from '@/requests/sites/supportAgentStatusHandler';
import { beforeAsking } from '../core/acceptedWrites';
import { loadOverview } from './overview';
import type { SitesData } from './sitesData';
import { takeInSites } from './takeInSites';

type SitesById = Record<number, AgentRecord>;

interface SiteSetup {
  /** All that the user has: sites that are missing are gone. */
  availableAgents: SitesById;
  deferredPromise?: { resolve(answer: { data: SitesById }): void };
}

/** What features that are kept elsewhere ask of the sites, and nobody here. */
export function createOutsideCalls(data: SitesData) {
  // Binds a request to the open site. The id is read when the device is created, not when this
  // object is built, so the same function serves whichever site is open then.
  const toOpenSite =
    <Answer>(create: (siteId: number, device: object) => Promise<Answer>) =>
    (device: object) =>
      create(data.current.id as number, device);

  return {
    async getAvailableAgents(): Promise<{ data: SitesById }> {
      // This has already taken the sites in; what remains is to key them by id.
      const sites = await loadOverview();
      return { data: Object.fromEntries(sites.map((site) => [site.id, site])) };
    },
    async setupAgents({ availableAgents, deferredPromise }: SiteSetup): Promise<void> {
      const sites = Object.values(availableAgents);
      // The records come from the caller, so the time of asking is simply now.
      takeInSites(sites, { asked: beforeAsking(), isComplete: true, keepsStored: true });
      // Resolved after the sites are taken in, so whoever waits for it finds them handed over
      // already.
      deferredPromise?.resolve({ data: availableAgents });
    },

    getAgentVigils: () => updateAgentAndDevicesVigilsConsumption(data.current.id as number),
    getSupportAgentStatus: supportAgentStatusHandler.getSupportAgentStatus,

    createExternalIPDevice: toOpenSite(deviceProtocolHandler.createExternalIPDevice),
    createDummyDevice: toOpenSite(deviceProtocolHandler.createDummyDevice),
    createProxyDevice: toOpenSite(deviceProtocolHandler.createProxyDevice),
  };
}
