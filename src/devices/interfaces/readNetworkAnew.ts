import { beforeAsking, noteWrite } from '@/domain/core/acceptedWrites';
import { readLinks } from '@/domain/devices/openSite/readLinks';
import { takeInDevices } from '@/domain/devices/openSite/takeInDevices';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';

/**
 * After people have said what hangs on a port. The ports are worked out of the site's links, and both
 * of them tell together which links were drawn by hand.
 */
export async function readNetworkAnew(siteId: number, hostId: number): Promise<void> {
  const { signal } = siteLifetime;
  // A refresh that is under way still brings the former links.
  noteWrite(`links of site ${siteId}`);
  const asked = beforeAsking();
  const links = await readLinks(siteId, signal);
  if (signal.aborted) return;
  if (links) takeInDevices([], { asked, isPartial: true, links });
  await inject('deviceService').getNetworkTopology(siteId);
  await inject('interfacesService').generateDeviceInterfacesList(hostId, true);
  rootScope.$broadcast('DeviceListUpdatedEvent');
  rootScope.$broadcast('DeviceDetailInterfaceUpdatedEvent');
  rootScope.$broadcast('NetworkTopologyUpdatedEvent');
}
