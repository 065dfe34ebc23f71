import { TCP_SERVICES } from '../catalogues/tcpServices';
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';

declare module '../core/records' {
  interface Records {
    /** Services that are watched on their port, by device, then by id. */
    tcp_sensors: LazyMap<Device, Map<number, TcpSensor>>;
  }
}

/** A service of a device that the site's collector tries on its port. */
export interface TcpSensor {
  id: number;
  /** An entry of the catalogue. */
  service_id: number;
  port: number;
  /** Absent until the collector has tried the port. */
  readonly status: 'ONLINE' | 'OFFLINE' | undefined;
  readonly last_update: string | null;
  /** Who is told when the port stops answering. */
  alert: { email: boolean; mobile: boolean };
}

const MOST = 2;
const TRIED_EVERY = 5 * 60_000;

export function createSensor(
  { now, records }: World,
  device: Device,
  { id, service_id, port, email = false, triedAt = 0 }: NewSensor,
): TcpSensor {
  const isTried = () => now() >= triedAt;
  return {
    id,
    service_id,
    port,
    get status() {
      if (!isTried()) return undefined;
      const isOpen = openPorts(device).includes(port);
      return device.status === 'ONLINE' && isOpen ? 'ONLINE' : 'OFFLINE';
    },
    /** The collector also tries devices that are away; only without itself nothing is tried. */
    get last_update() {
      if (!isTried()) return null;
      const heard = records.timeline.lastHeardOf({ id: device.agent_id });
      return new Date(Math.max(heard - (heard % TRIED_EVERY), triedAt)).toISOString();
    },
    alert: { email, mobile: false },
  };
}

interface NewSensor extends Pick<TcpSensor, 'id' | 'service_id' | 'port'> {
  email?: boolean;
  /** When the collector gets to it; by default it was there before. */
  triedAt?: number;
}

function openPorts({ details }: Device): number[] {
  const { ip_ports = [] } = Object(details) as { ip_ports?: { port: number }[] };
  return ip_ports.map(({ port }) => port);
}

/** The site's own equipment has the first of its open ports watched. */
const createSensors =
  (world: World) =>
  (device: Device): Map<number, TcpSensor> => {
    const services = openPorts(device).flatMap(
      (port) => TCP_SERVICES.find(({ default_port }) => default_port === port) ?? [],
    );
    const watched = device.importance === 'VITAL' ? services.slice(0, MOST) : [];
    const sensors = watched.map(({ id: service_id, default_port: port }, index) =>
      createSensor(world, device, { id: index + 1, service_id, port, email: index === 0 }),
    );
    return new Map(sensors.map((sensor) => [sensor.id, sensor]));
  };

export const records = { tcp_sensors: (world: World) => new LazyMap(createSensors(world)) };
