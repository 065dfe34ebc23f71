import type { Device } from '@/domain/devices/Device';
import { typedNumber } from '@/platform/figures';

/** What the form edits: how long a device may be silent before it counts as offline. */
export interface OfflineRule {
  isCustom: boolean;
  hours: string;
  minutes: string;
}

/** Seconds. */
export const SHORTEST_SILENCE = 120;

export function toOfflineRule(
  device: Pick<Device, 'defineStatusUpdateTime' | 'has_custom_offline'>,
): OfflineRule {
  const { hours, minutes } = device.defineStatusUpdateTime().device_grace_period;
  return {
    isCustom: Boolean(device.has_custom_offline),
    hours: String(hours),
    minutes: String(minutes),
  };
}

/** What is left empty counts as nothing. */
export const secondsOf = ({ hours, minutes }: OfflineRule): number =>
  60 * (typedNumber(minutes) + 60 * typedNumber(hours));

export const isWhole = (text: string): boolean =>
  Number.isInteger(typedNumber(text)) && typedNumber(text) >= 0;

export function isLongEnough(rule: OfflineRule): boolean {
  return isWhole(rule.hours) && isWhole(rule.minutes) && secondsOf(rule) >= SHORTEST_SILENCE;
}

/** The time counts only for a rule of its own. */
export const saveOfflineRule = (
  device: Pick<Device, 'setCustomOffline' | 'setGracePeriod'>,
  rule: OfflineRule,
): Promise<unknown> =>
  Promise.all([
    device.setCustomOffline(rule.isCustom),
    rule.isCustom && device.setGracePeriod(secondsOf(rule)),
  ]);
