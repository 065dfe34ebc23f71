import type { Device } from '@/domain/devices/Device';
import type { DeviceAccessKey } from '@/requests/devices/deviceRecord';

type Keys = Pick<Device, 'device_access_keys' | 'getRequiredCredentials' | 'isLocked'>;

/** What is stored to get into a device for one purpose. */
export interface DeviceCredential
  extends Pick<DeviceAccessKey, 'purpose' | 'protocol' | 'username'> {
  state: 'UNLOCKED' | 'REFUSED' | 'MISSING' | 'PENDING';
  /** Somebody has entered it: what the device lets in anyway can't be taken back. */
  isRemovable: boolean;
}

export function credentialsOf(device: Keys): DeviceCredential[] {
  return (device.device_access_keys ?? []).map(({ purpose, protocol, username, ...key }) => ({
    purpose,
    protocol,
    username,
    state: device.isLocked(purpose) ? lockedState(key.authentication_status) : 'UNLOCKED',
    isRemovable: Boolean(username) || !key.is_default,
  }));
}

function lockedState(status: DeviceAccessKey['authentication_status']) {
  if (status === 'PENDING') return 'PENDING';
  return status === 'WRONG_CREDENTIALS' ? 'REFUSED' : 'MISSING';
}

/** How many of the keys need no credentials any more; the share is a whole number of percents. */
export function unlockedShare(device: Keys) {
  const total = device.device_access_keys?.length ?? 0;
  const locked = device.getRequiredCredentials().length;
  const percentage = total === 0 ? 100 : 100 - Math.floor((locked / total) * 100);
  return { total, unlocked: total - locked, percentage };
}
