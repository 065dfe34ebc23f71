import '../actions/actions.texts';
import type { Device } from '@/domain/devices/Device';
import type { C2eService } from '@/domain/devices/remoteConnections';
import { canReach } from '../actions/actionRights';
import { isConnecting, validPage } from './openConnection';
import { openTunnel } from './tunnels';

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
  const tunnel = service.isSecure ? undefined : openTunnel(device, service.port);
  return {
    deviceId: device.id,
    deviceName: device.enriched_name,
    service: { ...service },
    isConnecting: isConnecting(device, service),
    isTunnelOpen: tunnel !== undefined,
    /** It leads there at once, also when its window was closed before there was anything to see. */
    isPageOpen: validPage(device, service) !== undefined,
    address: tunnel?.address,
    right: canReach(device),
  };
}
