import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isDemo } from '@/platform/demo';
import type { BackedUpDevice } from './backedUpDevice';
import { takeFirstBackup } from './backUpNow';

/** Backs up a device that was locked on this screen a moment ago. True while that runs. */
export function useFirstBackup(device: BackedUpDevice): boolean {
  const wasLocked = useRef(device.isLocked);
  const [isRunning, setRunning] = useState(false);
  const backUp = useEffectEvent(async () => {
    if (isDemo() || device.canBackUp !== true || device.isUnreadable) return;
    setRunning(true);
    await takeFirstBackup(device);
    setRunning(false);
  });
  useEffect(() => {
    if (wasLocked.current && !device.isLocked) void backUp();
    wasLocked.current = device.isLocked;
  }, [device.isLocked]);
  return isRunning;
}
