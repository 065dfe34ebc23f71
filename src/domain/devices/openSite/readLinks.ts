/*
 * Reads which devices hang on which: the plain links, handed back to the caller, and the topology,
 * stored in data at once. A failed link read is logged and gives undefined, while a failed
 * topology read rejects and is left to the caller.
 */
import { logFailure } from '@/api/failure';
import { soundRecords } from '@/api/soundRecords';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { LinkRecord, TopologyLink } from '@/requests/devices/linkRecord';
import { agentLinkHandler, networkTopologyHandler } from '@/requests/sites/siteLinkHandlers';
import { changeDevices } from './changeDevices';
import { derivePlugs } from './deriveFlags';
import type { DeviceData } from './deviceData';
import { takeInTopology } from './networkTopology';

/** Devices are shown without their links rather than not at all. */
export function readLinks(
  siteId: number,
  lifetime: AbortSignal,
): Promise<LinkRecord[] | undefined> {
  // Undefined differs from an empty list: the refresh then leaves the links alone and asks again
  // next time.
  return agentLinkHandler.getLinks(siteId, lifetime).catch((error) => {
    logFailure('error retrieving links', error);
    return undefined;
  });
}

export async function readTopology(
  data: DeviceData,
  siteId: number,
  lifetime: AbortSignal,
): Promise<void> {
  const { links, from_discovered_links } = await networkTopologyHandler.getNetworkTopology(
    siteId,
    lifetime,
  );
  // An answer for a site that is no longer open would replace the maps of the current one.
  if (lifetime.aborted || siteId !== inject('agentService').getCurrentAgentID()) return;
  takeInTopology(data, {
    links: withBothEnds(links),
    from_discovered_links: withBothEnds(from_discovered_links),
  });
  // Plugs are derived for the whole list, since the maps were rebuilt from nothing.
  changeDevices(data.devices, (device, context) => derivePlugs(data, device, context));
  rootScope.$broadcast('NetworkTopologyUpdatedEvent');
}

const withBothEnds = (links: readonly TopologyLink[]) =>
  soundRecords(links, 'The network topology', ['host_device_id', 'attached_device_id']);
