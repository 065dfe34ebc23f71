import './outlets.texts';
import { logFailure } from '@/api/failure';
import { write } from '@/api/write';
import { type Outcome, writeAll } from '@/api/writeAll';
import type { PluggedIn } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';

/** Links a device to the outlet that powers it, or takes it off; resolves with whether it was done. */
export async function assignDeviceToPlug(
  deviceId: number,
  hostId: number,
  outletId: string,
  isLinked: boolean,
): Promise<boolean> {
  if (!inject('deviceService').getDevice(deviceId)) return false;
  return write(() => sendLink(deviceId, hostId, outletId, isLinked), {
    failed: 'OUTLET.LINK.FAILED',
    ...(isLinked && { tracks: ['DEVICE_OUTLET_ASSOCIATION'] }),
  });
}

/** Takes everything off an outlet. */
export function clearPlug(hostId: number, outletId: string): Promise<Outcome<number>> {
  const { getDevice, getOutletAssoc } = inject('deviceService');
  return writeAll(
    getOutletAssoc(hostId)?.[outletId] ?? [],
    (id) => sendLink(id, hostId, outletId, false),
    { failed: 'OUTLET.LINK.FAILED', nameOf: (id) => getDevice(id)?.enriched_name ?? String(id) },
  );
}

async function sendLink(
  deviceId: number,
  hostId: number,
  outletId: string,
  isLinked: boolean,
): Promise<void> {
  const { setOutletAssoc, unsetOutletAssoc } = inject('deviceService');
  await (isLinked ? setOutletAssoc : unsetOutletAssoc)(deviceId, hostId, outletId);
  takeInLink(deviceId, hostId, outletId, isLinked);
  if (isLinked) forgetName(hostId, outletId);
  rootScope.$broadcast('DeviceDetailUpdatedEvent');
}

/** The links of the whole site are read seldom, so both ends learn it here. */
function takeInLink(deviceId: number, hostId: number, outletId: string, isLinked: boolean): void {
  const { data, getDevice, initDeviceProperties, buildOutletsList } = inject('deviceService');
  const [device, host] = [getDevice(deviceId), getDevice(hostId)];
  const outlet = host?.outlet[outletId];
  // Another site may be open by now.
  if (!device || !outlet) return;
  const isOther = (link: PluggedIn) => link.device_id !== hostId || link.outlet_id !== outletId;
  const others = device.plugged_in_outlet.filter(isOther);
  const added = { device_id: hostId, outlet_id: outletId, outlet };
  device.plugged_in_outlet = isLinked ? [...others, added] : others;
  const plugged = data.outlet_assoc[hostId]?.[outletId] ?? [];
  data.outlet_assoc[hostId] = {
    ...data.outlet_assoc[hostId],
    [outletId]: plugged.filter((id) => id !== deviceId),
  };
  initDeviceProperties(device);
  buildOutletsList(host.outlet, data.outlet_assoc[hostId]);
}

/** Takes back the outlet's own name, so that it is called by the device that hangs on it. */
function forgetName(hostId: number, outletId: string): void {
  if (!inject('deviceService').getDevice(hostId)?.outlet[outletId]?.custom_name) return;
  inject('outletService')
    .setOutletCustomName(hostId, outletId, '')
    .catch((error) => logFailure('The outlet keeps its name', error));
}
