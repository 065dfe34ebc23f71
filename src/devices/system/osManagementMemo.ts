import { useState } from 'react';
import { $localStorage } from '@/platform/localStorage';

/** How long the collector may take to read a system that was unlocked. */
const FRESH = 20 * 60_000;

const entryOf = (siteId: number, deviceId: number) =>
  `tarvex.agent.${siteId}.device.${deviceId}.access-key.os-management.unlocked`;

/** Notes that the system of a device was unlocked just now. */
export function rememberUnlockedSystem(siteId: number, deviceId: number): void {
  $localStorage.set(entryOf(siteId, deviceId), Date.now(), true);
}

export function isRecentlyUnlocked(siteId: number, deviceId: number): boolean {
  const entry = entryOf(siteId, deviceId);
  const passed = Date.now() - Number($localStorage.get(entry, undefined, true));
  if (passed < FRESH && passed !== 0) return true;
  $localStorage.remove(entry, true);
  return false;
}

/** Looked up once for each device: whoever waits longer than that comes back to the tab. */
export function useOsManagementRecentlyUnlocked(siteId: number, deviceId: number): boolean {
  const [isRecent] = useState(() => isRecentlyUnlocked(siteId, deviceId));
  return isRecent;
}
