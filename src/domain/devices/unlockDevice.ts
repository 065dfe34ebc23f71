import { logFailure } from '@/api/failure';
import { injectOptional } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { deviceCredentialsHandler } from '@/requests/devices/deviceAccessHandlers';
import type { Device } from './Device';
import { isLockedFor, kebabCase, needsUnlocking } from './facts/accessKeys';

const ATTEMPTS = 15;
const PAUSE = 4000;

export interface Credentials {
  username: string;
  password: string;
}

/** Sends credentials and waits until the agent has tried them; rejects with the key they failed on. */
export async function unlockDevice(
  device: Device,
  purpose: string,
  credentials: Credentials,
): Promise<void> {
  await sendCredentials(device, purpose, credentials);
  await credentialsTried(device, purpose);
}

/** A blank that was pasted along is no part of a user's name, but may be one of a password. */
export function sendCredentials(
  { agent_id, id }: Device,
  purpose: string,
  { username, password }: Credentials,
): Promise<unknown> {
  const { setCredentials } = deviceCredentialsHandler;
  return setCredentials(agent_id, id, username.trim(), password, kebabCase(purpose));
}

/** The agent knows whether the credentials fit. */
export function areCredentialsTried(device: Device, purpose: string): boolean {
  const key = device.hasAuthenticationFor(purpose);
  const status = key ? key.authentication_status : device.details?.authentication_status;
  return status !== 'PENDING';
}

/** Reads the device until the agent has tried what was sent; rejects with the key that is still locked. */
export async function credentialsTried(device: Device, purpose: string): Promise<void> {
  const session = sessionLifetime.signal;
  for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
    session.throwIfAborted();
    // One answer that is missing says nothing about the credentials.
    await device.refresh().catch((error) => logFailure('The device was not read', error));
    // The first answer may be from before the agent has begun.
    if (attempt > 1 && areCredentialsTried(device, purpose)) break;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    if (areCredentialsTried(device, purpose)) break;
  }
  if (device.isLocked(purpose)) return Promise.reject(device.hasAuthenticationFor(purpose));
}

/** Offers to unlock a device that asks for credentials. */
export async function authorizeDevice(device: Device, purpose?: string): Promise<void> {
  if (!device.capabilities.authorizable) {
    throw new Error('This device does not have authorizable capability');
  }
  // A system may have a key of its own and no status of the whole device.
  const isAsking = needsUnlocking(device) || (purpose && isLockedFor(device, purpose));
  if (!isAsking) return;
  injectOptional('unlockDeviceService')?.showUnlockNotice(device.id, purpose);
}

/** Takes the stored credentials back: the service knows blank ones as none. */
export async function unauthorizeDevice(device: Device): Promise<unknown> {
  const { authentication_status: status, password_error } = device.details ?? {};
  if (!device.capabilities.unauthorizable) {
    throw new Error('This device have not unauthorizable capability');
  }
  if (!(device.isAuthenticated && status) && password_error !== false) {
    throw new Error('Unable to identify the type of authentication');
  }
  const { setCredentials } = deviceCredentialsHandler;
  const answer = await setCredentials(device.agent_id, device.id, ' ', ' ').catch((error) => {
    logFailure('Error', error);
    throw error;
  });
  console.info('Authorization reset');
  await device.refresh().catch((error) => logFailure('The device was not read', error));
  rootScope.$broadcast('DeviceDetailUpdatedEvent');
  return answer;
}
