import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { type Connection, connectionsOf } from './deviceConnections';

/** What a device hangs on, by what is known of the site now. */
export function readConnections({ id, plugged_in_outlet }: Device): Connection[] {
  const { data, getDevice } = inject('deviceService');
  const types = inject('internalTypeService');
  return connectionsOf({
    plugged: plugged_in_outlet,
    topology: data.attached_network_map[id] ?? [],
    findHost: getDevice,
    isAvController: (type) =>
      types.isWyrestormMainControllerType(type) || types.isLibertyAVMainControllerType(type),
  });
}

/** What connects it to the network is offline. */
export const isCutOff = (device: Device): boolean =>
  readConnections(device).some(({ kind, host }) => kind === 'network' && host.isDown);
