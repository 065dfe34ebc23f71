import { USER_TYPES } from '../catalogues/userTypes';
import { isWhole } from '../core/changes';
import type { Device } from './devices.records';

/** Seconds. */
export const isPatience = isWhole(1, 7 * 86_400);

type Patient = Pick<Device, 'has_custom_offline' | 'user_type'> &
  Partial<Pick<Device, 'grace_period'>>;

/** How long a device may be silent, in milliseconds, where people or its type allow it more than usual. */
export function gracePeriodOf(device: Patient): number | undefined {
  const { has_custom_offline, grace_period, user_type } = device;
  const seconds = has_custom_offline ? grace_period : USER_TYPES[user_type]?.custom_grace_period;
  return seconds === undefined ? undefined : seconds * 1000;
}
