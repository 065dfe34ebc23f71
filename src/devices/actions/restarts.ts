import type { Device } from '@/domain/devices/Device';
import { now, ONE_MINUTE } from '@/platform/dates';

const LONGEST = 5 * ONE_MINUTE;
/** So long it takes until a restarting device is noticed as offline. */
const UNNOTICED = ONE_MINUTE;
const restartedAt = new Map<number, number>();

/** Somebody has restarted these devices from here, or taken their power away for a moment. */
export function noteRestart(devices: readonly Pick<Device, 'id'>[]): void {
  for (const { id } of devices) restartedAt.set(id, now());
}

type Restarted = Pick<Device, 'id' | 'isOnline' | 'isUnreachable' | 'last_status_change'>;

/** It is away because somebody wanted it, and on its way back; or it is about to go. */
export function isRestarting(device: Restarted): boolean {
  const { id, isOnline, isUnreachable, last_status_change } = device;
  const start = restartedAt.get(id) ?? 0;
  const passed = now() - start;
  // One that may be silent for long counts as online all the time.
  if (isOnline === false || isUnreachable) return passed < LONGEST;
  const isBack = Date.parse(last_status_change ?? '') > start;
  return passed < UNNOTICED && !isBack;
}
