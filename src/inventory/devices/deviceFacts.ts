import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { type Connection, connectionOf } from '@/domain/devices/facts/connectionOf';
import { translate as translateKit } from '@/kit/kit.texts';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import type { ListedDevice } from '../listedRows';

/** People have entered it by hand: nothing on the network answers for it. */
export const isDummy = ({ protocol }: Pick<ListedDevice, 'protocol'>) => protocol === 'DUMMY';

export const isSiteOnline = ({ agent_status }: Pick<ListedDevice, 'agent_status'>) =>
  agent_status === undefined || agent_status === 'ONLINE';

/** As on the screen of the device: a phone that sleeps is silent, and not offline. */
export const stateOf = ({
  isOnline,
  isUnreachable,
}: Connection): 'ONLINE' | 'OFFLINE' | 'SILENT' =>
  isUnreachable ? 'SILENT' : isOnline ? 'ONLINE' : 'OFFLINE';

export const deviceState = (device: ListedDevice) =>
  stateOf(
    connectionOf(
      device,
      Boolean(inject('userTypeService').getUserTypeInfo(device.type?.id).custom_grace_period),
    ),
  );

/** Of an offline site nobody knows how its devices are: what was online may be gone since. */
export function stateInWords(
  device: Pick<ListedDevice, 'agent_status'>,
  state: ReturnType<typeof stateOf>,
): string {
  return translateKit(
    state === 'ONLINE' && !isSiteOnline(device) ? 'KIT.WAS_ONLINE' : `KIT.${state}`,
  );
}

export const useDeviceIcon = ({ type }: Pick<ListedDevice, 'type'>): IconName =>
  useLive(() =>
    deviceTypeIcon(`icon-${inject('userTypeService').getUserTypeInfo(type?.id).identifier}`),
  );

/** The one that people know it by, before the others. */
export function addressesOf({
  main_ip_address,
  primary_ip_address,
  ip_addresses,
}: Pick<SearchedDevice, 'main_ip_address' | 'primary_ip_address' | 'ip_addresses'>): string[] {
  const main = main_ip_address ?? primary_ip_address;
  return [...new Set([...(main ? [main] : []), ...(ip_addresses ?? [])])];
}
