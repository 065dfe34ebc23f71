import { canPing } from '@/domain/core/presentation/openedSite';
import type { Device } from '@/domain/devices/Device';

/** Only some collectors measure how fast the devices of their site answer. */
export function hasDelay(device: Device): boolean {
  const site = device.getAgent();
  return !device.isDummy && canPing(site) && Boolean(site?.hasPeriodicRTDCapability());
}
