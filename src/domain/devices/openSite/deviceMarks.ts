import type { Device } from '@/domain/devices/Device';
import { sameValues } from '@/platform/live';
import type { RoundTripDelayRecord } from '@/requests/devices/deviceMonitoringHandlers';
import type { DeviceCustomerData } from '@/requests/devices/deviceSettingHandlers';
import type { DeviceTag } from '@/requests/sites/siteSettingHandlers';
import { type Asked, isWrittenSince } from '../../core/acceptedWrites';
import { changeDevices, devicesChanged } from './changeDevices';
import type { DeviceData } from './deviceData';
import { forEachDevice } from './forEachDevice';
import type { DeviceNews } from './mergeRecords';

/** A favourite is a device that carries this tag. */
const FAVOURITE = 'favourite';

/** By device id; a device that is missing has no tags. */
export function takeInTags(
  data: DeviceData,
  tags: Record<string, DeviceTag[]>,
  asked: Asked,
): void {
  const isFavourite = (id: number | string) => tags[id]?.some(({ name }) => name === FAVOURITE);
  data.favourites = Object.keys(tags).filter(isFavourite).map(Number);
  const open = data.devices.filter(({ id }) => !isWrittenSince(asked, `device ${id}`, 'tags'));
  changeDevices(open, (device) => {
    const own = tags[device.id] ?? [];
    const keyed = own.flatMap(({ name, value }) => (value ? [[name, value] as const] : []));
    device.tags = own.filter(({ value }) => !value).map(({ name }) => name);
    device.keyed_tags = Object.fromEntries(keyed);
    device.isSupported = device.keyed_tags.dealer === 'supported';
    device.favourite = isFavourite(device.id) || undefined;
  });
}

/** What a customer was not told leaves the device as it is. */
export function customerNews({
  device_id,
  customer_type,
  ...told
}: DeviceCustomerData): DeviceNews {
  const known = Object.entries(told).filter(([, value]) => value !== null);
  return {
    ...Object.fromEntries(known),
    ...(customer_type?.id && { customer_type }),
    id: device_id,
  };
}

export function takeInDelays(data: DeviceData, delays: Record<string, RoundTripDelayRecord>): void {
  const changed: Device[] = [];
  forEachDevice(data.devices, (device) => {
    const { rtd } = device;
    const record = delays[device.id];
    if (record) device.setRTD(record);
    if (!sameValues(device.rtd, rtd)) changed.push(device);
  });
  // Whoever lists thousands of devices begins anew for each piece of news.
  if (changed.length > 0) devicesChanged(changed);
}
