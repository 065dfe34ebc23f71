import { withSwitch } from '@/domain/devices/outlets/outlets';
import type { LinkRecord } from '@/requests/devices/linkRecord';
import type { DeviceData } from './deviceData';
import { findDevice } from './deviceList';
import { getOrInsert } from './getOrInsert';

/** Tells every device what it is plugged into, and every host what hangs on it. */
export function takeInLinks(data: DeviceData, links: LinkRecord[]): void {
  const attached: Record<number, number[]> = {};
  data.link_map = {};
  for (const device of data.devices) device.plugged_in_outlet = [];

  for (const link of links) {
    const { attached_device_id: id, host_device_id: host, outlet, details } = link;
    const port = outlet.details?.if_index;
    if (port !== undefined) {
      const { last_update, is_fresh } = link;
      const ports = getOrInsert(data.link_map, host, {});
      getOrInsert(ports, String(port), []).push({ id, last_update, is_fresh });
    }
    if (id && host) getOrInsert(attached, host, []).push(id);
    findDevice(data, id)?.plugged_in_outlet.push({
      device_id: host,
      outlet_id: outlet.id,
      outlet: withSwitch(outlet),
      details,
    });
  }
  for (const device of data.devices) device.setAttachedDevices(attached[device.id] ?? []);
}
