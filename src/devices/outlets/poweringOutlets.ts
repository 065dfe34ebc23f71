/*
 * Finds the outlets that power a device and picks the one to cycle. The connections supply ids,
 * which are resolved to hosts and outlets; the choice and the right to cycle both build on that
 * list, so they agree.
 */
import './outlets.texts';
import type { Device } from '@/domain/devices/Device';
import type { Outlet } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';
import type { Right } from '@/platform/right';
import { readConnections } from '../connections/readConnections';
import { canCycle } from './outletControl';

interface PoweringOutlet {
  host: Device;
  outlet: Outlet;
}

/** The sockets and ports that give a device its power. */
export function poweringOutlets(device: Device): PoweringOutlet[] {
  if (device.power_management === false) return [];
  const { getDevice } = inject('deviceService');
  return readConnections(device)
    .filter(({ kind, isPoe }) => kind === 'power' || isPoe)
    .flatMap(({ host: { id }, outletId = '' }) => {
      const host = getDevice(id);
      const outlet = host?.outlet[outletId];
      // A connection whose host or outlet cannot be found is dropped.
      return host && outlet ? [{ host, outlet }] : [];
    });
}

/** The one that can be cycled now; without such one, any. */
export function outletToCycle(device: Device): PoweringOutlet | undefined {
  const outlets = poweringOutlets(device);
  // If only the second of two outlets can be cycled, the second is taken. If neither can, the
  // first still serves for the label and the reason.
  return outlets.find(({ host, outlet }) => canCycle(host, outlet) === true) ?? outlets[0];
}

export function canCyclePowerOf(device: Device): Right {
  const found = outletToCycle(device);
  return found ? canCycle(found.host, found.outlet) : 'OUTLET.RIGHTS.NO_OUTLET';
}
