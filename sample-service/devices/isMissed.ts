import { USER_TYPES } from '../catalogues/userTypes';
import type { Device } from './devices.records';

type Watched = Pick<
  Device,
  'status' | 'is_jammed' | 'protocol' | 'has_custom_offline' | 'user_type'
>;

/**
 * Whether a device counts as offline, here as in the application. Nobody watches a dummy, a blocked
 * device was cut off on purpose, and some may be silent for a while.
 */
export function isMissed(device: Watched): boolean {
  const { status, is_jammed, protocol, has_custom_offline, user_type } = device;
  if (is_jammed || protocol === 'DUMMY') return false;
  const maybeSilent = has_custom_offline || USER_TYPES[user_type]?.custom_grace_period;
  return status === 'DOWN' || (status === 'OFFLINE' && !maybeSilent);
}
