import { LIBRARY } from '../openScript';

export const SCRIPT_DEVICES = 'app.agent.custom_driver_device_consumption';

/** Where people see what scripts use; without any they are led to the library. */
export const scriptUsageLink = (agentId: number, used: number) =>
  used === 0 ? LIBRARY : { to: SCRIPT_DEVICES, params: { agentId } };
