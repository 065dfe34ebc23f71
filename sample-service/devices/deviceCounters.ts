import type { Random } from '../core/random';
import type { DeviceCounters } from './devices.records';

/**
 * Sensors watch what matters; without a generator the device has none. Their `usage` comes with the
 * scripts, which alone know how much they read.
 */
export function deviceCounters(random: Random | null): DeviceCounters {
  const sensors = (most: number) => random?.between(0, most) ?? 0;
  return {
    sensor_overlay: sensors(2),
    sensor_snmp: sensors(3),
    sensor_tcp: sensors(2),
    sensor_custom_driver: sensors(1),
    get sensor_total() {
      return this.sensor_overlay + this.sensor_snmp + this.sensor_tcp + this.sensor_custom_driver;
    },
  } as DeviceCounters;
}
