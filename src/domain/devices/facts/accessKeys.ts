/*
 * Decides from a device's access keys and its older overall status what is locked and whether
 * credentials are missing. Keys are grouped by purpose, and getDeviceLockState is where both
 * sources meet; the other questions about a purpose go through it. The functions only read the
 * device and keep no state.
 */
import type {
  AuthenticationStatus,
  DeviceAccessKey,
  DeviceRecord,
} from '@/requests/devices/deviceRecord';

/**
 * Any status that isn't listed here counts as open.
 */
const LOCKED: AuthenticationStatus[] = ['REQUIRED', 'WRONG_CREDENTIALS', 'PENDING'];

export interface Authentication {
  isAuthenticatedForGenericPurpose: boolean;
  hasLegacyCredentials: boolean;
  hasCredentials: boolean;
  /** No credentials are missing. */
  isAuthenticated: boolean;
}

type Protected = Pick<DeviceRecord, 'details' | 'device_access_keys'>;

/** "CONFIGURATION_MANAGEMENT" in records is "configuration-management" in paths. */
export const kebabCase = (purpose: string): string => purpose.toLowerCase().replaceAll('_', '-');

export function keysFor({ device_access_keys }: Protected, purpose: string): DeviceAccessKey[] {
  // Both sides are converted, so callers may use the spelling of records or of paths.
  return (device_access_keys ?? []).filter((key) => kebabCase(key.purpose) === kebabCase(purpose));
}

interface DeviceLockState {
  isLocked: boolean;
  /** The agent is trying the credentials of every key. */
  isPending: boolean;
}

/** One accepted key opens a purpose; without a key of its own the device's old status decides. */
export function getDeviceLockState(
  device: Protected | undefined,
  purpose?: string,
): DeviceLockState {
  if (!device) return { isLocked: true, isPending: false };
  const keys = purpose ? keysFor(device, purpose) : [];
  // Has to come before the checks below: every() is true for an empty list, so a device without
  // keys would seem locked and pending.
  if (keys.length === 0) {
    return { isLocked: !isAuthenticatedForGenericPurpose(device), isPending: false };
  }
  // A required key beside an accepted one gives false for both; a pending one beside a required
  // one is locked but not pending.
  return {
    isLocked: keys.every(isWaiting),
    isPending: keys.every((key) => key.authentication_status === 'PENDING'),
  };
}

export const isLockedFor = (device: Protected, purpose: string): boolean =>
  getDeviceLockState(device, purpose).isLocked;

/** The keys of every purpose that is still locked. */
export function requiredCredentialsOf(device: Protected): DeviceAccessKey[] {
  // Each purpose asked about has at least the key at hand, so the old status never decides here.
  // Without keys the list is empty.
  return (device.device_access_keys ?? []).filter(({ purpose }) => isLockedFor(device, purpose));
}

export function authenticationOf(device: Protected): Authentication {
  const hasLegacyCredentials = usesLegacyCredentials(device);
  return {
    isAuthenticatedForGenericPurpose: isAuthenticatedForGenericPurpose(device),
    hasLegacyCredentials,
    hasCredentials: hasLegacyCredentials || Boolean(device.device_access_keys?.length),
    isAuthenticated: requiredCredentialsOf(device).length === 0,
  };
}

/** The device asks for credentials, or refused the stored ones. */
export function needsUnlocking({ details, isAuthenticated }: Protected & Authentication): boolean {
  // Only null stops the asking; a status that is undefined doesn't.
  const isAsking = details?.authentication_status !== null && !isAuthenticated;
  return isAsking || details?.password_error === true;
}

const isWaiting = (key: DeviceAccessKey) => LOCKED.includes(key.authentication_status);

function isAuthenticatedForGenericPurpose({ details }: Protected): boolean {
  if (!details) return false;
  const { authentication_status: status, password_error } = details;
  // A missing status counts as open, but a refused password locks even an accepted device.
  return !(status && LOCKED.includes(status)) && password_error !== true;
}

function usesLegacyCredentials({ details }: Protected): boolean {
  const status = details?.authentication_status;
  // Accepted counts only with a stored user name. Other statuses count by themselves, except
  // NO_AUTHENTICATION.
  if (status === 'AUTHENTICATED') return Boolean(details?.credentials?.username);
  return Boolean(status) && status !== 'NO_AUTHENTICATION';
}
