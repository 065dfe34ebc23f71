/*
 * Makes a device go by a backup and reports what came of it, after reading which configuration the
 * device then runs. The checks and the question come first, then the order, perhaps a second one
 * by force, then the reading of the history, `onTaken` and the report. Whether the restore counts
 * as complete rests on the hash of the running configuration; the refused commands only fill the
 * popup for a partial one.
 */
import { isFailure, logFailure } from '@/api/failure';
import { answeredBy } from '@/api/sessionAnswers';
import { tellRefusal } from '@/api/write';
import { tellDemo } from '@/components/tellDemo';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import {
  type BackupHistory,
  type ConfigurationBackup,
  type ConfigurationType,
  configurationHandler,
  configurationHistory,
  configurationHistoryHandler,
} from '@/requests/devices/configurationHandlers';
import { askToUnlock } from '../access/askToUnlock';
import { askedAgain, type BackedUpDevice, timeOf } from './backedUpDevice';
import { PURPOSE } from './backupRights';
import { translate } from './backups.texts';
import { guideLink } from './guideLink';
import { RefusedCommands } from './RefusedCommands';
import { isSureToRestore } from './restoreQuestion';
import { restoreOrder, sendOrder } from './sendOrder';

interface RestoreOptions {
  /** For a device whose running configuration is not its startup one: which of them stays. */
  type?: ConfigurationType;
  /** The device took it, at least in part. */
  onTaken?: () => void;
  /** Shows what the device made of a backup. */
  compare: (backup: ConfigurationBackup, current: ConfigurationBackup) => void;
}

/** Asks first, then makes a device go by a backup, and tells whether it took all of it. */
export async function restoreBackup(
  shown: BackedUpDevice,
  backup: ConfigurationBackup,
  options: RestoreOptions,
): Promise<void> {
  if (isDemo()) return tellDemo(translate('FEATURE_NOT_AVAILABLE_IN_DEMO_MODE'));
  // All that follows uses this device and not the one shown, whose rights or lock may be out of
  // date.
  const device = askedAgain(shown);
  // Anything but true is the text key of a reason, which a plain truth test would let through.
  if (device.canRestore !== true) return tellWhyNot(device.canRestore);
  if (device.isLocked) return askToUnlock(device.deviceId, PURPOSE);
  if (await isSureToRestore(device, backup, options.type)) await restore(device, backup, options);
}

/**
 * The reason itself is the message; only the read-only one changes title and tone and adds the
 * guide.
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

/**
 * Calls itself once at most: the question that leads there follows an unforced order, and the
 * second order is forced.
 */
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
  // `refused` is filled from inside the callback, since the result of sendOrder only says whether
  // the order was accepted.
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
          // Swallowed here so that this failure ends in a question instead of an error message.
          if (!isForced && hasNoWayBack(error)) return undefined;
          throw error;
        });
    },
    isForced ? forcedOrder : restoreOrder(device),
  );
  if (!isAccepted) return hideLoader();
  // A restore without refused commands gives an empty list, which is truthy and goes on below.
  if (!refused) {
    // The loader goes before the question; a forced run puts up its own.
    hideLoader();
    if (await isSureWithoutWayBack()) await restore(device, backup, options, true);
    return;
  }
  // The loader is still up during this read; tellOutcome then hides it or calls showSuccess.
  const history = await readHistory(device);
  options.onTaken?.();
  tellOutcome(backup, refused, history, options);
}

/**
 * Both the status and the exact description must match; any other 502 is an ordinary failure.
 */
const hasNoWayBack = (error: unknown): boolean =>
  isFailure(error, 502) && error.description === 'time-based rollback unavailable';

const forcedOrder: ReturnType<typeof restoreOrder> = {
  failed: 'DEVICE.RESTORE_CONFIG_FAILED.TITLE',
  // Takes no notice of the error: each failure of a forced order gets the same general text and
  // counts as explained.
  explains() {
    tellRefusal(translate('DEVICE.RESTORE_CONFIG_FAILED.TITLE'), translate('SOMETHING_WENT_WRONG'));
    return true;
  },
};

async function isSureWithoutWayBack(): Promise<boolean> {
  const isSure = await tvxPopup.confirm({
    popupId: 'tvx-autorollback-error-popup',
    iconClass: 'notice2',
    title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.TITLE'),
    subTitle: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.MESSAGE'),
    okText: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.OK_BUTTON'),
    userGuideLink: guideLink(),
  });
  // Any result other than true is taken as a no.
  return isSure === true;
}

/** What the device went by afterwards. That it can't be read says nothing about the restore. */
async function readHistory({ siteId, deviceId }: BackedUpDevice) {
  // Set from inside the callback and returned even if answeredBy fails after the read. It stays
  // undefined if the read itself fails.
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

/**
 * Reports one of three outcomes: taken but not seen, fully restored, or restored in part.
 */
function tellOutcome(
  backup: ConfigurationBackup,
  refused: readonly string[],
  history: BackupHistory | undefined,
  { type, compare }: RestoreOptions,
): void {
  const { hideLoader, showSuccess } = inject('globalLoaderService');
  const current = history?.current;
  // Reached when the history couldn't be read or holds no current configuration. The banner is
  // still positive, because the device had accepted the order by then.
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
  // With type STARTUP the device should now run what was the startup configuration of the backup,
  // so that hash is the one to match. With RUNNING or no type it is the running one.
  const wanted = type === 'STARTUP' ? backup.startup_md5 : backup.running_md5;
  // The hash decides alone: if it matches, this is a success even when `refused` names two
  // commands.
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
      // Sets the backup that was wanted against what the device runs now.
      compare(backup, current);
      return true;
    },
  });
}
