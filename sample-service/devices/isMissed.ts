import type { Device } from './devices.records';
import { gracePeriodOf } from './gracePeriod';

type Watched = Pick<
  Device,
  'status' | 'is_jammed' | 'protocol' | 'has_custom_offline' | 'user_type'
>;

/**
 * Whether a device counts as offline, here as in the application. Nobody watches a dummy, a blocked
 * device was cut off on purpose, and some may be silent for a while.
 */
export function isMissed(device: Watched): boolean {
  const { status, is_jammed, protocol } = device;
  if (is_jammed || protocol === 'DUMMY') return false;
  const mayBeSilent = device.has_custom_offline || gracePeriodOf(device) !== undefined;
  return status === 'DOWN' || (status === 'OFFLINE' && !mayBeSilent);
}
