import { type DeviceHost, useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';

/** The device whose sensors change, and the screen around it that shows how many there are. */
export interface SensorPlace extends Pick<DeviceHost, 'onDeviceUpdate'> {
  agentId: number;
  deviceId: number;
}

export function useSensorPlace(): SensorPlace | undefined {
  const { deviceId, onDeviceUpdate } = useDeviceHost();
  const agentId = useDevice(({ agent_id }) => agent_id);
  return agentId === undefined ? undefined : { agentId, deviceId, onDeviceUpdate };
}
