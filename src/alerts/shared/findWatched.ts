import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';

/** A device of the open site, or without an id the site itself. */
export const findWatched = (deviceId: number | undefined): Agent | Device | undefined =>
  deviceId === undefined
    ? inject('agentService').getCurrentAgent()
    : inject('deviceService').getDevice(deviceId);
