/*
 * Sends commands and settings for a host's outlets to the service and, for settings and power,
 * writes the accepted change into the open site's device list. The site is looked up from the host
 * id for each call. Requests are awaited before the local write, so one that throws leaves the
 * list as it was. The network configuration and the custom name also hand savedAnyway a check that
 * reads the outlets again and compares them with what was asked for.
 */
import { savedAnyway } from '@/api/savedAnyway';
import { type Outlet, outletMap } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';
import { sameValues } from '@/platform/live';
import { deviceOutletHandler, type OutletSound } from '@/requests/devices/deviceOutletHandlers';
import type { OutletNetwork, OutletRecord } from '@/requests/devices/deviceRecord';
import { siteOf } from '../openSite/deviceList';
import { devicesWritten } from '../openSite/takeInDevices';

declare module '@/platform/injector' {
  interface Services {
    outletService: typeof outletService;
  }
}

const siteOfHost = (hostId: number) => siteOf(inject('deviceService').data, hostId);

/** What the service has accepted shows on the host's outlet at once. */
function outletWritten(hostId: number, outletId: string, change: Partial<OutletRecord>): void {
  // A host or outlet that isn't in the list is passed over. Otherwise the whole outlet is written
  // with the change on top, so its other fields go along unchanged.
  const outlet = inject('deviceService').getDevice(hostId)?.outlet[outletId];
  if (outlet) devicesWritten([{ id: hostId, outlet: [{ ...outlet, ...change }] }]);
}

/**
 * A change replaces the outlet's details as a whole, so the known ones are merged in first.
 * Without that, setting the video input would drop the network details.
 */
function detailsWritten(
  hostId: number,
  outletId: string,
  change: NonNullable<OutletRecord['details']>,
): void {
  const details = inject('deviceService').getDevice(hostId)?.outlet[outletId]?.details;
  outletWritten(hostId, outletId, { details: { ...details, ...change } });
}

/** The outlets of a device: what others get their power, network or commands from. */
export const outletService = {
  generateOutletMap: outletMap,

  // Only reads and returns: the device list stays as it is, which lets the checks below compare
  // without side effects on it.
  fetchOutlets: async (hostId: number): Promise<Record<string, Outlet>> =>
    outletMap(await deviceOutletHandler.getOutlets(siteOfHost(hostId), hostId)),

  isPowerOutletHost(internalType: number | undefined): boolean {
    const { isSmartPlugType, isNetworkSwitchPoeType } = inject('internalTypeService');
    return isSmartPlugType(internalType) || isNetworkSwitchPoeType(internalType);
  },

  async setOutletPower(hostId: number, outletId: string, power: 'ON' | 'OFF'): Promise<void> {
    await deviceOutletHandler.setOutletPower(siteOfHost(hostId), hostId, outletId, power);
    outletWritten(hostId, outletId, { power });
  },
  // Nothing is written locally, since a cycle has no new setting to show.
  performOutletCycle: async (hostId: number, outletId: string, hwAddress?: string) =>
    deviceOutletHandler.performOutletCycle(siteOfHost(hostId), hostId, outletId, hwAddress),
  performOutletFactoryReset: async (hostId: number, outletId: string) =>
    deviceOutletHandler.performOutletFactoryReset(siteOfHost(hostId), hostId, outletId),
  async performOutletNetworkConfiguration(
    hostId: number,
    outletId: string,
    configuration: OutletNetwork,
  ): Promise<void> {
    const { setOutletNetworkConfiguration } = deviceOutletHandler;
    await savedAnyway(
      setOutletNetworkConfiguration(siteOfHost(hostId), hostId, outletId, configuration),
      async () => {
        const stored = (await outletService.fetchOutlets(hostId))[outletId]?.details?.network;
        // Lays the wanted fields over the stored ones and looks for a difference. With x 1 and y 2
        // stored, wanting y 2 changes nothing and counts as saved, while wanting y 3 doesn't.
        // Stored fields that weren't asked about play no part.
        return sameValues({ ...stored, ...configuration }, stored);
      },
    );
    // Read after the save, as the list may have changed meanwhile. The network is merged here
    // because detailsWritten merges only one level deep.
    const known = inject('deviceService').getDevice(hostId)?.outlet[outletId]?.details?.network;
    detailsWritten(hostId, outletId, { network: { ...known, ...configuration } });
  },
  async setOutletVideoInput(hostId: number, outletId: string, input_id: string): Promise<void> {
    const { setOutletVideoInput } = deviceOutletHandler;
    await setOutletVideoInput(siteOfHost(hostId), hostId, outletId, input_id);
    detailsWritten(hostId, outletId, { input_id });
  },
  async setOutletSound(hostId: number, outletId: string, sound: OutletSound): Promise<void> {
    const { setOutletAudioConfiguration } = deviceOutletHandler;
    await setOutletAudioConfiguration(siteOfHost(hostId), hostId, outletId, sound);
    detailsWritten(hostId, outletId, { ...sound });
  },

  /** An outlet without a name of its own is called as its host calls it. */
  async setOutletCustomName(hostId: number, outletId: string, name: string): Promise<void> {
    const { setOutletCustomName, unsetOutletCustomName } = deviceOutletHandler;
    const siteId = siteOfHost(hostId);
    // An empty name is not saved as text: it removes the custom name.
    const saving = name
      ? setOutletCustomName(siteId, hostId, outletId, name)
      : unsetOutletCustomName(siteId, hostId, outletId);
    // A missing custom name compares as an empty one, so the check also confirms a removal.
    await savedAnyway(saving, async () => {
      const outlets = await outletService.fetchOutlets(hostId);
      return (outlets[outletId]?.custom_name ?? '') === name;
    });
    outletWritten(hostId, outletId, { custom_name: name || null });
  },
};
