import type { Device } from '@/domain/devices/Device';
import {
  areCredentialsTried,
  type Credentials,
  credentialsTried,
  sendCredentials,
} from '@/domain/devices/unlockDevice';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { liveChanged } from '@/platform/live';
import { rootScope } from '@/platform/rootScope';
import { rememberUnlockedSystem } from '../system/osManagementMemo';
import { translate } from './access.texts';
import { checkConfigurationAccessRestriction } from './configurationAccess';

export const send = (deviceId: number, purpose: string, credentials: Credentials) =>
  whileUnlocking(() => sendCredentials(presentDevice(deviceId), purpose, credentials));

/** Waits until the device has tried what was sent, then tells what is wrong with it, if anything. */
export async function followUnlock(
  deviceId: number,
  purpose: string,
  tell: (problem: string | undefined) => void,
): Promise<void> {
  const session = sessionLifetime.signal;
  const device = presentDevice(deviceId);
  const problem = await whileUnlocking(() => credentialsTried(device, purpose)).then(
    () => undefined,
    () => problemOf(device, purpose),
  );
  if (session.aborted) return;
  if (!problem) announce(device, purpose);
  tell(problem);
}

function problemOf(device: Device, purpose: string): string {
  return translate(
    areCredentialsTried(device, purpose)
      ? 'DEVICE.UNLOCK.PASSWORD_REFUSED'
      : 'DEVICE.UNLOCK.NO_OUTCOME',
  );
}

/** Panels that were locked start to read what they show. */
function announce(device: Device, purpose: string): void {
  if (purpose === 'os-management') rememberUnlockedSystem(device.agent_id, device.id);
  rootScope.$broadcast('DeviceDetailUpdatedEvent', { just_unlocked: true });
  if (purpose === 'configuration-management') checkConfigurationAccessRestriction(device, purpose);
}

let running = 0;

async function whileUnlocking<T>(work: () => Promise<T>): Promise<T> {
  const { data } = inject('unlockDeviceService');
  running++;
  data.unlockingDevice = true;
  try {
    return await work();
  } finally {
    running--;
    data.unlockingDevice = running > 0;
    liveChanged();
  }
}

function presentDevice(id: number): Device {
  const device = inject('deviceService').getDevice(id);
  if (!device) throw new Error(`The site has no device ${id}`);
  return device;
}
