import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { deviceC2eHandler } from '@/requests/devices/deviceAccessHandlers';
import { translate } from './connect.texts';
import { tunnelAddress } from './relayAddress';
import { savedSession } from './savedSessions';

/** The open tunnel to a port; only the browser that has opened it knows its address. */
export function openTunnel(device: Device, port: number) {
  const service = device.findConnection('tcp', port);
  if (!service?.isActive) return undefined;
  const { id, url } = savedSession(device, service);
  return { id: service.id, address: id === service.id ? tunnelAddress(url) : undefined };
}

/** All open sessions to a port, whoever has opened them. */
export async function tunnelSessions({ agent_id, id }: Device, port: number): Promise<string[]> {
  const sessions = await deviceC2eHandler.getLatestC2eConnections(agent_id, id);
  return sessions
    .filter(
      ({ protocol, device_port, status }) =>
        protocol === 'tcp' && device_port === port && status === 'ACTIVE',
    )
    .map((session) => session.id);
}

export function tellOpenElsewhere(port: number): void {
  void inject('tvxPopup').alert({
    forceOpening: true,
    iconClass: 'notice2',
    title: translate('CONNECT.TCP'),
    subTitle: translate('CONNECT.TUNNEL_ELSEWHERE', { port }),
  });
}
