/*
 * Draws one entry of a device's backup list with its name, time and buttons. The row keeps no
 * state of its own: each press hands the device and the backup to the function that does the work.
 * Two flags decide what is offered: the current backup has no delete button, and a misaligned one
 * can be neither viewed nor restored. Because of memo, a new drawing of the list skips rows whose
 * props are identical, so a backup changed in place would not show; it has to be replaced by a new
 * object.
 */
import { memo } from 'react';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { useLifetime } from '@/platform/lifetime';
import type { ConfigurationBackup } from '@/requests/devices/configurationHandlers';
import { type BackedUpDevice, nameOf, tellingNameOf, timeOf } from './backedUpDevice';
import { translate } from './backups.texts';
import { openCompare } from './compare/CompareModal';
import { deleteBackup } from './deleteBackup';
import { downloadBackup } from './downloadBackup';
import { renameBackup } from './renameBackup';
import { restoreBackup } from './restoreBackup';

interface BackupRowProps {
  device: BackedUpDevice;
  backup: ConfigurationBackup;
  /** What the device has now; of the current one there is nothing to compare with. */
  current?: ConfigurationBackup | undefined;
  /**
   * Changes the icon, adds the badge and takes away the delete button.
   */
  isCurrent?: boolean;
  /**
   * Takes away viewing and restoring, and makes the download ask for the startup configuration as
   * well.
   */
  isMisaligned?: boolean;
}

/** One backup, and what can be done with it. A press on its name changes that. */
export const BackupRow = memo(function BackupRow({
  device,
  backup,
  current,
  isCurrent = false,
  isMisaligned = false,
}: BackupRowProps) {
  // Goes along with a download, tying that work to the time this row is on screen.
  const lifetime = useLifetime();
  // Used in the labels of the buttons, so that those of different rows can be told apart when read
  // aloud. The text on screen comes from nameOf, which does not get the device.
  const name = tellingNameOf(backup, device);
  const rename = translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RENAME', { name });
  return (
    <li className="tvx-backup" data-testid="configuration-backup-row">
      <span className="tvx-backup__mark">
        <SvgIcon iconName={isCurrent ? 'backup-current' : 'backup-past'} size={2} />
      </span>
      <div className="tvx-backup__name">
        <button
          type="button"
          title={rename}
          aria-label={rename}
          data-testid="backup-description-label"
          className={classNames(
            'tvx-configuration-titles',
            (backup.label || isCurrent) && 'tvx-backup--named',
          )}
          onClick={() => renameBackup(device, backup)}
        >
          {nameOf(backup)}
        </button>
        {isCurrent && (
          <Badge variant="positive">
            {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.CURRENTLY_RUNNING')}
          </Badge>
        )}
      </div>
      <time dateTime={backup.timestamp} data-testid="backup-description-timestamp">
        {timeOf(backup, device)}
      </time>
      <div className="tvx-backup__actions">
        {!isMisaligned && (
          <>
            <Button
              type="option"
              data-testid="view-configuration"
              aria-label={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.VIEW', { name })}
              onClick={() => openCompare(device, backup, current)}
            >
              {translate('VIEW')}
            </Button>
            <Button
              type="option"
              data-testid="restore-configuration"
              aria-label={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE', { name })}
              onClick={() =>
                restoreBackup(device, backup, {
                  // The restore decides for itself which two backups to compare; only the device
                  // is fixed here. Passing this in keeps the restoring free of the comparison
                  // window.
                  compare: (restored, present) => openCompare(device, restored, present),
                })
              }
            >
              {translate('RESTORE')}
            </Button>
          </>
        )}
        <Button
          type="navigation"
          data-testid="download-button"
          aria-label={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.DOWNLOAD', { name })}
          onClick={() => downloadBackup(device, backup, { withStartup: isMisaligned, lifetime })}
        >
          <SvgIcon iconName="download" />
        </Button>
        {!isCurrent && (
          <Button
            type="navigation"
            data-testid="delete-button"
            aria-label={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE', { name })}
            onClick={() => deleteBackup(device, backup)}
          >
            <SvgIcon iconName="delete" />
          </Button>
        )}
      </div>
    </li>
  );
});
