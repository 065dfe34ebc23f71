import type { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { inject } from '@/platform/injector';

/** The people and the family that the devices of the open site belong to. */
export function deviceGroups(): DeviceGroup[] {
  return Object.values(inject('deviceGroupService').data.groups);
}

export function groupOfDevice(deviceId: number): DeviceGroup | undefined {
  const { data } = inject('deviceGroupService');
  return data.groups[data.devicesGroupMap[deviceId] ?? ''];
}
