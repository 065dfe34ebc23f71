import { buildAddress } from '@/api/address';
import { question } from '@/api/question';
import { httpClient } from '@/api/sessionClient';
import { inject } from '@/platform/injector';
import { withOffset } from '@/platform/timeZones';

/** Something that happened to a device, such as "DOWN". */
export interface DeviceEvent {
  event: string;
  timestamp: string;
  details?: Record<string, unknown>;
}

/** A deputy reads it under the deputy's own id. */
export const getDeviceHistory = (agent_id: number, device_id: number, lifetime?: AbortSignal) =>
  httpClient.get<DeviceEvent[]>(
    buildAddress(
      `${inject('configService').getUrl()}user/:user_id/agent/:agent_id/device/:device_id/history/network/event`,
      { user_id: inject('userService').getUserId(), agent_id, device_id },
    ),
    { lifetime },
  );

/** What people are told of it, the latest first; that the device was found is one of its facts. */
export const deviceHistory = question(
  'deviceHistory',
  async (lifetime, siteId: number, deviceId: number) => {
    const { data } = await getDeviceHistory(siteId, deviceId, lifetime);
    const zone = inject('agentService').getAgent(siteId)?.timezone;
    return data
      .filter(({ event }) => event !== 'CREATED')
      .map((event) => ({ ...event, timestamp: withOffset(event.timestamp, zone) }));
  },
);
