/*
 * Shows the banner for unlocking while 'os-management' is locked, and the system itself otherwise.
 */
import { useState } from 'react';
import { UnlockBanner } from '../access/UnlockBanner';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { OsInformation } from './OsInformation';

const PURPOSE = 'os-management';

/** The operating system of a device, or what it takes to see it. */
export function SystemTab() {
  const { deviceId } = useDeviceHost();
  // The key starts anew for another device; otherwise wasLocked would carry over from the last
  // one.
  return <System key={deviceId} />;
}

function System() {
  const device = useDevice((one) => ({
    siteId: one.agent_id,
    isLocked: one.isLocked(PURPOSE),
  }));
  // Never goes back to false, so OsInformation learns that the unlock happened during this visit.
  const [wasLocked, setWasLocked] = useState(false);
  if (!device) return null;
  if (device.isLocked && !wasLocked) setWasLocked(true);
  if (device.isLocked) return <UnlockBanner purpose={PURPOSE} />;
  return <OsInformation siteId={device.siteId} isJustUnlocked={wasLocked} />;
}
