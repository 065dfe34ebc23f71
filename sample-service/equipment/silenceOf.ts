import { USER_TYPES } from '../catalogues/userTypes';
import { ago } from '../core/time';
import type { Device } from '../devices/devices.records';

const SECONDS_THAT_SOME_MAY = 5400;

/**
 * Phones fall silent while they sleep, and for some devices people have allowed it. None of them is
 * missed until its time has run out.
 */
export function silenceOf({ status, importance, user_type }: Device, place: number, now: number) {
  if (status !== 'OFFLINE' || isGone(place)) return undefined;
  const isAllowedByHand = importance !== 'VITAL' && place % 3 === 1;
  const allowed = isAllowedByHand
    ? SECONDS_THAT_SOME_MAY
    : USER_TYPES[user_type]?.custom_grace_period;
  if (!allowed) return undefined;
  const minutes = Math.floor(((allowed / 60) * ((place % 10) + 1)) / 12);
  return {
    secondsLeft: allowed - minutes * 60,
    fields: {
      last_status_change: ago(now, minutes, 'minutes'),
      ...(isAllowedByHand && { has_custom_offline: true, grace_period: allowed }),
    },
  };
}

/** Of the devices that are off, some are gone for good. */
export const isGone = (place: number): boolean => place % 3 === 2;
