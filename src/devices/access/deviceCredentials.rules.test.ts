import { expect, it } from 'vitest';
import { isLockedFor, requiredCredentialsOf } from '@/domain/devices/facts/accessKeys';
import type { DeviceAccessKey } from '@/requests/devices/deviceRecord';
import { buildArcPath, deg2rad, per2deg } from './buildArcPath';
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

it.each([
  [0, 0, 0, [17.5, 7]],
  [25, 0, 1, [28, 17.5]],
  [50, 0, 1, [17.5, 28]],
  [75, 1, 1, [7, 17.5]],
  [100, 0, 0, [17.5, 7]],
])('a ring of %d % ends where it should', (percentage, isLarge, isClockwise, end) => {
  const sweep = deg2rad(per2deg(percentage));
  const path = buildArcPath(17.5, 17.5, 10.5, 10.5, 1.5 * Math.PI, sweep).split(' ');
  const rounded = path.map((part) => (Number.isNaN(Number(part)) ? part : Number(part).toFixed(3)));
  const numbers = [17.5, 7, 'A', 10.5, 10.5, 0, isLarge, isClockwise, ...end];
  expect(rounded).toEqual([
    'M',
    ...numbers.map((part) => (typeof part === 'number' ? part.toFixed(3) : part)),
  ]);
});
