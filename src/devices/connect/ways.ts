import '../actions/actions.texts';
import type { Device } from '@/domain/devices/Device';
import type { C2eService } from '@/domain/devices/remoteConnections';
import { canReach } from '../actions/actionRights';
import { isConnecting } from './openConnection';
import { tunnelAddress } from './relayAddress';
import { savedSession } from './savedSessions';

export type Way = ReturnType<typeof wayInto>;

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
    /** Where this browser has opened it, and nobody has opened it anew elsewhere. */
    address: isTunnelOpen && id === service.id ? tunnelAddress(url) : undefined,
    right: canReach(device),
  };
}
