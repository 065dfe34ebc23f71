import { buildAddress } from '@/api/address';
import { logAndThrow } from '@/api/logAndThrow';
import { question } from '@/api/question';
import { httpClient } from '@/api/sessionClient';
import { soundRecords } from '@/api/soundRecords';
import { inject } from '@/platform/injector';
import { withOffset } from '@/platform/timeZones';
import { type DeviceEvent, deviceHistoryHandler } from './deviceMonitoringHandlers';

const address = 'user/:user_id/agent/:agent_id/device/:device_id/history/network/event';

function latestEvents(agent_id: number, device_id: number, lifetime?: AbortSignal) {
  // A deputy reads it under the deputy's own id.
  const user_id = inject('userService').getUserId();
  const url = buildAddress(inject('configService').getUrl() + address, {
    user_id,
    agent_id,
    device_id,
  });
  return httpClient.get<DeviceEvent[]>(url, { lifetime });
}

/** That the device was found is one of its facts. The site's clock tells the time of most events. */
function toldEvents(events: readonly DeviceEvent[], siteId: number): DeviceEvent[] {
  const zone = inject('agentService').getAgent(siteId)?.timezone;
  return soundRecords(events, 'The history of a device', ['event', 'timestamp'])
    .filter(({ event }) => event !== 'CREATED')
    .map((event) => ({ ...event, timestamp: withOffset(event.timestamp, zone) }));
}

/** What people are told of a device, the latest first. */
export const deviceHistory = question(
  'deviceHistory',
  (lifetime, siteId: number, deviceId: number) =>
    latestEvents(siteId, deviceId, lifetime)
      .then(({ data }) => toldEvents(data, siteId))
      .catch((error) =>
        logAndThrow(`Error on History: unable to fetch History fro Device ${deviceId}`, error),
      ),
);

/** The same between two times in Unix seconds. */
export async function pastDeviceEvents(
  ...place: Parameters<typeof deviceHistoryHandler.getDeviceHistory>
): Promise<DeviceEvent[]> {
  return toldEvents(await deviceHistoryHandler.getDeviceHistory(...place), place[0]);
}
