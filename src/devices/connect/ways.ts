import '../actions/actions.texts';
import type { Device } from '@/domain/devices/Device';
import type { C2eService } from '@/domain/devices/remoteConnections';
import { canReach } from '../actions/actionRights';
import { isConnecting, validPage } from './openConnection';
import { tunnelAddress } from './relayAddress';
import { savedSession } from './savedSessions';

export type Way = ReturnType<typeof wayInto>;

const LATEST = 3;

/** Whether it is one of the few ways that people took last. */
export const wasUsedRecently = (
  { latestConnections = [] }: Device,
  { service, port }: C2eService,
): boolean =>
  latestConnections
    .slice(0, LATEST)
    .some(({ c2eService }) => c2eService.service === service && c2eService.port === port);

/** One way into a device, as a row shows it. */
export function wayInto(device: Device, service: C2eService) {
  const { id, url } = service.isSecure ? {} : savedSession(device, service);
  const isTunnelOpen = !service.isSecure && Boolean(service.isActive);
  return {
    deviceId: device.id,
    deviceName: device.enriched_name,
    service: { ...service },
    isConnecting: isConnecting(device, service),
    isTunnelOpen,
    /** It leads there at once, also when its window was closed before there was anything to see. */
    isPageOpen: validPage(device, service) !== undefined,
    /** Where this browser has opened it, and nobody has opened it anew elsewhere. */
    address: isTunnelOpen && id === service.id ? tunnelAddress(url) : undefined,
    right: canReach(device),
  };
}
