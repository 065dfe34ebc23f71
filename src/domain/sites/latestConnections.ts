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
 * Custom connections learn on the way whether they are active, and tunnels whose session it is: a
 * colleague may have opened another one.
 */
export function latestConnectionsOf(
  sessions: C2eSession[],
  deviceOf: (id: number) => Device | undefined,
): LatestConnection[] {
  const latest = new Map<string, LatestConnection>();
  const needs = ['id', 'device_id', 'protocol'] as const;
  const sound = soundRecords(sessions, 'The latest connections', needs);
  for (const { id, device_id, status } of sound) {
    const custom = deviceOf(device_id)?.getCustomConnection(id);
    if (custom) custom.isActive = status === 'ACTIVE';
  }
  for (const session of sound) {
    const { id, device_id, device_port: port, protocol, status } = session;
    const device = deviceOf(device_id);
    const isActive = status === 'ACTIVE';
    const offered = device?.findConnection(protocol, port);
    if (isActive && offered && !isSecure(offered.service) && !offered.isActive) {
      Object.assign(offered, { id, isActive });
    }
    const custom = device?.getCustomConnection(id);
    const place = `${device_id} ${port} ${protocol}`;
    if (latest.has(place) || !offered) continue;
    const found = { isActive, isSecure: isSecure(protocol), service: offered.service, port };
    latest.set(place, { ...session, c2eService: custom ?? found });
  }
  return [...latest.values()];
}
