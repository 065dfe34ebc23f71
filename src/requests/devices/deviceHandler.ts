import { create } from '@/api/created';
import { quickGet, quickList, siteResource } from '../sites/siteResource';
import type { DeviceChanges, DeviceRecord } from './deviceRecord';
import { at, deviceResource } from './deviceResource';

const devices = siteResource('/device', quickList);
const device = deviceResource('', quickGet);
const ownDevices = siteResource('/device/protocol/:protocol', { create });

export const deviceHandler = {
  getDevices: (siteId: number, lifetime?: AbortSignal) =>
    devices.query<DeviceRecord[]>({ agent_id: siteId }, undefined, lifetime),
  getDevice: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    device.get<DeviceRecord>(at(siteId, deviceId), undefined, lifetime),
  updateDevice: (siteId: number, deviceId: number, changes: DeviceChanges) =>
    device.put<DeviceChanges>(at(siteId, deviceId), changes),
  /** A hidden device comes back when it is seen again. */
  deleteDevice: (siteId: number, deviceId: number, action: 'remove' | 'hide') =>
    device.delete({ ...at(siteId, deviceId), action }),
  deleteOfflineDevices: (siteId: number) => devices.delete({ agent_id: siteId }),
};

const add = (protocol: 'IP' | 'PROXY' | 'DUMMY') => (siteId: number, data: object) =>
  ownDevices.create<{ id: number }>({ agent_id: siteId, protocol }, data);

/** Devices that people add by hand, because the agent can't find them. */
export const deviceProtocolHandler = {
  createExternalIPDevice: add('IP'),
  createProxyDevice: add('PROXY'),
  createDummyDevice: add('DUMMY'),
};
