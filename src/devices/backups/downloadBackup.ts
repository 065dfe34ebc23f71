/*
 * Saves the configuration of a backup as a file, by a file chooser in the native app and as a blob
 * download in a browser. One request brings both the running and the startup text; the second
 * file, if wanted, follows after a pause. Failures within one call share a flag, so that the user
 * is told once.
 */
import { failureText, logFailure } from '@/api/failure';
import { tellRefusal } from '@/api/write';
import { downloadFileFromBlob, saveFileAndOpenChooser } from '@/platform/files';
import { runAfter } from '@/platform/lifetime';
import { isNativeApp } from '@/platform/platformDetector';
import {
  type ConfigurationBackup,
  configurationHistoryHandler,
} from '@/requests/devices/configurationHandlers';
import { type BackedUpDevice, nameOf, timeOf } from './backedUpDevice';
import { translate } from './backups.texts';

/** A browser that gets two files at once keeps only one. */
const BETWEEN_FILES = 500;

/** "Dailycheck-2024Mar0502_07_09PM(CET)" */
const fileNameOf = (backup: ConfigurationBackup, device: BackedUpDevice): string =>
  `${nameOf(backup)}-${timeOf(backup, device)}`.replace(/\s/g, '').replaceAll(':', '_');

/** Saves what the device went by then; with its startup configuration, where that is another one. */
export async function downloadBackup(
  device: BackedUpDevice,
  backup: ConfigurationBackup,
  { withStartup = false, lifetime }: { withStartup?: boolean; lifetime: AbortSignal },
): Promise<void> {
  // Lives as long as one call: two files that fail give one message, and a later download can tell
  // again.
  let hasTold = false;
  const tellOnce = (reason: string) => {
    if (!hasTold) {
      tellRefusal(translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.CANT_DOWNLOAD'), reason);
    }
    hasTold = true;
  };
  // A missing text is saved as an empty file. Only the app adds ".txt", so a startup file ends in
  // "-startup-configuration.txt" there and in "-startup-configuration" in a browser.
  const save = (text: string | null | undefined, ending: string) =>
    isNativeApp()
      ? saveFileAndOpenChooser(
          text ?? '',
          `${fileNameOf(backup, device)}${ending}.txt`,
          'text/plain',
          () => tellOnce(''),
        )
      : downloadFileFromBlob(
          [text ?? ''],
          'application/octet-stream',
          `${fileNameOf(backup, device)}${ending}`,
        );
  try {
    const { siteId, deviceId } = device;
    const { running, startup } = await configurationHistoryHandler.getConfiguration(
      siteId,
      deviceId,
      backup.timestamp,
    );
    // The lifetime may have ended while the request ran; then nothing is saved.
    if (lifetime.aborted) return;
    void save(running, '');
    if (withStartup) {
      // Not awaited, so this function returns before the second file is saved; hence the lifetime
      // goes along.
      runAfter(BETWEEN_FILES, () => void save(startup, '-startup-configuration'), lifetime);
    }
  } catch (error) {
    logFailure('A configuration could not be read', error);
    tellOnce(failureText(error));
  }
}
