import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { linksOn } from './readings';

/** Readings of scripts count like other sensors. */
export const deviceFields = (device: Device, { records }: World) => ({
  counters: {
    get sensor_custom_driver() {
      return linksOn(records, device).reduce((sum, link) => sum + link.used_variables, 0);
    },
  },
  /** A function, so that only queries tell it. */
  custom_driver_association: () =>
    linksOn(records, device).map(({ id, script }) => ({
      id,
      custom_driver: { id: script.id, name: script.name },
    })),
});
