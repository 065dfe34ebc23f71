import type { Agent } from '@/entities/Agent';
import type { Device } from '@/entities/Device';
import { inject } from '@/platform/injector';

/** A device of the open site, or without an id the site itself. */
export const findWatched = (deviceId: number | undefined): Agent | Device | undefined =>
  deviceId === undefined
    ? inject('agentService').getCurrentAgent()
    : inject('deviceService').getDevice(deviceId);
