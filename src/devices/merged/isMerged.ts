import type { Device } from '@/domain/devices/Device';
import { mayMergeDevices } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';

/** Made of several interfaces, for people who may take it apart. */
export const isMerged = ({ protocol }: Pick<Device, 'protocol'>): boolean =>
  protocol === 'CLUSTER' && mayMergeDevices(inject('userService').getUser()) === true;

/** A merged device is reached by one of its addresses. */
export function isMainInterfaceOffline({ protocol, interfaces }: Device): boolean {
  const { device_list } = inject('userService').getUser().presentationRules;
  const isMergedDevice = protocol === 'CLUSTER' && device_list.can_merge_devices;
  // Only the device's own screen reads them: elsewhere the service tells whether it is reached.
  if (!isMergedDevice || !interfaces) return false;
  return !interfaces.find(({ isPreferred }) => isPreferred)?.isOnline;
}
