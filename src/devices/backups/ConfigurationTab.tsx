import { useMemo, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { ONE_MINUTE } from '@/platform/dates';
import { configurationHistory } from '@/requests/devices/configurationHandlers';
import { UnlockBanner } from '../access/UnlockBanner';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { type BackedUpDevice, toBackedUpDevice } from './backedUpDevice';
import { PURPOSE } from './backupRights';
import { ConfigurationBackups } from './ConfigurationBackups';
import { useFirstBackup } from './useFirstBackup';

/** What a device went by, and the way back to it; or what it takes to read that. */
export function ConfigurationTab() {
  const { deviceId } = useDeviceHost();
  const device = useDevice(toBackedUpDevice);
  return device && <Configuration key={deviceId} device={device} />;
}

function Configuration({ device }: { device: BackedUpDevice }) {
  const { siteId, deviceId, isLocked, isFormer } = device;
  const [atOpening] = useState(device.canRestore);
  // The same one as long as nothing has changed, so that its rows aren't drawn again.
  const shown = useMemo(
    () => (isFormer ? { ...device, canRestore: atOpening } : device),
    [device, isFormer, atOpening],
  );
  const isBackingUp = useFirstBackup(device);
  const reply = useAnswer(configurationHistory(siteId, deviceId), { every: ONE_MINUTE });
  // Backups stay readable when a device no longer takes its password.
  if (isLocked && !reply.answer?.current) return <UnlockBanner purpose={PURPOSE} />;
  return (
    <Loaded reply={reply}>
      {(history) => (
        <ConfigurationBackups
          device={shown}
          history={history}
          isBackingUp={isBackingUp}
          {...(reply.hasFailed && { askAgain: reply.askAgain })}
        />
      )}
    </Loaded>
  );
}
