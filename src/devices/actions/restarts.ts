import type { Device } from '@/domain/devices/Device';
import { now, ONE_MINUTE } from '@/platform/dates';

const LONGEST = 5 * ONE_MINUTE;
const restartedAt = new Map<number, number>();

/** Somebody has restarted these devices from here, or taken their power away for a moment. */
export function noteRestart(devices: readonly Pick<Device, 'id'>[]): void {
  for (const { id } of devices) restartedAt.set(id, now());
}

/** It is away because somebody wanted it, and on its way back. */
export const isRestarting = ({ id, isOnline }: Pick<Device, 'id' | 'isOnline'>): boolean =>
  isOnline === false && now() - (restartedAt.get(id) ?? 0) < LONGEST;
