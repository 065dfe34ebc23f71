import type { Device } from '@/domain/devices/Device';
import { isFromSubnet } from '@/domain/devices/facts/deriveDevice';
import { halvesOf } from '@/platform/addressHalves';

/** What is shown of each interface that a device was merged from. */
export const readInterfaces = ({ interfaces }: Pick<Device, 'interfaces'>) =>
  // A device that was merged a moment ago has none yet.
  (interfaces ?? []).map(
    ({ id, hwAddress, ipAddresses, isOnline = false, isPreferred = false }) => ({
      id,
      // Behind a router of the site nobody knows it: the service makes one up.
      mac: isFromSubnet(hwAddress) ? '' : (hwAddress ?? ''),
      isOnline,
      isPreferred,
      addresses: (ipAddresses ?? []).filter(isVersion4).map(halvesOf),
    }),
  );

const isVersion4 = (address: string): boolean => address.split('.').length === 4;
