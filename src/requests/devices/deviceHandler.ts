import { create } from '@/api/created';
import { quickGet, quickListOf, siteResource } from '../sites/siteResource';
import { deviceKinds } from './deviceKinds';
import type { DeviceChanges, DeviceEdit, DeviceRecord } from './deviceRecord';
import { at, deviceResource } from './deviceResource';

const devices = siteResource('/device', quickListOf(['id'], deviceKinds));
const device = deviceResource('', { get: { ...quickGet.get, kinds: deviceKinds } });
const ownDevices = siteResource('/device/protocol/:protocol', { create });

export const deviceHandler = {
  async getDevices(siteId: number, lifetime?: AbortSignal): Promise<DeviceRecord[]> {
    const all = await devices.query<DeviceRecord[]>({ agent_id: siteId }, undefined, lifetime);
    return all.map(soundDevice);
  },
  getDevice: async (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    soundDevice(await device.get<DeviceRecord>(at(siteId, deviceId), undefined, lifetime)),
  updateDevice: (siteId: number, deviceId: number, edit: DeviceEdit) =>
    device.put<DeviceChanges>(at(siteId, deviceId), edit),
  /** A hidden device comes back when it is seen again. */
  deleteDevice: (siteId: number, deviceId: number, action: 'remove' | 'hide') =>
    device.delete({ ...at(siteId, deviceId), action }),
  deleteOfflineDevices: (siteId: number) => devices.delete({ agent_id: siteId }),
};

/** A key that doesn't tell what it opens opens nothing; the device's other keys still do. */
function soundDevice(record: DeviceRecord): DeviceRecord {
  const keys = record.device_access_keys;
  if (!keys || keys.every(({ purpose }) => purpose)) return record;
  return { ...record, device_access_keys: keys.filter(({ purpose }) => purpose) };
}

const add = (protocol: 'IP' | 'PROXY' | 'DUMMY') => (siteId: number, data: object) =>
  ownDevices.create<{ id: number }>({ agent_id: siteId, protocol }, data);

/** Devices that people add by hand, because the agent can't find them. */
export const deviceProtocolHandler = {
  createExternalIPDevice: add('IP'),
  createProxyDevice: add('PROXY'),
  createDummyDevice: add('DUMMY'),
};
