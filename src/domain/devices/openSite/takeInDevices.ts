import type { Device } from '@/domain/devices/Device';
import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import { inject } from '@/platform/injector';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import type { LinkRecord } from '@/requests/devices/linkRecord';
import {
  type Asked,
  beforeAsking,
  isWrittenSince,
  noteWrite,
  withoutWritten,
} from '../../core/acceptedWrites';
import { devicesChanged } from './changeDevices';
import { deriveFlags } from './deriveFlags';
import { takeInLinks } from './deviceLinks';
import { findDevice, forgetDevices } from './deviceList';
import { type DeviceNews, mergeRecords } from './mergeRecords';

interface Answer {
  /** What `beforeAsking` gave before the question. */
  asked: Asked;
  /** The records hold only some fields: they change devices that are there and add none. */
  isPartial?: boolean;
  /** The records are all devices of the site: who is missing has left it. */
  isComplete?: boolean;
  /** All links of the site. */
  links?: LinkRecord[] | undefined;
}

const REMOVAL = 'removal';

/**
 * The one way for what the service answers about the open site's devices. It updates the live objects
 * and the store's copies together, in one dispatch, and leaves alone what has not changed. A device
 * that was written since the question is skipped: its whole record is soon read again. Of a partial
 * one, which may not be, only the written fields are left out.
 */
export function takeInDevices(
  records: readonly DeviceNews[],
  { asked, isPartial = false, isComplete = false, links }: Answer,
): void {
  const { data } = inject('deviceService');
  // One that isn't here yet is welcome as it was, unless it has just been removed.
  const isOutdated = ({ id }: { id: number }) =>
    isWrittenSince(asked, `device ${id}`, findDevice(data, id) ? undefined : REMOVAL);
  const news = isPartial
    ? records.map((record) => withoutWritten(record, asked, `device ${record.id}`))
    : records.filter((record) => !isOutdated(record));
  const missing = isComplete ? missingIn(records, data.devices) : [];
  const left = missing.filter((device) => !isOutdated(device)).map(({ id }) => id);

  const context = createDeviceContext();
  const updated = mergeRecords(data, news, { isWhole: !isPartial, context });
  if (left.length > 0) forgetDevices(data, left);
  if (links) takeInLinks(data, links);
  if (isComplete) data.outlet_assoc = {};
  const derived = isComplete ? data.devices : updated;
  deriveFlags(data, derived, context);
  devicesChanged(derived, left);
}

/** The one way for what the service has accepted: tell only the fields that were written. */
export function devicesWritten(changes: readonly DeviceNews[]): void {
  for (const { id, ...fields } of changes) {
    // Alerts that are added change the list of all.
    const names = Object.keys(fields).map((name) => name.replace(/_add$/, ''));
    noteWrite(`device ${id}`, names);
  }
  takeInDevices(changes, { asked: beforeAsking(), isPartial: true });
}

/** Everything that is known of a device that people have added themselves. */
export function deviceAdded(record: DeviceRecord): void {
  noteWrite(`device ${record.id}`);
  takeInDevices([record], { asked: beforeAsking() });
}

export function devicesRemoved(ids: readonly number[]): void {
  for (const id of ids) noteWrite(`device ${id}`, [REMOVAL]);
  forgetDevices(inject('deviceService').data, ids);
  devicesChanged([], ids);
}

function missingIn(records: readonly DeviceNews[], devices: readonly Device[]): Device[] {
  const listed = new Set(records.map(({ id }) => id));
  return devices.filter(({ id }) => !listed.has(id));
}
