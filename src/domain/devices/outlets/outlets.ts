import { soundRecords } from '@/api/soundRecords';
import type { OutletRecord } from '@/requests/devices/deviceRecord';

export interface Outlet extends OutletRecord {
  /** Only outlets that can be switched have it. */
  isOn?: boolean;
  /** The ids of the devices that are plugged in; absent when there are none. */
  devices?: number[] | undefined;
}

/** One link of a device to what powers, carries or controls it. */
export interface PluggedIn {
  /** The device that has the outlet. */
  device_id: number;
  outlet_id: string;
  outlet: Outlet;
  /** The strength and channel of a radio link. */
  details?: { rssi?: number | string; channel?: number | string };
  isSmartPlug?: boolean;
  /** Other devices hang on the same outlet. */
  is_outlet?: boolean;
}

const SWITCHED = ['POWER', 'POE', 'AV_ZONE'];

export const withSwitch = (outlet: OutletRecord): Outlet =>
  SWITCHED.includes(outlet.type) ? { ...outlet, isOn: outlet.power === 'ON' } : outlet;

export const outletMap = (outlets: OutletRecord[]): Record<string, Outlet> =>
  Object.fromEntries(
    soundRecords(outlets, 'The outlets of a device', ['id', 'type']).map((outlet) => [
      outlet.id,
      withSwitch(outlet),
    ]),
  );
