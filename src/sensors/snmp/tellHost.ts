import { inject } from '@/platform/injector';
import type { SensorPlace } from '../sensorPlace';

export function tellHost({ deviceId, onDeviceUpdate }: SensorPlace): void {
  const sensors = inject('deviceService').getDevice(deviceId)?.sensors?.oid;
  // The site of another device may be open by now.
  if (sensors)
    onDeviceUpdate?.({ oid_sensors: sensors, counters: { sensor_snmp: sensors.length } });
}
