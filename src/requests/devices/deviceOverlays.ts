import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';

type Place = [siteId: number, deviceId: number, overlayId: number];

const link = (...[agent_id, device_id, overlay_id]: Place) =>
  userAddress('agent/:agent_id/device/:device_id/overlay/:overlay_id/link', {
    agent_id,
    device_id,
    overlay_id,
  });

/** Ready-made sets of SNMP values that a device is watched with. */
export const deviceOverlayApi = {
  addOverlay: (...place: Place) => httpClient.put(link(...place)),
  deleteOverlay: (...place: Place) => httpClient.delete(link(...place)),
  getOverlay: (agent_id: number, device_id: number, lifetime?: AbortSignal) =>
    httpClient.get<object[]>(
      userAddress('agent/:agent_id/device/:device_id/overlay/link', { agent_id, device_id }),
      { lifetime },
    ),
};
