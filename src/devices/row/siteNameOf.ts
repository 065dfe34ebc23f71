import type { Device } from '@/domain/devices/Device';

/** Searches over all sites name the site of a device, also one that isn't known here. */
export const siteNameOf = (device: Device): string | undefined =>
  device.getAgent()?.display_name ?? device.agent_name ?? undefined;
