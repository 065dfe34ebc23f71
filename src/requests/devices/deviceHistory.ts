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

const address = 'user/:user_id/agent/:agent_id/device/:device_id/history/network/event';

/**
 * What people are told of a device, the latest first: what happened between two times in Unix seconds, or
 * else lately. That the device was found is one of its facts.
 */
export const deviceHistory = question(
  'deviceHistory',
  async (lifetime, siteId: number, deviceId: number, from?: number, to?: number) => {
    // A deputy reads it under the deputy's own id.
    const user_id = inject('userService').getUserId();
    const place = { user_id, agent_id: siteId, device_id: deviceId, from, to };
    const url = buildAddress(inject('configService').getUrl() + address, place);
    const { data } = await httpClient.get<DeviceEvent[]>(url, { lifetime });
    const zone = inject('agentService').getAgent(siteId)?.timezone;
    return data
      .filter(({ event }) => event !== 'CREATED')
      .map((event) => ({ ...event, timestamp: withOffset(event.timestamp, zone) }));
  },
);
