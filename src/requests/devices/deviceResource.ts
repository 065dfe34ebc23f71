import type { Action } from '@/api/tvxResource';
import { siteResource } from '../sites/siteResource';

/** A resource of one device: without the device's id nothing is sent. */
export const deviceResource = <Custom extends string = never>(
  path: string,
  actions?: Partial<Record<Custom, Action>>,
) => siteResource(`/device/:device_id${path}`, actions);

export const at = (siteId: number, deviceId: number) => ({
  agent_id: siteId,
  device_id: deviceId,
});
