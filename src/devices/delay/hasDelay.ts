import { canPing } from '@/domain/core/presentation/openedSite';
import type { Device } from '@/domain/devices/Device';

/** Only some collectors measure how fast devices answer, and only those with an address. */
export function hasDelay(device: Device): boolean {
  const site = device.getAgent();
  return device.protocol === 'IP' && canPing(site) && Boolean(site?.hasPeriodicRTDCapability());
}
