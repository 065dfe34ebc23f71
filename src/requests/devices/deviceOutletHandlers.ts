import type { OutletNetwork, OutletRecord } from './deviceRecord';
import { at, deviceResource } from './deviceResource';

const plugged = deviceResource('/plugged_to_outlet/:outlet_host_id/:outlet_id');
const outlets = deviceResource('/outlet');
const outlet = deviceResource('/outlet/:outlet_id');
const action = deviceResource('/outlet/:outlet_id/:action');

const into = (siteId: number, deviceId: number, outlet_host_id: number, outlet_id: string) => ({
  ...at(siteId, deviceId),
  outlet_host_id,
  outlet_id,
});

export const devicePluggedToOutletHandler = {
  setOutletAssoc: (...outlet: Parameters<typeof into>) => plugged.put(into(...outlet), {}),
  unsetOutletAssoc: (...outlet: Parameters<typeof into>) => plugged.delete(into(...outlet)),
};

export interface OutletSound {
  volume?: number | string;
  mute?: boolean;
}

const actionOf = (siteId: number, deviceId: number, outlet_id: string, name: string) => ({
  ...at(siteId, deviceId),
  outlet_id,
  action: name,
});

export const deviceOutletHandler = {
  getOutlets: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    outlets.query<OutletRecord[]>(at(siteId, deviceId), undefined, lifetime),
  setOutletPower: (siteId: number, deviceId: number, outlet_id: string, power: 'ON' | 'OFF') =>
    outlet.put({ ...at(siteId, deviceId), outlet_id }, { power }),
  /** A controller finds the device to restart by its hardware address. */
  performOutletCycle: (siteId: number, deviceId: number, outletId: string, hwAddress?: string) =>
    action.put(
      { ...actionOf(siteId, deviceId, outletId, 'cycle'), hw_address: hwAddress || undefined },
      {},
    ),
  performOutletFactoryReset: (siteId: number, deviceId: number, outletId: string) =>
    action.put(actionOf(siteId, deviceId, outletId, 'factory-reset'), {}),
  setOutletCustomName: (siteId: number, deviceId: number, outletId: string, name: string) =>
    action.put(actionOf(siteId, deviceId, outletId, 'custom-name'), { 'custom-name': name }),
  unsetOutletCustomName: (siteId: number, deviceId: number, outletId: string) =>
    action.delete(actionOf(siteId, deviceId, outletId, 'custom-name')),
  setOutletNetworkConfiguration: (
    siteId: number,
    deviceId: number,
    outletId: string,
    configuration: OutletNetwork,
  ) => action.put(actionOf(siteId, deviceId, outletId, 'network-configuration'), configuration),
  setOutletVideoInput: (siteId: number, deviceId: number, outletId: string, inputId?: string) =>
    action.put(actionOf(siteId, deviceId, outletId, 'video-configuration'), { hdmi_port: inputId }),
  /** Sends only what is given: the volume, or whether it is muted. */
  setOutletAudioConfiguration: (
    siteId: number,
    deviceId: number,
    outletId: string,
    sound: OutletSound,
  ) => action.put(actionOf(siteId, deviceId, outletId, 'audio-configuration'), sound),
};
