import { tvxResource } from '@/api/tvxResource';
import { actingUser } from './actingUser';
import { at, deviceResource } from './deviceResource';

const threshold = deviceResource('/rtd/threshold');
const variables = deviceResource('/variable', { query: { isList: true, timeout: 15_000 } });
const driverVariables = tvxResource(
  'user/:user_id/custom-driver/agent/:agent_id/device/:device_id/variable',
  { defaults: actingUser },
);

/** From when on a slow device is worth an alert: milliseconds, and lost answers in percent. */
export interface DelayThresholds {
  avg?: number;
  packet_loss?: number;
}

export const rtdThresholdHandler = {
  getDeviceRTDThreshold: (siteId: number, deviceId: number) =>
    threshold.get<DelayThresholds>(at(siteId, deviceId)),
  setDeviceRTDThreshold: (
    siteId: number,
    deviceId: number,
    latency: number,
    packet_loss_percentage: number,
  ) => threshold.put(at(siteId, deviceId), { latency, packet_loss_percentage }),
};

export interface DeviceVariable {
  /** A metric, optionally followed by "@" and more. */
  uid: string;
  last_value?: string;
  unit?: string;
}

export const deviceVariableHandler = {
  getDeviceVariables: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    variables.query<DeviceVariable[]>(at(siteId, deviceId), undefined, lifetime),
  /** By custom driver. */
  getCustomDriverDeviceVariables: (siteId: number, deviceId: number) =>
    driverVariables.query<object[]>(at(siteId, deviceId)),
};
