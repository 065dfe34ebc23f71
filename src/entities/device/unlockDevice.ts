import { logFailure } from '@/api/failure';
import { injectOptional } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { deviceCredentialsHandler } from '@/requests/devices/deviceAccessHandlers';
import type { DeviceAccessKey } from '@/requests/devices/deviceRecord';
import type { Device } from '../Device';
import { kebabCase, needsUnlocking } from './accessKeys';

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
  { username, password }: Credentials,
): Promise<void> {
  const { setCredentials } = deviceCredentialsHandler;
  await setCredentials(device.agent_id, device.id, username, password, kebabCase(purpose));

  let key: DeviceAccessKey | undefined;
  for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
    await device.refresh();
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    key = device.hasAuthenticationFor(purpose);
    if (key?.authentication_status !== 'PENDING') break;
  }
  if (device.isLocked(purpose)) return Promise.reject(key);
}

/** Offers to unlock a device that asks for credentials. */
export async function authorizeDevice(device: Device, purpose?: string): Promise<void> {
  if (!device.capabilities.authorizable) {
    throw new Error('This device does not have authorizable capability');
  }
  if (!needsUnlocking(device)) return;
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
  await device.refresh();
  rootScope.$broadcast('DeviceDetailUpdatedEvent');
  return answer;
}
