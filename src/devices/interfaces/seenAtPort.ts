import type { DeviceData } from '@/domain/devices/openSite/deviceData';
import { nodesBehind } from '@/domain/devices/openSite/networkTopology';
import type { DevicePort } from '@/domain/devices/outlets/interfacesService';

interface AtPort {
  /** The device that is plugged in, where that is known. */
  plugged?: number;
  /** Those behind it; else those of which one may be plugged in. */
  listed: number[];
}

/** Who answers through a port, by id. */
export function seenAtPort(data: DeviceData, port: DevicePort): AtPort {
  const connected = (port.connected_devices ?? []).map((one) => one.attached_device_id);
  const [plugged, ...others] = connected;
  if (plugged === undefined || others.length > 0) {
    const reachable = port.outlet?.details?.reachable_devices ?? [];
    return { listed: reachable.length < connected.length ? connected : reachable.map(Number) };
  }
  const behind = nodesBehind(data, port);
  return {
    plugged,
    listed: behind.map((one) => (typeof one === 'object' ? one.attached_device_id : Number(one))),
  };
}
