/*
 * Reads a chosen file, encodes it as Base64 and uploads it under its own name through write, which
 * also gets the backup history to renew. Demo mode ends the call before any of this. A rejected
 * file gets its own explanation, and success is announced here only for a former device.
 */
import { isFailure } from '@/api/failure';
import { tellRefusal, write } from '@/api/write';
import { tellDemo } from '@/components/tellDemo';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { bytesToBase64 } from '@/platform/tvxBase64';
import {
  configurationHistory,
  configurationHistoryHandler,
} from '@/requests/devices/configurationHandlers';
import type { BackedUpDevice } from './backedUpDevice';
import { translate } from './backups.texts';

/**
 * Serves twice: as the general failure text for write and as the title when the file is refused.
 */
const FAILED = 'DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.ERROR_UPLOADING_FILE';

/** Adds a file to the backups of a device. Whether it is a configuration the service decides. */
export async function uploadBackup(
  { siteId, deviceId, isFormer }: BackedUpDevice,
  file: File,
): Promise<void> {
  if (isDemo()) return tellDemo(translate('FEATURE_NOT_AVAILABLE_IN_DEMO_MODE'));
  const isAccepted = await write(
    async () => {
      // Holds the whole file in memory, and Base64 adds a third: 3,000 bytes become 4,000
      // characters. Since this runs inside the callback, a file that can't be read fails within
      // write too.
      const payload = bytesToBase64(new Uint8Array(await file.arrayBuffer()));
      await configurationHistoryHandler.uploadConfiguration(siteId, deviceId, payload, file.name);
    },
    {
      failed: FAILED,
      renews: [configurationHistory(siteId, deviceId)],
      explains(error) {
        // Only status 400 is put down to the file itself; other failures keep the general text.
        if (!isFailure(error, 400)) return false;
        tellRefusal(
          translate(FAILED),
          translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.ERROR_INVALID_FILE'),
        );
        return true;
      },
    },
  );
  // For a device that is not a former one, a successful upload ends without a message from here.
  if (isAccepted && isFormer) {
    inject('globalLoaderService').showSuccess(
      translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.UPLOADED'),
    );
  }
}
