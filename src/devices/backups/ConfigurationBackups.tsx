/*
 * Draws the backups of one device: a header with the time of the last check, the banners that
 * apply, the current backup or what stands in for it, and the past ones below. ConfigurationTab
 * reads the history and hands it in, so nothing is fetched here. The header button leads to
 * backUpNow in either state; a locked device changes its label and icon, and backUpNow then asks
 * to unlock instead of backing up. inUtc completes the time of the last check before fromNow words
 * it.
 */
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { keepFocusIn } from '@/kit/layers/focusedPlace';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { StatusBanner } from '@/kit/status/StatusBanner';
import { fromNow } from '@/platform/dates';
import type { BackupHistory } from '@/requests/devices/configurationHandlers';
import type { BackedUpDevice } from './backedUpDevice';
import { backUpNow } from './backUpNow';
import { translate } from './backups.texts';
import { CurrentBackup } from './CurrentBackup';
import { PastBackups } from './PastBackups';
import { ReadOnlyDevice } from './ReadOnlyDevice';
import './ConfigurationBackups.css';

/**
 * The optional askAgain serves as a flag too: ConfigurationTab passes it when a reading has
 * failed, and its presence alone brings up the banner with the button to try again.
 */
interface ConfigurationBackupsProps {
  /**
   * For a former account, canRestore is the answer from when the tab was opened, while the other
   * values are the present ones.
   */
  device: BackedUpDevice;
  /**
   * The current backup may be missing while there are past ones, so the two are checked apart.
   */
  history: BackupHistory;
  /** The first backup is on its way. */
  isBackingUp: boolean;
  /** The list could not be read again. */
  askAgain?: () => void;
}

/** What a device goes by now, and what it went by before. */
export function ConfigurationBackups({
  device,
  history: { current, past },
  isBackingUp,
  askAgain,
}: ConfigurationBackupsProps) {
  // One of three things stands above the past backups: the current backup, a loading box while the
  // first one runs, or a placeholder. With no current backup, none running and 3 past ones, the
  // placeholder says that the latest can't be shown; with 0 past ones, that nothing is backed up
  // yet. In the header, a time such as "2024-05-01 10:00:00" becomes "2024-05-01T10:00:00Z", as it
  // would otherwise be read in the zone of the browser; one that ends in Z or an offset stays as
  // it is.
  return (
    <div ref={keepFocusIn} className="tvx-backups">
      <header className="tvx-backups__header" data-testid="backup-now-row">
        <div>
          <h2>{translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.TITLE')}</h2>
          <p>
            {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOMATIC_BACKUP_EVERY_N_HOURS', {
              time: 6,
            })}{' '}
            <span data-testid="configuration-last-automatic-check">
              {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.LAST_CHECK', {
                time: fromNow(inUtc(current?.last_update)) || 'N/A',
              })}
            </span>
          </p>
        </div>
        <Button
          variant="positive"
          data-testid="backup-now-button"
          loading={isBackingUp}
          leftIcon={<SvgIcon iconName={device.isLocked ? 'unlock' : 'backup'} />}
          onClick={() => backUpNow(device)}
        >
          {translate(device.isLocked ? 'UNLOCK' : 'BACKUP_NOW')}
        </Button>
      </header>

      {device.isLocked && (
        <StatusBanner
          variant="notice"
          iconName="lock"
          firstRow={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.LOCKED_SINCE')}
        />
      )}
      {device.isReadOnly && <ReadOnlyDevice />}
      {askAgain && (
        <StatusBanner
          variant="notice"
          firstRow={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.NOT_RENEWED')}
        >
          <Button type="navigation" height="small" onClick={askAgain}>
            {translate('TRY_AGAIN')}
          </Button>
        </StatusBanner>
      )}

      {current && <CurrentBackup device={device} backup={current} />}
      {!current && isBackingUp && (
        <LoadingBox
          loading
          center="both"
          bottomText={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.FIRST_BACKUP_RUNS')}
        />
      )}
      {!current && !isBackingUp && (
        <Placeholder
          iconName="backup"
          title={translate(
            past.length > 0
              ? 'DEVICE.DETAILS.CONFIGURATION_MANAGER.CURRENT_UNKNOWN'
              : 'DEVICE.DETAILS.CONFIGURATION_MANAGER.NOTHING_YET',
          )}
          hint={
            device.isUnreadable &&
            translate('DEVICE.FORCE_BACKUP_FAILED.INSUFFICIENT_PRIVILEGES_POPUP')
          }
        />
      )}
      <PastBackups device={device} current={current} backups={past} />
    </div>
  );
}

/** The service leaves out the zone, and means this one. */
const inUtc = (time: string | null | undefined): string | undefined =>
  time ? (/(Z|[+-]\d\d:?\d\d)$/i.test(time) ? time : `${time.replace(' ', 'T')}Z`) : undefined;
