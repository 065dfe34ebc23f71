import { inject } from '@/platform/injector';
import { LIBRARY } from '../openScript';

export const SCRIPT_DEVICES = 'app.agent.custom_driver_device_consumption';

/** Where people see what scripts use; without any they are led to the library, if they may see it. */
export const scriptUsageLink = (agentId: number, used: number) =>
  used === 0 && inject('canOpen')(LIBRARY.to)
    ? LIBRARY
    : { to: SCRIPT_DEVICES, params: { agentId } };
