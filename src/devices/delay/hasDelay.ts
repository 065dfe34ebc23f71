import type { Device } from '@/domain/devices/Device';
import { measuresDelays } from '@/domain/sites/siteRights';

/** Only some collectors measure how fast the devices of their site answer. */
export const hasDelay = (device: Device): boolean =>
  !device.isDummy && measuresDelays(device.getAgent());
