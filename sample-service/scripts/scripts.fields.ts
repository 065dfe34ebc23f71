import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { linksOn } from './readings';

export const deviceFields = (device: Device, { records }: World) => ({
  counters: {
    get sensor_custom_driver() {
      return linksOn(records, device).length;
    },
    /** What counts for the site's allowance: of a script each of its readings. */
    get usage() {
      const { sensor_overlay, sensor_snmp, sensor_tcp: tcp } = device.counters;
      const snmp = sensor_overlay + sensor_snmp;
      const links = linksOn(records, device);
      const custom_driver = links.reduce((sum, link) => sum + link.used_variables, 0);
      return { sensor: snmp + tcp + custom_driver, snmp, tcp, custom_driver };
    },
  },
  /** A function, so that only queries tell it. */
  custom_driver_association: () =>
    linksOn(records, device).map(({ id, script }) => ({
      id,
      custom_driver: { id: script.id, name: script.name },
    })),
});
