import { inject } from '@/platform/injector';
import type { SensorPlace } from '../sensorPlace';

export function tellHost({ deviceId, onDeviceUpdate }: SensorPlace): void {
  const sensors = inject('deviceService').getDevice(deviceId)?.sensors?.oid ?? [];
  onDeviceUpdate?.({ oid_sensors: sensors, counters: { sensor_snmp: sensors.length } });
}
