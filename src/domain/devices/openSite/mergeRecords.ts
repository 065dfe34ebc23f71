import type { Device } from '@/domain/devices/Device';
import type { DeviceContext } from '@/domain/devices/facts/deviceContext';
import type { DeviceFlags } from '@/domain/devices/facts/deviceFlags';
import { inject } from '@/platform/injector';
import { sameValues } from '@/platform/live';
import type { DeviceChanges, DeviceRecord, OutletRecord } from '@/requests/devices/deviceRecord';
import { isKnown } from '../../core/isKnown';
import type { DeviceData } from './deviceData';
import { addDevice, findDevice } from './deviceList';
import { forEachDevice } from './forEachDevice';

export type DeviceNews = DeviceChanges & Pick<DeviceFlags, 'customer_type'> & { id: number };

interface Options {
  isWhole: boolean;
  context: DeviceContext;
}

/** Brings the devices up to date and gives those that have changed. Whole records make new ones. */
export function mergeRecords(
  data: DeviceData,
  records: readonly DeviceNews[],
  { isWhole, context }: Options,
): Device[] {
  const { createDevice } = inject('deviceFactory');
  const changed: Device[] = [];
  forEachDevice(records, (record) => {
    const known = findDevice(data, record.id);
    if (known) {
      if (saysAllOf(known, record, isWhole)) return;
      changed.push(known.updateDeviceWith(record, { isWhole, context }));
    } else if (isWhole) {
      const device = createDevice(record as DeviceRecord, context);
      addDevice(data, device);
      changed.push(device);
    }
  });
  return changed;
}

function saysAllOf(device: Device, record: DeviceNews, isWhole: boolean): boolean {
  const { outlet, names } = record;
  for (const name in record) {
    if (name === 'outlet' || name === 'names') continue;
    if (!isKnown(device[name as keyof Device], record[name as keyof DeviceNews])) return false;
  }
  return (
    (!names || (isWhole ? sameValues : isKnown)(device.names, names)) &&
    (!outlet || hasOutlets(device, outlet))
  );
}

/** Its own outlets also know what hangs on them. */
const hasOutlets = (device: Device, outlets: OutletRecord[]): boolean =>
  outlets.length === Object.keys(device.outlet).length &&
  outlets.every((outlet) => isKnown(device.outlet[outlet.id], outlet));
