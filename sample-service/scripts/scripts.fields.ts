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
});
