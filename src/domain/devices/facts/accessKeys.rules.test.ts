/*
 * Pins down how access keys and the older status of the whole device decide together whether
 * something is locked. The keys of the purpose come first, and the old status counts only where
 * there are none or no purpose is given. The tables run from single purposes to the whole device.
 */
import { describe, expect, it } from 'vitest';
import type { DeviceAccessKey, DeviceDetails } from '@/requests/devices/deviceRecord';
import {
  authenticationOf,
  getDeviceLockState,
  isLockedFor,
  requiredCredentialsOf,
} from './accessKeys';

/**
 * Builds only the fields that the rules read, hence the cast.
 */
const key = (purpose: string, authentication_status: string) =>
  ({ purpose, authentication_status, protocol: 'SSH' }) as DeviceAccessKey;

const CONFIGURATION = 'CONFIGURATION_MANAGEMENT';
const OS = 'OS_MANAGEMENT';

describe('a purpose is locked', () => {
  it.each([
    ['while its key waits', [key(OS, 'PENDING')], {}, true],
    [
      'not once one of its keys was accepted',
      [key(OS, 'REQUIRED'), key(OS, 'AUTHENTICATED')],
      {},
      false,
    ],
    [
      'by the old status, when only other purposes have keys',
      [key(CONFIGURATION, 'REQUIRED')],
      {},
      false,
    ],
    ['by the old status, without any key', undefined, { password_error: true }, true],
    ['when nothing is known', undefined, undefined, true],
  ])('%s', (_, device_access_keys, details, locked) => {
    // The purpose is written as in paths while the keys have it as in records, so each row also
    // checks that both spellings match.
    expect(isLockedFor({ device_access_keys, details }, 'os-management')).toBe(locked);
  });
});

describe('the agent is trying credentials', () => {
  it.each([
    ['while every key of the purpose waits', [key(OS, 'PENDING'), key(OS, 'PENDING')], true],
    ['not when another key is missing', [key(OS, 'PENDING'), key(OS, 'REQUIRED')], false],
    ['not when another purpose waits', [key(OS, 'REQUIRED'), key(CONFIGURATION, 'PENDING')], false],
  ])('%s', (_, device_access_keys, isPending) => {
    // Lower case with underscores is a third spelling that has to find the same keys.
    const state = getDeviceLockState({ device_access_keys, details: {} }, 'os_management');
    expect(state).toEqual({ isLocked: true, isPending });
  });
});

it('without a purpose the old status of the device decides', () => {
  // The waiting key is passed over because no purpose is named, and empty details count as open.
  const device_access_keys = [key(OS, 'PENDING')];
  expect(getDeviceLockState({ device_access_keys, details: {} }).isLocked).toBe(false);
  expect(getDeviceLockState(undefined, OS)).toEqual({ isLocked: true, isPending: false });
});

it('asks for credentials only for purposes that are still locked', () => {
  const refused = key(CONFIGURATION, 'WRONG_CREDENTIALS');
  // The first key is still required, but its purpose was opened by the second, so only the refused
  // key of the other purpose is left.
  const device_access_keys = [key(OS, 'REQUIRED'), key(OS, 'AUTHENTICATED'), refused];
  expect(requiredCredentialsOf({ device_access_keys })).toEqual([refused]);
});

describe('the old status of the whole device', () => {
  // The two booleans are the expected isAuthenticatedForGenericPurpose and hasLegacyCredentials.
  // They are independent: a required status is locked but counts as legacy credentials, while an
  // accepted one without a user name is open and doesn't.
  it.each<[string, DeviceDetails | undefined, boolean, boolean]>([
    ['no details', undefined, false, false],
    ['no status', {}, true, false],
    ['not needed', { authentication_status: 'NO_AUTHENTICATION' }, true, false],
    ['accepted, without a user name', { authentication_status: 'AUTHENTICATED' }, true, false],
    [
      'accepted',
      { authentication_status: 'AUTHENTICATED', credentials: { username: 'admin' } },
      true,
      true,
    ],
    ['required', { authentication_status: 'REQUIRED' }, false, true],
    [
      'accepted, then refused',
      { authentication_status: 'AUTHENTICATED', password_error: true },
      false,
      false,
    ],
  ])('%s', (_, details, isAuthenticatedForGenericPurpose, hasLegacyCredentials) => {
    // No row has access keys, so hasCredentials can only come from the legacy credentials.
    expect(authenticationOf({ details })).toMatchObject({
      isAuthenticatedForGenericPurpose,
      hasLegacyCredentials,
      hasCredentials: hasLegacyCredentials,
    });
  });
});
