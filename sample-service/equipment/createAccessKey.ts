import { Settling } from './Settling';

/** The password that every device accepts. */
export const PASSWORD = 'sample';
const SECONDS_TO_TRY = 6;

export type Purpose =
  'DEVICE_MANAGEMENT' | 'OS_MANAGEMENT' | 'CONFIGURATION_MANAGEMENT' | 'CUSTOM_DRIVER_MANAGEMENT';

export type AuthenticationStatus =
  'AUTHENTICATED' | 'REQUIRED' | 'PENDING' | 'WRONG_CREDENTIALS' | 'NO_AUTHENTICATION';

/** How the service reaches into a device for one purpose. */
export interface AccessKey {
  readonly purpose: Purpose;
  readonly protocol: string;
  authentication_status: AuthenticationStatus;
  is_default: boolean;
  username?: string;
  /** The collector tries them on the device; blank ones take back those that were stored. */
  tryCredentials(username: string, password: string): void;
  /** Milliseconds since the device lets the collector in; 0 while it does not. */
  acceptedFor(): number;
}

/** Somebody had entered a user. */
const TRIED: AuthenticationStatus[] = ['AUTHENTICATED', 'PENDING', 'WRONG_CREDENTIALS'];

export function createAccessKey(
  purpose: Purpose,
  protocol: string,
  status: AuthenticationStatus,
  now: () => number,
  username = 'admin',
): AccessKey {
  const authentication = new Settling<AuthenticationStatus>(status, now);
  return {
    purpose,
    protocol,
    // Nobody had to enter anything: the device lets everybody in.
    is_default: status === 'NO_AUTHENTICATION',
    ...(TRIED.includes(status) && { username }),
    get authentication_status() {
      return authentication.current;
    },
    set authentication_status(value) {
      authentication.current = value;
    },
    acceptedFor: () => (authentication.current === 'AUTHENTICATED' ? authentication.settledFor : 0),
    tryCredentials(username, password) {
      this.username = username.trim() || undefined;
      if (!this.username) authentication.current = 'REQUIRED';
      else {
        const outcome = password === PASSWORD ? 'AUTHENTICATED' : 'WRONG_CREDENTIALS';
        authentication.become(outcome, 'PENDING', SECONDS_TO_TRY);
      }
    },
  };
}
