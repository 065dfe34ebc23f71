import { valueAt } from '@/domain/core/valueAt';
import type { Device } from '@/domain/devices/Device';
import { now, ONE_DAY } from '@/platform/dates';
import { naturalKey } from './naturalKey';

type SortKey = string | number | undefined;

interface DeviceOrder {
  /** The least first; equal ones stand together, since they stay as they came in both directions. */
  ranks: readonly (readonly Device[])[];
  /** Those without a value. */
  unknown: readonly Device[];
}

/** The order of a site's device list. */
export const orderSiteDevices = (devices: readonly Device[], orderBy: string): DeviceOrder =>
  orderDevices(devices, siteKey(orderBy));

/** Devices without a value stand last in both directions. */
export const inDirection = ({ ranks, unknown }: DeviceOrder, reverse: boolean): Device[] => [
  ...(reverse ? ranks.toReversed() : ranks).flat(),
  ...unknown,
];

export const sortSiteDevices = (
  devices: readonly Device[],
  orderBy: string,
  reverse: boolean,
): Device[] => inDirection(orderSiteDevices(devices, orderBy), reverse);

/** The order of lists that are given their devices; in reverse everything stands upside down. */
export function sortGivenDevices(
  devices: readonly Device[],
  property: string,
  reverse: boolean,
): Device[] {
  const sorted = inDirection(orderDevices(devices, givenKey(property)), false);
  return reverse ? sorted.reverse() : sorted;
}

function siteKey(orderBy: string): (device: Device) => SortKey {
  if (orderBy.includes('ip_blocks')) return addressKey;
  if (orderBy.includes('rtd.latest_median')) {
    return ({ isOnline, rtd }) => (isOnline ? rtd?.latest_median : undefined);
  }
  return valueKey(orderBy);
}

function givenKey(property: string): (device: Device) => SortKey {
  if (property === 'ip_blocks') return addressKey;
  if (property === 'last_status_change') {
    // Whole days: what happened lately stays in the order of the caller.
    return (device) => Math.floor(new Date(device.last_status_change ?? now()).getTime() / ONE_DAY);
  }
  return valueKey(property);
}

/** Devices without an address follow all others, so that in reverse they come first. */
function addressKey({ ip_blocks }: Device): number {
  if (!ip_blocks) return Number.POSITIVE_INFINITY;
  const { first, second, third, last } = ip_blocks;
  return ((Number(first) * 256 + Number(second)) * 256 + Number(third)) * 256 + Number(last);
}

/** A device without a name stands where people read it: "A Cisco device", not its hardware address. */
function valueKey(property: string): (device: Device) => SortKey {
  const path = property === 'name' ? 'enriched_name' : property;
  return (device) => textOrNumber(valueAt(device, path));
}

function textOrNumber(value: unknown): SortKey {
  if (value === undefined || value === null) return undefined;
  return typeof value === 'number' ? value : naturalKey(String(value));
}

/** Works the keys out once: comparing thousands of devices asks for each of them many times. */
function orderDevices(devices: readonly Device[], keyOf: (device: Device) => SortKey): DeviceOrder {
  const unknown: Device[] = [];
  const keyed: { device: Device; key: string | number }[] = [];
  for (const device of devices) {
    const key = keyOf(device);
    if (key === undefined) unknown.push(device);
    else keyed.push({ device, key });
  }
  keyed.sort(({ key: a }, { key: b }) => (a === b ? 0 : a < b ? -1 : 1));
  const ranks: Device[][] = [];
  let last: string | number | undefined;
  for (const { device, key } of keyed) {
    if (key === last) ranks.at(-1)?.push(device);
    else ranks.push([device]);
    last = key;
  }
  return { ranks, unknown };
}
