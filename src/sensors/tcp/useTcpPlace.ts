/*
 * Joins the ids of the open device and its update callback, or gives undefined until the site id
 * is known.
 */
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import type { TcpPlace } from './changeTcpSensors';

export function useTcpPlace(): TcpPlace | undefined {
  const { deviceId, onDeviceUpdate } = useDeviceHost();
  const agentId = useDevice(({ agent_id }) => agent_id);
  return agentId === undefined ? undefined : { agentId, deviceId, onDeviceUpdate };
}
