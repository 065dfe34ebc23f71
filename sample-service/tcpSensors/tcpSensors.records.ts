import type { DeviceTcpService } from '../../src/requests/devices/deviceTcpServices';
import { TCP_SERVICES } from '../catalogues/tcpServices';
import { LazyMap } from '../core/LazyMap';
import type { Device } from '../devices/devices.records';

declare module '../core/records' {
  interface Records {
    /** Services that are watched on their port, by device, then by id. */
    tcp_sensors: LazyMap<Device, Map<number, DeviceTcpService>>;
  }
}

const MOST = 2;

/** The site's own equipment has the first of its open ports watched. */
function createSensors({ importance, status, last_status_change, details }: Device) {
  const { ip_ports } = details as { ip_ports?: { port: number }[] };
  const services = (ip_ports ?? []).flatMap(
    ({ port }) => TCP_SERVICES.find(({ default_port }) => default_port === port) ?? [],
  );
  const watched = importance === 'VITAL' ? services.slice(0, MOST) : [];
  return new Map(
    watched.map(({ id: service_id, default_port: port }, index): [number, DeviceTcpService] => [
      index + 1,
      {
        id: index + 1,
        service_id,
        port,
        status: status === 'ONLINE' ? 'ONLINE' : 'OFFLINE',
        last_update: last_status_change,
        alert: { email: index === 0, mobile: false },
      },
    ]),
  );
}

export const records = { tcp_sensors: () => new LazyMap(createSensors) };
