/*
 * Tells the maker of a device from its internal type, by asking the internalTypeService.
 */
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

export function isSony({ internal_type }: Device): boolean {
  // Taken off the service and called bare, so these checks must work without `this`.
  const { isSonyAVR, isSonyAndroid, isSonySoundbar } = inject('internalTypeService');
  return isSonyAVR(internal_type) || isSonyAndroid(internal_type) || isSonySoundbar(internal_type);
}

export const isOnkyo = ({ internal_type }: Device): boolean =>
  inject('internalTypeService').isOnkyoType(internal_type);
