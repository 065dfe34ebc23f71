import { createAction } from '@/domain/core/createAction';
import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';

/** The open site, once its resources and devices are there. */
export const AgentLoadedAction = createAction<Agent>('AGENT_LOADED');

/** The device of the device screen, once it is loaded. */
export const DeviceLoadedAction = createAction<Device>('DEVICE_LOADED');
