/*
 * Shows the current backup as a card with a single row, drawn by the same BackupRow as the past
 * ones. When the running and the startup configuration differ, a warning comes above it with a
 * button that opens the comparison.
 */
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { ConfigurationBackup } from '@/requests/devices/configurationHandlers';
import { BackupRow } from './BackupRow';
import { type BackedUpDevice, isMisaligned } from './backedUpDevice';
import { translate } from './backups.texts';
import { openCompare } from './compare/CompareModal';

interface CurrentBackupProps {
  device: BackedUpDevice;
  backup: ConfigurationBackup;
}

/** What a device goes by now, and whether a restart would change that. */
export function CurrentBackup({ device, backup }: CurrentBackupProps) {
  // Both checksums have to be there and differ. With "a1" running and "b2" at startup this is
  // true; with one of them missing it is false, so an unknown state brings no warning.
  const isUnsaved = isMisaligned(backup);
  // openCompare gets the same backup twice, because one backup carries both the running and the
  // startup side.
  return (
    <section
      className={isUnsaved ? 'tvx-backups__card tvx-backups__card--unsaved' : 'tvx-backups__card'}
    >
      {isUnsaved && (
        <div className="tvx-backups__problem">
          <SvgIcon iconName="warning" size={2} color="offline" />
          <div>
            <strong>{translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.MISALIGNMENT')}</strong>
            <small>{translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.MISALIGNMENT_HINT')}</small>
          </div>
          <Button
            variant="negative"
            data-testid="view-misaligned-configuration"
            onClick={() => openCompare(device, backup, backup)}
          >
            {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.CONFIGURATION_MISALIGNMENT')}
          </Button>
        </div>
      )}
      <ul>
        <BackupRow device={device} backup={backup} isCurrent isMisaligned={isUnsaved} />
      </ul>
    </section>
  );
}
