import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { announceMoment } from '../../core/moments';
import type { DeviceData } from './deviceData';

export function findDevice(data: DeviceData, id: number | string): Device | undefined {
  return data.devices[data.devices_assoc[Number(id)]?.index ?? -1];
}

export function addDevice(data: DeviceData, device: Device): void {
  data.devices_assoc[device.id] = { index: data.devices.push(device) - 1 };
}

/** Takes devices off the site; features forget what they know of them. */
export function forgetDevices(data: DeviceData, ids: readonly number[]): void {
  const forgotten = new Set(ids);
  announceMoment('devicesGone', ids);
  data.devices = data.devices.filter(({ id }) => !forgotten.has(id));
  data.devices_assoc = Object.fromEntries(data.devices.map(({ id }, index) => [id, { index }]));
}

/** Whose device it is: an action may end after another site was opened. */
export function siteOf(data: DeviceData, id: number): number {
  const siteId = findDevice(data, id)?.agent_id ?? inject('agentService').getCurrentAgentID();
  if (siteId === undefined) throw new Error('Agent undefined');
  return siteId;
}
