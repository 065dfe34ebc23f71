/*
 * Takes a backup by hand, or the first one after unlocking. Both ways end in backUp, which has
 * sendOrder carry the request out; by hand, the checks, the name popup and a global loader come
 * before it.
 */
import { tellDemo } from '@/components/tellDemo';
import { openLayer } from '@/kit/layers/openLayer';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { configurationHandler } from '@/requests/devices/configurationHandlers';
import { askToUnlock } from '../access/askToUnlock';
import type { BackedUpDevice } from './backedUpDevice';
import { PURPOSE } from './backupRights';
import { translate } from './backups.texts';
import { NamePopup } from './NamePopup';
import { backupOrder, sendOrder } from './sendOrder';

/** Asks for a name, and has the service back up what the device goes by now. */
export async function backUpNow(device: BackedUpDevice): Promise<void> {
  if (isDemo()) return tellDemo(translate('FEATURE_NOT_AVAILABLE_IN_DEMO_MODE'));
  // Comes before the check of canBackUp, so a locked device that is also offline leads to the
  // unlock question.
  if (device.isLocked) return askToUnlock(device.deviceId, PURPOSE);
  // The right is either true or the key of the text that says why not, hence the comparison with
  // true: a key is truthy as well.
  if (device.canBackUp !== true) {
    await tvxPopup.alert({
      iconClass: 'notice2',
      title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.TITLE'),
      subTitle: translate(device.canBackUp),
    });
    return;
  }
  openLayer(NamePopup, {
    name: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.MANUAL_BACKUP_NAME'),
    submitText: translate('BACKUP_NOW'),
    failed: 'DEVICE.FORCE_BACKUP_FAILED.TITLE',
    // The void lets onSubmit resolve at once, so the popup doesn't wait for the backup; the loader
    // shows the progress from here on.
    onSubmit: async (name: string) => void backUpWithLoader(device, name),
  });
}

async function backUpWithLoader(device: BackedUpDevice, name: string): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKING_UP_CONFIGURATION'), false);
  await backUp(device, name);
  hideLoader();
}

/** Whoever has just unlocked a device finds its first backup there. */
export const takeFirstBackup = (device: BackedUpDevice): Promise<boolean> =>
  backUp(
    device,
    translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.FIRST_BACKUP_NAME'),
  );

/**
 * The request goes in as a function, so that sendOrder decides when it starts.
 */
const backUp = (device: BackedUpDevice, name: string) =>
  sendOrder(
    device,
    () => configurationHandler.forceConfiguration(device.siteId, device.deviceId, name),
    backupOrder(device),
  );
