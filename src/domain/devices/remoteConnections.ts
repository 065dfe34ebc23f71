import { joinLists } from '@/platform/joinLists';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';

/** One way into a device from outside, relayed by the site's agent. */
export interface C2eService {
  /** A key of the protocol table. */
  service: string;
  port: number;
  isSecure: boolean;
  /** Added by a person; the others were found on the device. */
  method?: 'custom';
  /** The session that was opened last. */
  id?: string;
  isActive?: boolean;
  connecting?: boolean;
}

const PORTS: Record<number, string> = {
  22: 'ssh',
  23: 'telnet',
  80: 'http',
  443: 'https',
  3389: 'rdp',
  8008: 'http-alt',
  8080: 'http-proxy',
};

type Known = Pick<DeviceRecord, 'details' | 'custom_connections'>;

/** Screens hold on to the list and to its entries, which know whether they are connecting. */
export function refreshServices(services: C2eService[], device: Known): void {
  const current = [...foundOn(device), ...addedByPeople(device)].map(
    (service) => services.find((known) => isSame(known, service)) ?? service,
  );
  services.splice(0, services.length, ...current);
}

/** As the service keeps it: only what belongs to the connection, not its present state. */
export function customConnectionsText(services: C2eService[]): string {
  const custom = services.filter(({ method }) => method === 'custom');
  return JSON.stringify(custom.map(({ service, port, id }) => ({ service, port, id })));
}

type Connections = DeviceRecord['custom_connections'];

/** Those that colleagues have left by now, with what was added and taken away here. */
export function joinConnections(now: Connections, opened: Connections, edited: string): string {
  const [others, before, after] = [now, opened, edited].map((text) => {
    const services = addedByPeople({ custom_connections: text });
    return services.map((service) => customConnectionsText([service]));
  }) as [string[], string[], string[]];
  return JSON.stringify(joinLists(others, before, after).flatMap((one) => JSON.parse(one)));
}

export const isSecure = (protocol: string): boolean => protocol !== 'tcp';

const isSame = (one: C2eService, other: C2eService): boolean =>
  one.service === other.service && one.port === other.port && one.method === other.method;

function foundOn({ details }: Known): C2eService[] {
  return (details?.ip_ports ?? []).flatMap(({ port }) => {
    const service = PORTS[port];
    return service ? [{ service, port, isSecure: true }] : [];
  });
}

function addedByPeople({ custom_connections }: Known): C2eService[] {
  if (!custom_connections) return [];
  try {
    const saved: Pick<C2eService, 'service' | 'port' | 'id'>[] = JSON.parse(custom_connections);
    return saved.map((connection) => ({
      ...connection,
      method: 'custom',
      isSecure: isSecure(connection.service),
    }));
  } catch {
    // Older applications wrote something else there: the device has no custom connections then.
    return [];
  }
}
