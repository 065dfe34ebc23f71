import type { Device } from '@/domain/devices/Device';
import type { PluggedIn } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';

/**
 * The outlet of a controller that a transmitter or receiver is managed through. Of several the last one
 * counts: it was found last.
 */
export const avControllerLink = ({ plugged_in_outlet }: Device): PluggedIn | undefined =>
  plugged_in_outlet.findLast(
    ({ device_id, outlet }) => outlet.type === 'AV_CONTROLLER' && isAvController(device_id),
  );

function isAvController(deviceId: number): boolean {
  const type = inject('deviceService').getDevice(deviceId)?.internal_type;
  const { isWyrestormMainControllerType, isLibertyAVMainControllerType } =
    inject('internalTypeService');
  return isWyrestormMainControllerType(type) || isLibertyAVMainControllerType(type);
}
