import type { DeviceChanges, DeviceRecord } from '@/api/deviceRecord';
import type { Device } from '@/entities/Device';
import type { DeviceContext } from '@/entities/device/deviceContext';
import { inject } from '@/platform/injector';
import { isKnown } from '../isKnown';
import type { DeviceData } from './deviceData';
import { addDevice, findDevice } from './deviceList';
import { forEachDevice } from './forEachDevice';

export type DeviceNews = DeviceChanges & { id: number };

interface Options {
  isWhole: boolean;
  /** Devices that are not made again when they are no longer there. */
  expected?: ReadonlySet<number> | undefined;
  context: DeviceContext;
}

/** Brings the devices up to date and gives those that have changed. Whole records make new ones. */
export function mergeRecords(
  data: DeviceData,
  records: readonly DeviceNews[],
  { isWhole, expected, context }: Options,
): Device[] {
  const { createDevice } = inject('deviceFactory');
  const changed: Device[] = [];
  forEachDevice(records, (record) => {
    const known = findDevice(data, record.id);
    if (known) {
      if (saysAllOf(known, record)) return;
      changed.push(known.updateDeviceWith(record, { isWhole, context }));
    } else if (isWhole && !expected?.has(record.id)) {
      const device = createDevice(record as DeviceRecord, context);
      addDevice(data, device);
      changed.push(device);
    }
  });
  return changed;
}

function saysAllOf(device: Device, { outlet, ...record }: DeviceNews): boolean {
  return isKnown(device, record) && (!outlet || isKnown(Object.values(device.outlet), outlet));
}
