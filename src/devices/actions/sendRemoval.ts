import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

/**
 * Deletes a device of whatever site, or only hides it, as people were asked: it may have come back while
 * the question was open.
 */
export function sendRemoval(device: Device, isDestroyed: boolean): Promise<void> {
  const site = device.getAgent();
  if (device.isExternalIPDevice && site) return site.deleteExternalIPDevice(device.id);
  return inject('deviceService').removeDevice(device.id, isDestroyed, device.agent_id);
}
