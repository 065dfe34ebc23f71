import { actingUser } from '@/api/actingUser';
import { answerMemory } from '@/api/answerMemory';
import { tvxResource } from '@/api/tvxResource';
import { now } from '@/platform/dates';
import type { ScriptReadings } from '../scripts/scriptRecords';
import { quickList, quickListOf, siteResource } from '../sites/siteResource';
import { at, deviceResource } from './deviceResource';

const delays = siteResource('/device/rtd');
const events = deviceResource('/history/network/event', quickList);
const delayHistory = deviceResource('/history/rtd');
const threshold = deviceResource('/rtd/threshold');
const variables = deviceResource(
  '/variable',
  quickListOf([], { uid: 'text', last_value: 'reading', unit: 'text' }),
);
const variableHistory = deviceResource('/variable/:variable_id/history', {
  ...quickList,
  queryPeriod: { isList: true },
});
const driverVariables = tvxResource(
  'user/:user_id/custom-driver/agent/:agent_id/device/:device_id/variable',
  { defaults: actingUser },
);

/** How long a device took to answer the site's collector; milliseconds, and numbers of pings. */
export interface RoundTripDelayRecord {
  latest_median?: number | string | null;
  latest_sent?: number | string | null;
  latest_lost?: number | string | null;
  avg_min?: number | string | null;
  avg_max?: number | string | null;
  avg_median?: number | string | null;
  timestamp?: number | string | null;
}

export const rtdHandler = {
  /** The delays of the site's devices, by device id. */
  getRTD: (siteId: number, lifetime?: AbortSignal) =>
    delays.get<Record<string, RoundTripDelayRecord>>({ agent_id: siteId }, undefined, lifetime),
};

/** What the collector measured in one stretch of time. */
export interface DelaySample {
  timestamp: string;
  /** Milliseconds; nothing while no answer came. */
  max?: number | string | null;
  median?: number | string | null;
  min?: number | string | null;
  /** Pings. */
  sent?: number | null;
  lost?: number | null;
}

const pastDelays = answerMemory<DelaySample[]>();

/** Something that happened to a device, such as "DOWN". */
export interface DeviceEvent {
  event: string;
  timestamp: string;
  details?: Record<string, unknown>;
}

export const deviceHistoryHandler = {
  /** The latest first, between two Unix times. */
  getDeviceHistory: (
    siteId: number,
    deviceId: number,
    from: number,
    to: number,
    lifetime?: AbortSignal,
  ) => events.query<DeviceEvent[]>({ ...at(siteId, deviceId), from, to }, undefined, lifetime),
  /** The latest first, between two Unix times. What has passed no longer changes: it is read once. */
  getDeviceRTDHistory: (
    siteId: number,
    deviceId: number,
    from: number,
    to: number,
    lifetime?: AbortSignal,
  ) => {
    const ask = () =>
      delayHistory.query<DelaySample[]>({ ...at(siteId, deviceId), from, to }, undefined, lifetime);
    const isPast = to * 1000 < now();
    return isPast ? pastDelays.recall([siteId, deviceId, from, to].join(' '), ask) : ask();
  },
};

/** From when on a slow device is worth an alert: milliseconds, and lost answers in percent. */
export interface DelayThresholds {
  avg?: number;
  packet_loss?: number;
}

export const rtdThresholdHandler = {
  /** The service takes the thresholds as `latency` and `packet_loss_percentage`, and may answer so, too. */
  async getDeviceRTDThreshold(siteId: number, deviceId: number): Promise<DelayThresholds> {
    const { latency, packet_loss_percentage, avg, packet_loss } = await threshold.get<
      DelayThresholds & { latency?: number; packet_loss_percentage?: number }
    >(at(siteId, deviceId));
    return { avg: avg ?? latency, packet_loss: packet_loss ?? packet_loss_percentage };
  },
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
  getDeviceVariableHistory: (siteId: number, deviceId: number, variable_id: number) =>
    variableHistory.query<object[]>({ ...at(siteId, deviceId), variable_id }),
  /** Both ends are Unix seconds. */
  getDeviceVariableHistoryWithTimeStamp: (
    siteId: number,
    deviceId: number,
    variable_id: number,
    from: number,
    to: number,
  ) => variableHistory.queryPeriod<object[]>({ ...at(siteId, deviceId), variable_id, from, to }),
  /** The variables that scripts have made, by script. */
  getCustomDriverDeviceVariables: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    driverVariables.query<ScriptReadings[]>(at(siteId, deviceId), undefined, lifetime),
};
