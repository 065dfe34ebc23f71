import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { type AuthenticationStatus, createAccessKey } from '../equipment/createAccessKey';
import type { Order } from './runScript';
import type { Script } from './scripts.records';

const keyOf = ({ device_access_keys }: Device) =>
  device_access_keys.find(({ purpose }) => purpose === 'CUSTOM_DRIVER_MANAGEMENT');

export const hasScriptKey = (device: Device): boolean => keyOf(device) !== undefined;

/** The device accepts what was stored for its scripts. */
export const isLetIn = (device: Device): boolean =>
  keyOf(device)?.authentication_status === 'AUTHENTICATED';

/** What it says to a script that signs in with what was stored. */
export const loginOf = ({ credentials_required }: Script, device: Device): Order['login'] => {
  if (isLetIn(device)) return 'accepted';
  return credentials_required ? 'refused' : 'none';
};

/** Most devices get their key with the first script that needs one. */
export function setScriptKey(
  { now }: World,
  device: Device,
  username: string,
  status: AuthenticationStatus,
): void {
  const key = keyOf(device) ?? createAccessKey('CUSTOM_DRIVER_MANAGEMENT', 'HTTPS', status, now);
  if (!keyOf(device)) device.device_access_keys.push(key);
  key.authentication_status = status;
  key.username = username;
}
