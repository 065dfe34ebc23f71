/*
 * Sends an order to a device and explains to the user why the device refused it. backupOrder and
 * restoreOrder prepare the options, each with its own title and table of reasons, and sendOrder
 * passes them to write together with the backup history of the device. If the order fails, write
 * can call the function made by explainedBy, which shows a popup and has the device read again.
 * The options have to fit the order they are sent with.
 */
import { isFailure, logFailure } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import { type WriteOptions, write } from '@/api/write';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import { configurationHistory } from '@/requests/devices/configurationHandlers';
import type { BackedUpDevice } from './backedUpDevice';
import { translate } from './backups.texts';
import { guideLink } from './guideLink';

/** Why the device itself said no, in the words of the service. */
const BACKUP_REASONS = new Map<string | undefined, TextKey>([
  ['BadCredentials', 'DEVICE.FORCE_BACKUP_FAILED.BAD_CREDENTIALS_POPUP'],
  ['SCPDisabled', 'DEVICE.FORCE_BACKUP_FAILED.NO_SCP_POPUP'],
  ['InsufficientPrivilege', 'DEVICE.FORCE_BACKUP_FAILED.INSUFFICIENT_PRIVILEGES_POPUP'],
  ['UnableToRetrieveConfiguration', 'DEVICE.FORCE_BACKUP_FAILED.UNABLE_RETRIEVE_CONFIG_POPUP'],
]);
/**
 * The keys are compared letter by letter with the description of the failure, so 'archive
 * disabled' must keep its space and small letters. The key type admits undefined so that a failure
 * without a description can be looked up as well.
 */
const RESTORE_REASONS = new Map<string | undefined, TextKey>([
  ['BadCredentials', 'DEVICE.RESTORE_CONFIG_FAILED.BAD_CREDENTIALS_POPUP'],
  ['SCPDisabled', 'DEVICE.RESTORE_CONFIG_FAILED.NO_SCP_POPUP'],
  ['InsufficientPrivilege', 'DEVICE.RESTORE_CONFIG_FAILED.INSUFFICIENT_PRIVILEGES_POPUP'],
  ['UnableToUploadConfiguration', 'DEVICE.RESTORE_CONFIG_FAILED.UNABLE_UPLOAD_CONFIG_POPUP'],
  ['archive disabled', 'DEVICE.RESTORE_CONFIG_FAILED.ARCHIVE_DISABLED_POPUP'],
  ['NotValidConfigFile', 'DEVICE.RESTORE_CONFIG_FAILED.NOT_VALID_CONFIG_FILE_POPUP'],
]);

/**
 * Leaves out renews, which sendOrder sets by itself.
 */
type OrderOptions = Pick<WriteOptions, 'failed' | 'explains'>;

export const backupOrder = (device: BackedUpDevice): OrderOptions => ({
  failed: 'DEVICE.FORCE_BACKUP_FAILED.TITLE',
  explains: explainedBy(device, 'DEVICE.FORCE_BACKUP_FAILED.TITLE', BACKUP_REASONS),
});
/**
 * A restore sent with the options of a backup would find no entry for 'NotValidConfigFile', and
 * the popup would lack its explanation.
 */
export const restoreOrder = (device: BackedUpDevice): OrderOptions => ({
  failed: 'DEVICE.RESTORE_CONFIG_FAILED.TITLE',
  explains: explainedBy(device, 'DEVICE.RESTORE_CONFIG_FAILED.TITLE', RESTORE_REASONS),
});

/**
 * Binds the device, title and reasons now; the error follows when the returned function is called.
 */
function explainedBy(
  { deviceId }: BackedUpDevice,
  title: TextKey,
  reasons: ReadonlyMap<string | undefined, TextKey>,
) {
  return (error: unknown): boolean => {
    // Other failures get neither this popup nor a new reading of the device; false reports them as
    // not explained.
    if (!isFailure(error, 502)) return false;
    // 'SCPDisabled' leads to the NO_SCP_POPUP text. An unlisted reason gives undefined, and the
    // popup then shows its title without a subtitle.
    const reason = reasons.get(error.description);
    // Not awaited: the device is read again while the popup is still open, and the caller gets its
    // boolean at once.
    void tvxPopup.alert({
      type: 'control',
      iconClass: 'notice2',
      title: translate(title),
      subTitle: reason && translate(reason),
      okText: translate('OK_GOT_IT'),
      userGuideLink: guideLink(),
    });
    // It may be locked by now.
    inject('deviceService')
      .getDevice(deviceId)
      ?.refresh(true)
      .catch((failure) => logFailure('The device was not read', failure));
    // Says that the user has been told. It does not depend on the refresh, which is skipped for an
    // unknown device and merely logged if it fails.
    return true;
  };
}

/** Orders something of a device. Resolves with whether it was accepted. */
export async function sendOrder(
  { siteId, deviceId }: BackedUpDevice,
  order: () => Promise<unknown>,
  options: OrderOptions,
): Promise<boolean> {
  const history = configurationHistory(siteId, deviceId);
  // As renews comes after the spread, the options can't replace it. The same history is used below
  // if the order was not accepted, so both outcomes cover it.
  const isAccepted = await write(order, { ...options, renews: [history] });
  // Without an answer nobody knows what became of it.
  if (!isAccepted) renewAnswers([history]);
  return isAccepted;
}
