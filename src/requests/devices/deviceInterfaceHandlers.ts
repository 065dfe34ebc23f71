import { quickGet, siteResource } from '../sites/siteResource';
import { at, deviceResource } from './deviceResource';

const interfaceHistory = deviceResource('/interface/history', quickGet);
const manualLink = siteResource(
  '/device/:attached_device_id/manual-link/:host_device_id/:host_outlet_id',
);

export const deviceInterfaceHistoryHandler = {
  /** Both ends are Unix seconds. */
  getInterfaceHistory: (
    siteId: number,
    deviceId: number,
    ids: readonly number[],
    from: number,
    to: number,
  ) => interfaceHistory.get<object>({ ...at(siteId, deviceId), ids, from, to }),
};

type Link = [siteId: number, attachedId: number, hostId: number, outletId: string];

const between = (...[agent_id, attached_device_id, host_device_id, host_outlet_id]: Link) => ({
  agent_id,
  attached_device_id,
  host_device_id,
  host_outlet_id,
});

/** Links that people draw where the service finds none. */
export const manualLinkHandler = {
  createManualLink: (...link: Link) => manualLink.put(between(...link), {}),
  deleteManualLink: (...link: Link) => manualLink.delete(between(...link)),
};
