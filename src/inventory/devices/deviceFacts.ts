import { type DeviceStatus, deviceStatus } from '@/components/deviceStatus';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { type Connection, connectionOf } from '@/domain/devices/facts/connectionOf';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import type { ListedDevice } from '../listedRows';

/** People have entered it by hand: nothing on the network answers for it. */
export const isDummy = ({ protocol }: Pick<ListedDevice, 'protocol'>) => protocol === 'DUMMY';

/** As on the screen of the device; `heard` is what is known of it since the list was read. */
export const listedStatus = (
  device: ListedDevice,
  heard: Connection = connectionOf(
    device,
    Boolean(inject('userTypeService').getUserTypeInfo(device.type?.id).custom_grace_period),
  ),
): DeviceStatus =>
  deviceStatus(heard, {
    isPast: device.agent_status !== undefined && device.agent_status !== 'ONLINE',
  });

export const useDeviceIcon = ({ type }: Pick<ListedDevice, 'type'>): IconName =>
  useLive(() =>
    deviceTypeIcon(`icon-${inject('userTypeService').getUserTypeInfo(type?.id).identifier}`),
  );

/** The one that people know it by, before the others; one that they have chosen counts as long as it has it. */
export function addressesOf({
  main_ip_address,
  primary_ip_address,
  ip_addresses,
}: Pick<SearchedDevice, 'main_ip_address' | 'primary_ip_address' | 'ip_addresses'>): string[] {
  const known = ip_addresses ?? [];
  const main = known.find((address) => address === main_ip_address) ?? primary_ip_address;
  return [...new Set([...(main ? [main] : []), ...known])];
}
