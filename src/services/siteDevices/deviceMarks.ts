import { createDeviceContext } from '@/entities/device/deviceContext';
import type { RoundTripDelayRecord } from '@/requests/devices/deviceMonitoringHandlers';
import type { DeviceCustomerData } from '@/requests/devices/deviceSettingHandlers';
import type { DeviceTag } from '@/requests/sites/siteSettingHandlers';
import { keepDeviceCopies } from './deviceCopies';
import { countDevices } from './deviceCounts';
import type { DeviceData } from './deviceData';
import { findDevice } from './deviceList';

/** By device id; a device that is missing has no tags. */
export function takeInTags(data: DeviceData, tags: Record<string, DeviceTag[]>): void {
  for (const device of data.devices) {
    const own = tags[device.id] ?? [];
    const keyed = own.flatMap(({ name, value }) => (value ? [[name, value] as const] : []));
    device.tags = own.filter(({ value }) => !value).map(({ name }) => name);
    device.keyed_tags = Object.fromEntries(keyed);
    device.isSupported = device.keyed_tags.dealer === 'supported';
  }
  data.revision++;
}

/** What the site's customer was told about its devices. */
export function takeInCustomerData(data: DeviceData, rows: DeviceCustomerData[]): void {
  const context = createDeviceContext();
  for (const { device_id, visibility, power_management, customer_name, customer_type } of rows) {
    const device = findDevice(data, device_id);
    if (!device) continue;
    device.visibility = visibility ?? device.visibility;
    device.power_management = power_management ?? device.power_management;
    device.customer_name = customer_name ?? device.customer_name;
    if (customer_type?.id) device.customer_type = customer_type;
    device.updateCalculatedInformation(context);
    device.setDeviceCapability(context);
  }
  countDevices(data);
  keepDeviceCopies();
  data.revision++;
}

export function takeInDelays(data: DeviceData, delays: Record<string, RoundTripDelayRecord>): void {
  for (const [id, delay] of Object.entries(delays)) findDevice(data, id)?.setRTD(delay);
  data.revision++;
}

/** A favourite is a device that carries this tag. */
const FAVOURITE = 'favourite';

export const favouritesIn = (tags: Record<string, DeviceTag[]>): number[] =>
  Object.keys(tags)
    .filter((id) => tags[id]?.some(({ name }) => name === FAVOURITE))
    .map(Number);

export function takeInFavourites(data: DeviceData, ids: number[]): void {
  const favourites = new Set(ids);
  data.favourites = ids;
  for (const device of data.devices) device.favourite = favourites.has(device.id) || undefined;
  data.revision++;
}
