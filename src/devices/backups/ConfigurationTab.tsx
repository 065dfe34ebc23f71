import { useState } from 'react';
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
  const [atOpening] = useState(device.canRestore);
  const { siteId, deviceId, isLocked, isFormer, canRestore } = device;
  const isBackingUp = useFirstBackup(device);
  const reply = useAnswer(configurationHistory(siteId, deviceId), { every: ONE_MINUTE });
  // Backups stay readable when a device no longer takes its password.
  if (isLocked && !reply.answer?.current) return <UnlockBanner purpose={PURPOSE} />;
  return (
    <Loaded reply={reply}>
      {(history) => (
        <ConfigurationBackups
          device={{ ...device, canRestore: isFormer ? atOpening : canRestore }}
          history={history}
          isBackingUp={isBackingUp}
          {...(reply.hasFailed && { askAgain: reply.askAgain })}
        />
      )}
    </Loaded>
  );
}
