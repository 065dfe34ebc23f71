import './outlets.texts';
import '../actions/actions.texts';
import type { Device } from '@/domain/devices/Device';
import { contradictsItself } from '@/domain/devices/outlets/devicePoe';
import { canCycleOutlet, canSwitchOutlet } from '@/domain/devices/outlets/outletRights';
import type { Outlet } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';
import type { Right } from '@/platform/right';

/** A port asks only for the key that its switch is managed with. */
const hostOf = (host: Device, { type }: Outlet) => ({
  isOnline: host.isOnline,
  isUnlocked: type === 'POE' ? host.isAuthenticatedForGenericPurpose : host.isAuthenticated,
  typeCapabilities: host.typeCapabilities,
  rebootable_outlet: host.rebootable_outlet,
});

export const canCycle = (host: Device, outlet: Outlet): Right =>
  host.isAgentReachable()
    ? canCycleOutlet(hostOf(host, outlet), outlet)
    : 'DEVICE.RIGHTS.SITE_OFFLINE';

/** `plugged` is what hangs on the outlet, where that is one device. */
export function canSwitch(host: Device, outlet: Outlet, plugged?: Device): Right {
  if (!host.isAgentReachable()) return 'DEVICE.RIGHTS.SITE_OFFLINE';
  const right = canSwitchOutlet(hostOf(host, outlet), outlet);
  const isUnclear = plugged && outlet.type === 'POE' && contradictsItself(outlet, plugged);
  return right === true && isUnclear ? 'OUTLET.RIGHTS.UNCLEAR' : right;
}

/** What hangs on it, as far as it is known. */
export const devicesOn = ({ devices }: Outlet): Device[] =>
  (devices ?? []).flatMap((id) => inject('deviceService').getDevice(id) ?? []);

export const outletName = ({ id, name, custom_name }: Outlet): string =>
  custom_name || name || `Outlet ${id}`;

/** Some outlets can only be cycled, others are no matter of power. */
export const hasSwitch = ({ type }: Outlet): boolean => type === 'POWER' || type === 'POE';
