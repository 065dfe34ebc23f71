import type { DeviceGroup } from '@/entities/DeviceGroup';
import { injectOptional } from '@/platform/injector';

/** The people and the family that the devices of the open site belong to. */
export function deviceGroups(): DeviceGroup[] {
  return Object.values(injectOptional('deviceGroupService')?.data.groups ?? {});
}

export function groupOfDevice(deviceId: number): DeviceGroup | undefined {
  return deviceGroups().find((group) => group.getDevices().includes(deviceId));
}
