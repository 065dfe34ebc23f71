import { logFailure } from '@/api/failure';
import type { Device } from '@/domain/devices/Device';

/** Whoever has restarted something looks whether it goes and comes back. Nobody waits for the answer. */
export function lookAgain(devices: readonly Device[]): void {
  for (const device of devices)
    device.refresh().catch((error) => logFailure('The device was not read', error));
}
