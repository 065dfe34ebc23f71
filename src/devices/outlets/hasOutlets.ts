import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

/** Whether a device gives power to others. Sound equipment has zones, which are no matter of power. */
export function hasOutlets({ internal_type, outlet }: Device): boolean {
  const { isSmartPlugType, isSonyAndroid, isSonyAVR } = inject('internalTypeService');
  const types = Object.values(outlet).map(({ type }) => type);
  const isHost = isSmartPlugType(internal_type) || types.includes('REBOOTABLE');
  const isMedia = isSonyAndroid(internal_type) || isSonyAVR(internal_type);
  return isHost && !isMedia && !types.includes('AV_ZONE');
}
