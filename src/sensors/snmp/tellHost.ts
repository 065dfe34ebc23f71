import type { DeviceHost } from '@/devices/detail/DeviceHost';
import { inject } from '@/platform/injector';

/** The device, and the screen around it that shows how many values are watched. */
export interface SnmpPlace extends Pick<DeviceHost, 'onDeviceUpdate'> {
  agentId: number;
  deviceId: number;
}

export function tellHost({ deviceId, onDeviceUpdate }: SnmpPlace): void {
  const sensors = inject('deviceService').getDevice(deviceId)?.sensors?.oid ?? [];
  onDeviceUpdate?.({ oid_sensors: sensors, counters: { sensor_snmp: sensors.length } });
}
