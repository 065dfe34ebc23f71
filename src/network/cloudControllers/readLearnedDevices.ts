import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';

/**
 * The devices that only a cloud controller knows come and go with its connection. Nobody waits for it:
 * they also come with the next refresh.
 */
export function readLearnedDevices(): void {
  inject('deviceService')
    .getDevices()
    .catch((error) => logFailure('The devices were not read', error));
}
