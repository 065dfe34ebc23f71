/*
 * Makes an access key whose login status takes time to change. The status is kept in a Settling,
 * so an attempt reads as PENDING for six seconds of the given clock and then as its outcome,
 * without a timer.
 */
import type { DeviceAccessKey } from '../../src/requests/devices/deviceRecord';
import { Settling } from './Settling';

/** The password that every device accepts. */
const PASSWORD = 'sample';
const SECONDS_TO_TRY = 6;

export interface AccessKey extends DeviceAccessKey {
  /** The collector tries them on the device; blank ones take back those that were stored. */
  tryCredentials(username: string, password: string): void;
}

export function createAccessKey(
  purpose: DeviceAccessKey['purpose'],
  protocol: string,
  status: DeviceAccessKey['authentication_status'],
  now: () => number,
): AccessKey {
  const authentication = new Settling(status, now);
  return {
    purpose,
    protocol,
    is_default: false,
    ...(status === 'AUTHENTICATED' && { username: 'admin' }),
    // A getter, so that each reading asks the clock; a copy made by spreading would keep the
    // status of that moment.
    get authentication_status() {
      return authentication.current;
    },
    set authentication_status(value) {
      authentication.current = value;
    },
    tryCredentials(username, password) {
      this.username = username.trim() || undefined;
      // A blank name asks for credentials again at once, whatever the password.
      if (!this.username) authentication.current = 'REQUIRED';
      else {
        const outcome = password === PASSWORD ? 'AUTHENTICATED' : 'WRONG_CREDENTIALS';
        authentication.become(outcome, 'PENDING', SECONDS_TO_TRY);
      }
    },
  };
}
