/*
 * Groups the latest connections of a site into one row for each device, with the ways into it.
 */
import { wayInto } from '@/devices/connect/ways';
import type { Device } from '@/domain/devices/Device';
import type { LatestConnection } from '@/domain/sites/latestConnections';
import type { IconName } from '@/kit/SvgIcon';
import { translate } from './vpn.texts';

const SHOWN = 3;

/** The latest connections of a site by device, in the order of the devices' ids. */
export function latestRows(
  connections: readonly LatestConnection[],
  getDevice: (id: number) => Device | undefined,
) {
  // Cut before grouping: connections to the devices 9, 4, 9, 2 give rows for 4 and 9, and none for
  // 2.
  const latest = connections.slice(0, SHOWN);
  const ids = [...new Set(latest.map(({ device_id }) => device_id))].sort((a, b) => a - b);
  return ids.map((id) => {
    // A device that is not found keeps its row, with a generic icon and no ways.
    const device = getDevice(id);
    return {
      id,
      name: device?.enriched_name ?? translate('VPN.REMOVED_DEVICE'),
      icon: (device?.icon ?? 'generic') as IconName,
      ways: latest
        .filter(({ device_id }) => device && device_id === id)
        .map(({ id, c2eService }) => wayInto(device as Device, { id, ...c2eService })),
    };
  });
}
