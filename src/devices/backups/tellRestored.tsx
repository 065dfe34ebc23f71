import { logFailure } from '@/api/failure';
import { answeredBy } from '@/api/sessionAnswers';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { inject } from '@/platform/injector';
import {
  type BackupHistory,
  type ConfigurationBackup,
  type ConfigurationType,
  configurationHistory,
  configurationHistoryHandler,
} from '@/requests/devices/configurationHandlers';
import type { BackedUpDevice } from './backedUpDevice';
import { translate } from './backups.texts';
import { RefusedCommands } from './RefusedCommands';

export interface RestoreOptions {
  /** For a device whose running configuration is not its startup one: which of them stays. */
  type?: ConfigurationType;
  /** The device took it, at least in part. */
  onTaken?: () => void;
  /** Shows what the device made of a backup. */
  compare: (backup: ConfigurationBackup, current: ConfigurationBackup) => void;
}

/** What the device went by afterwards. That it can't be read says nothing about the restore. */
async function readHistory({ siteId, deviceId }: BackedUpDevice) {
  let history: BackupHistory | undefined;
  try {
    await answeredBy(configurationHistory(siteId, deviceId), async () => {
      history = await configurationHistoryHandler.getConfigurationHistory(siteId, deviceId);
      return history;
    });
  } catch (error) {
    logFailure('The backups were not read after a restore', error);
  }
  return history;
}

/** Tells whether the device took all of a backup, or which commands it refused. */
export async function tellRestored(
  device: BackedUpDevice,
  backup: ConfigurationBackup,
  refused: readonly string[],
  { type, onTaken, compare }: RestoreOptions,
): Promise<void> {
  const current = (await readHistory(device))?.current;
  onTaken?.();
  const { hideLoader, showSuccess } = inject('globalLoaderService');
  if (!current) {
    hideLoader();
    inject('messageBannerListService').pushMessage({
      bannerType: 'positive',
      title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORED_UNSEEN'),
      message: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORED_UNSEEN_HINT'),
      timeout: 12_000,
    });
    return;
  }
  const wanted = type === 'STARTUP' ? backup.startup_md5 : backup.running_md5;
  if (current.running_md5 === wanted) {
    showSuccess(
      translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.CONFIGURATION_RESTORED'),
    );
    return;
  }
  hideLoader();
  void tvxPopup.confirm({
    iconClass: 'notice2',
    type: 'control',
    title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PARTIAL_RESTORE_POPUP.TITLE', {
      errors: refused,
    }),
    contentTemplate: <RefusedCommands commands={refused} />,
    okText: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PARTIAL_RESTORE_POPUP.VIEW_DIFF'),
    cancelText: translate('CLOSE'),
    onOkButtonTap() {
      compare(backup, current);
      return true;
    },
  });
}
