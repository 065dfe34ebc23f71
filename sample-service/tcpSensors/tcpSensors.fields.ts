/*
 * Adds to a device the number of its watched ports and, through a function, the sensors
 * themselves, each joined with its catalogue entry.
 */
import { TCP_SERVICES } from '../catalogues/tcpServices';
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';

export const deviceFields = (device: Device, { records }: World) => ({
  counters: {
    // Read at each access, so later sensors count.
    get sensor_tcp() {
      return records.tcp_sensors.get(device).size;
    },
  },
  /** A function, so that only queries tell it. */
  tcp_services: () =>
    [...records.tcp_sensors.get(device).values()].map((sensor) => ({
      ...sensor,
      service: TCP_SERVICES.find(({ id }) => id === sensor.service_id),
    })),
});
