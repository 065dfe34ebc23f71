import { valueAt } from '@/domain/core/valueAt';
import type { Device } from '@/domain/devices/Device';
import type { DeviceGroupHeader } from '@/domain/devices/openSite/deviceData';
import { naturalKey } from './naturalKey';

export type DeviceRow = Device | DeviceGroupHeader;

export const isHeader = (row: DeviceRow): row is DeviceGroupHeader => 'isGroup' in row;

/** What screens hold on to: the id of a device, or a header as it is. */
export type PlainRow = number | DeviceGroupHeader;

export const plainRow = (row: DeviceRow): PlainRow => (isHeader(row) ? row : row.id);

/** Puts a header before the devices of each group; inside a group their order stays. */
export function groupDevices(devices: readonly Device[], groupBy: string): DeviceRow[] {
  const groups = new Map<string, { label: string; members: Device[] }>();
  for (const device of devices) {
    const label = String(valueAt(device, groupBy) ?? '');
    const key = label.toLowerCase();
    const members = groups.get(key)?.members ?? [];
    members.push(device);
    groups.set(key, { label, members });
  }
  return [...groups]
    .sort(([a], [b]) => (naturalKey(a) < naturalKey(b) ? -1 : 1))
    .flatMap(([key, { label, members }]) => [headerOf(key, label, members), ...members]);
}

const headerOf = (
  groupBy: string,
  label: string,
  members: readonly Device[],
): DeviceGroupHeader => ({
  id: `g_${groupBy}`,
  isGroup: true,
  groupBy,
  label,
  onlineCount: members.filter(({ isOnline }) => isOnline).length,
  offlineCount: members.filter(({ isOnline }) => isOnline === false).length,
});

/** The devices that pass, and the headers of groups that still have one. */
export function filterRows(
  rows: readonly DeviceRow[],
  passes: (device: Device) => boolean,
): DeviceRow[] {
  const kept: DeviceRow[] = [];
  for (const row of rows) {
    const last = kept.at(-1);
    if (isHeader(row) && last && isHeader(last)) kept.pop();
    if (isHeader(row) || passes(row)) kept.push(row);
  }
  const last = kept.at(-1);
  if (last && isHeader(last)) kept.pop();
  return kept;
}
