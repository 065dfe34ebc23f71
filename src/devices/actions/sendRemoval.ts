import type { Device } from '@/domain/devices/Device';
import { removalOf } from '@/domain/devices/openSite/deviceWrites';
import { inject } from '@/platform/injector';

/** Deletes a device of whatever site, or hides one that may answer again. */
export function sendRemoval(device: Device): Promise<void> {
  const site = device.getAgent();
  if (device.isExternalIPDevice && site) return site.deleteExternalIPDevice(device.id);
  const isRemoved = removalOf(device) === 'remove';
  return inject('deviceService').removeDevice(device.id, isRemoved, device.agent_id);
}
