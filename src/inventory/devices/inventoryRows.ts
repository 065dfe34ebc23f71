/*
 * Applies changes and removals of devices to the search answers already held, without asking the
 * server here. Updates and deletions from a row take the same path as those made to many devices.
 */
import { changeAnswers } from '@/api/sessionAnswers';
import { afterDeviceChange, type DeviceChange } from './afterDeviceChange';
import type { DeviceRows, RowChange } from './DeviceRowsContext';
import { searchedDevices } from './deviceQueries';

/** What was changed about devices shows at once, on all pages that are known. */
export function changeDevices(changes: readonly (DeviceChange & { id: number })[]): void {
  // If an id comes twice, its last change wins, as the map keeps one entry for each id.
  changeRows(new Map(changes.map((change) => [change.id, change])));
}

function changeRows(byId: ReadonlyMap<number, RowChange>): void {
  changeAnswers(searchedDevices, ({ rows, count }) => ({
    rows: rows.map((device) => {
      const change = byId.get(device.id);
      if (!change) return device;
      return afterDeviceChange(device, typeof change === 'function' ? change(device) : change);
    }),
    count,
  }));
}

export function forgetDevices(ids: readonly number[]): void {
  changeAnswers(searchedDevices, ({ rows, count }) => {
    const left = rows.filter(({ id }) => !ids.includes(id));
    // Falls only by the rows really found: 120 with two removed becomes 118.
    return { rows: left, count: count - (rows.length - left.length) };
  });
}

export const inventoryRows: DeviceRows = {
  onDeviceUpdate: (id, change) => changeRows(new Map([[id, change]])),
  onDeviceDelete: (id) => forgetDevices([id]),
};
