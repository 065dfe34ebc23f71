import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { isSecure } from './c2eProtocols';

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

/** Screens hold on to the list and to its entries, which know whether they are active. */
export function refreshServices(services: C2eService[], device: Known): void {
  const current = [...foundOn(device), ...addedByPeople(device)].map((service) =>
    Object.assign(services.find((known) => isSame(known, service)) ?? {}, service),
  );
  services.splice(0, services.length, ...current);
}

/** As the service keeps it: only what belongs to the connection, not its present state. */
export function customConnectionsText(services: C2eService[]): string {
  const custom = services.filter(({ method }) => method === 'custom');
  return JSON.stringify(custom.map(({ service, port, id }) => ({ service, port, id })));
}

/** With one more, which takes the place of an earlier one through the same port. */
export const withConnection =
  (service: C2eService) =>
  (text: string): string =>
    customConnectionsText([...othersThan(service, text), { ...service, method: 'custom' }]);

export const withoutConnection =
  (service: C2eService) =>
  (text: string): string =>
    customConnectionsText(othersThan(service, text));

const othersThan = ({ service, port }: C2eService, custom_connections: string) =>
  addedByPeople({ custom_connections }).filter(
    (other) => other.service !== service || other.port !== port,
  );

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
    const saved: (Pick<C2eService, 'service' | 'port' | 'id'> | null)[] =
      JSON.parse(custom_connections);
    const sound = saved.filter((connection) => connection?.service && connection.port);
    return (sound as C2eService[]).map((connection) => ({
      ...connection,
      method: 'custom',
      isSecure: isSecure(connection.service),
    }));
  } catch {
    // Older applications wrote something else there: the device has no custom connections then.
    return [];
  }
}
