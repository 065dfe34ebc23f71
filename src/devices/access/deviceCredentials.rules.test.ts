import { expect, it } from 'vitest';
import { isLockedFor, requiredCredentialsOf } from '@/domain/devices/facts/accessKeys';
import type { DeviceAccessKey } from '@/requests/devices/deviceRecord';
import { credentialsOf, unlockedShare } from './deviceCredentials';

const OPEN = 'AUTHENTICATED';

/** A device with a key for each status, each for a purpose of its own. */
function deviceWith(...statuses: string[]) {
  const device_access_keys = statuses.map((authentication_status, index) => {
    const purpose = `PURPOSE_${index}` as string as DeviceAccessKey['purpose'];
    return { purpose, authentication_status, protocol: 'SSH' } as DeviceAccessKey;
  });
  return {
    device_access_keys,
    isLocked: (purpose: string) => isLockedFor({ device_access_keys }, purpose),
    getRequiredCredentials: () => requiredCredentialsOf({ device_access_keys }),
  };
}

it.each([
  [[], 0, 100],
  [[OPEN, OPEN], 2, 100],
  [['REQUIRED', OPEN], 1, 50],
  [['REQUIRED', OPEN, OPEN], 2, 67],
  [['REQUIRED', 'PENDING', OPEN], 1, 34],
])('of the keys %j %i are unlocked: %i %%', (statuses, unlocked, percentage) => {
  expect(unlockedShare(deviceWith(...statuses))).toEqual({
    total: statuses.length,
    unlocked,
    percentage,
  });
});

it('a key that another one of its purpose makes needless counts as unlocked', () => {
  const device = deviceWith('WRONG_CREDENTIALS', OPEN, 'WRONG_CREDENTIALS');
  for (const key of device.device_access_keys.slice(0, 2)) key.purpose = 'OS_MANAGEMENT';
  expect(credentialsOf(device).map(({ state }) => state)).toEqual([
    'UNLOCKED',
    'UNLOCKED',
    'REFUSED',
  ]);
});

it('nothing can be removed from a device that lets everybody in', () => {
  const device = deviceWith('NO_AUTHENTICATION', OPEN);
  const [open, entered] = device.device_access_keys;
  Object.assign(open as DeviceAccessKey, { is_default: true });
  Object.assign(entered as DeviceAccessKey, { is_default: true, username: 'admin' });
  expect(credentialsOf(device).map(({ isRemovable }) => isRemovable)).toEqual([false, true]);
});
