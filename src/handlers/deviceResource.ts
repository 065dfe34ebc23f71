import { type Action, tvxResource } from '@/api/tvxResource';
import { actingUser } from './actingUser';

/** A resource of one device: without the device's id nothing is sent. */
export const deviceResource = <Custom extends string = never>(
  path: string,
  actions?: Partial<Record<Custom, Action>>,
) =>
  tvxResource(`user/:user_id/agent/:agent_id/device/:device_id${path}`, {
    defaults: actingUser,
    ...(actions && { actions }),
  });

export const at = (siteId: number, deviceId: number) => ({
  agent_id: siteId,
  device_id: deviceId,
});
