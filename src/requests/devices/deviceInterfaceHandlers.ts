import { quickGet, siteResource } from '../sites/siteResource';
import { at, deviceResource } from './deviceResource';

const interfaceHistory = deviceResource('/interface/history', quickGet);
const manualLink = siteResource(
  '/device/:attached_device_id/manual-link/:host_device_id/:host_outlet_id',
);

type Series = (number | null)[];

/** What passed through ports in a period; each list has one value for each time, in Unix seconds. */
export interface InterfaceHistory {
  time: number[];
  /** The series of each port, by interface index. */
  interfaces: Record<
    string,
    {
      /** Bytes a second. */
      in_octets: Series;
      out_octets: Series;
      in_errors: Series;
      out_errors: Series;
      in_discards: Series;
      out_discards: Series;
    }
  >;
}

export const deviceInterfaceHistoryHandler = {
  /** Both ends are Unix seconds. */
  getInterfaceHistory: (
    siteId: number,
    deviceId: number,
    ids: readonly number[],
    from: number,
    to: number,
    lifetime?: AbortSignal,
  ) =>
    interfaceHistory.get<Partial<InterfaceHistory>>(
      { ...at(siteId, deviceId), ids, from, to },
      undefined,
      lifetime,
    ),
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
