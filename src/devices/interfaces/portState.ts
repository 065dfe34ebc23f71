import type { DevicePort } from '@/domain/devices/outlets/interfacesService';
import type { Outlet } from '@/domain/devices/outlets/outlets';

/** What the port is by its device: locked there, with or without a link. */
export type Operation = 'admin-down' | 'operation-up' | 'operation-down';

/** A device that was seen there lately proves the link, whatever the port says. */
export function operationOf({ interface: told, link_is_fresh }: DevicePort): Operation | undefined {
  if (!told) return undefined;
  if (told.admin_status === 'down') return 'admin-down';
  const isUp = told.operational_status === 'up' || link_is_fresh;
  return isUp ? 'operation-up' : 'operation-down';
}

export interface PoeState {
  state: 'no-poe' | 'poe-off' | 'poe-on' | 'poe-on-no-consumption';
  watts?: number;
  /** The share of the power that the switch has for all ports. */
  percentage?: number;
}

/** Both powers are in milliwatts. */
export function poeOf(outlet: Outlet | undefined, maxPower: number | undefined): PoeState {
  if (outlet?.type !== 'POE') return { state: 'no-poe' };
  if (!outlet.isOn) return { state: 'poe-off' };
  const drawn = Number(outlet.details?.power_consumption);
  if (!(drawn > 0)) return { state: 'poe-on-no-consumption' };
  const watts = Math.round(drawn / 1000);
  const isKnown = maxPower !== undefined && maxPower > 0;
  return {
    state: 'poe-on',
    watts,
    ...(isKnown && { percentage: Math.round((100 * watts) / (maxPower / 1000)) }),
  };
}

/** Exactly one device is plugged in, and it is known. */
export const isMapped = ({ connected_devices = [] }: DevicePort): boolean =>
  connected_devices.length === 1 && connected_devices[0]?.id !== undefined;

export const megabits = (octets: number): number => (octets * 8) / 1_000_000;
