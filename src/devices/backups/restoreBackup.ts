/*
 * Makes a device go by a backup, behind a row of checks. Demo mode, missing rights, a lock or a no
 * to the question each end the call before anything is sent. After that `restore` sends the order
 * behind a loader, and a device that took it has its refused commands passed to tellRestored. If
 * the device can't roll back by itself, a second question decides whether the order is sent again
 * by force.
 */
import { isFailure, isLateAnswer } from '@/api/failure';
import { tellRefusal } from '@/api/write';
import { tellDemo } from '@/components/tellDemo';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import {
  type ConfigurationBackup,
  configurationHandler,
} from '@/requests/devices/configurationHandlers';
import { askToUnlock } from '../access/askToUnlock';
import { askedAgain, type BackedUpDevice, timeOf } from './backedUpDevice';
import { PURPOSE } from './backupRights';
import { translate } from './backups.texts';
import { guideLink } from './guideLink';
import { isSureToRestore, isSureWithoutWayBack } from './restoreQuestion';
import { restoreOrder, sendOrder } from './sendOrder';
import { type RestoreOptions, tellRestored } from './tellRestored';

/** Asks first, then makes a device go by a backup, and tells whether it took all of it. */
export async function restoreBackup(
  shown: BackedUpDevice,
  backup: ConfigurationBackup,
  options: RestoreOptions,
): Promise<void> {
  if (isDemo()) return tellDemo(translate('FEATURE_NOT_AVAILABLE_IN_DEMO_MODE'));
  const device = askedAgain(shown);
  // Compared with true because the alternative is a text key that gives the reason, and that is
  // truthy too.
  if (device.canRestore !== true) return tellWhyNot(device.canRestore);
  // Asking to unlock ends this call; the restore isn't taken up again here.
  if (device.isLocked) return askToUnlock(device.deviceId, PURPOSE);
  if (await isSureToRestore(device, backup, options.type)) await restore(device, backup, options);
}

/**
 * Read-only access is told in a neutral tone with a link to the guide, any other reason as an
 * error.
 */
async function tellWhyNot(reason: Exclude<BackedUpDevice['canRestore'], true>): Promise<void> {
  const isReadOnly =
    reason === 'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.READ_ONLY.MESSAGE';
  await tvxPopup.alert({
    type: isReadOnly ? 'neutral' : 'negative',
    iconClass: 'notice2',
    title: translate(
      isReadOnly
        ? 'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.READ_ONLY.TITLE'
        : 'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_CONFIGURATION_ERROR_POPUP.TITLE',
    ),
    subTitle: translate(reason),
    ...(isReadOnly && {
      userGuideLink: guideLink(),
    }),
  });
}

async function restore(
  device: BackedUpDevice,
  backup: ConfigurationBackup,
  options: RestoreOptions,
  isForced = false,
): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.RESTORING'), false);
  const { siteId, deviceId } = device;
  const label = translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_OF', {
    label: timeOf(backup, device),
  });
  /** Nothing when the device wants nobody to take the risk unasked. */
  let refused: string[] | undefined;
  const isAccepted = await sendOrder(
    device,
    async () => {
      refused = await configurationHandler
        .restoreConfiguration(siteId, deviceId, backup.timestamp, {
          label,
          isForced,
          type: options.type,
        })
        .catch((error) => {
          // Only an unforced order turns this failure into undefined; a forced one throws it on,
          // so the question can't come up a second time.
          if (!isForced && hasNoWayBack(error)) return undefined;
          throw error;
        });
    },
    isForced ? forcedOrder : restoreOrder(device),
  );
  if (!isAccepted) return hideLoader();
  // An empty list is truthy and means that no command was refused; only undefined leads to the
  // question.
  if (!refused) {
    hideLoader();
    if (await isSureWithoutWayBack()) await restore(device, backup, options, true);
    return;
  }
  await tellRestored(device, backup, refused, options);
}

const hasNoWayBack = (error: unknown): boolean =>
  isFailure(error, 502) && error.description === 'time-based rollback unavailable';

const forcedOrder: ReturnType<typeof restoreOrder> = {
  failed: 'DEVICE.RESTORE_CONFIG_FAILED.TITLE',
  // Returns false for a late answer, without a message of its own; any other failure gets the
  // general text and counts as explained.
  explains(error) {
    if (isLateAnswer(error)) return false;
    tellRefusal(translate('DEVICE.RESTORE_CONFIG_FAILED.TITLE'), translate('SOMETHING_WENT_WRONG'));
    return true;
  },
};
