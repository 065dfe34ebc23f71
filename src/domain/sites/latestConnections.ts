import { soundRecords } from '@/api/soundRecords';
import type { C2eSession } from '@/requests/devices/deviceAccessHandlers';
import { isSecure } from '../devices/c2eProtocols';
import type { Device } from '../devices/Device';
import type { C2eService } from '../devices/remoteConnections';

/** A session with the connection of the device that it belongs to. */
export interface LatestConnection extends C2eSession {
  c2eService: C2eService;
}

/**
 * The first session of each device, port and protocol, as long as the device still offers it.
 * Custom connections learn on the way whether they are active.
 */
export function latestConnectionsOf(
  sessions: C2eSession[],
  deviceOf: (id: number) => Device | undefined,
): LatestConnection[] {
  const latest = new Map<string, LatestConnection>();
  const needs = ['id', 'device_id', 'protocol'] as const;
  for (const session of soundRecords(sessions, 'The latest connections', needs)) {
    const { id, device_id, device_port: port, protocol, status } = session;
    const device = deviceOf(device_id);
    const isActive = status === 'ACTIVE';
    const custom = device?.getCustomConnection(id);
    if (custom) custom.isActive = isActive;
    const place = `${device_id} ${port} ${protocol}`;
    const offered = device?.findConnection(protocol, port);
    if (latest.has(place) || !offered) continue;
    const found = { isActive, isSecure: isSecure(protocol), service: offered.service, port };
    latest.set(place, { ...session, c2eService: custom ?? found });
  }
  return [...latest.values()];
}
