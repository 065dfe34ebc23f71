import { logFailure } from '@/api/failure';
import { write } from '@/api/write';
import { kebabCase } from '@/domain/devices/facts/accessKeys';
import { inject } from '@/platform/injector';
import { deviceCredentialsHandler } from '@/requests/devices/deviceAccessHandlers';
import { translate } from './access.texts';
import type { DeviceCredential } from './deviceCredentials';
import { purposeWords } from './purposes';
import { noteUnlockOffer } from './unlockOffer';

/** Takes stored credentials back, after a question. */
export async function removeCredential(
  deviceId: number,
  { purpose, username }: Pick<DeviceCredential, 'purpose' | 'username'>,
): Promise<void> {
  const device = inject('deviceService').getDevice(deviceId);
  const isWanted = await inject('tvxPopup').confirm({
    type: 'negative',
    title: translate('CREDENTIAL_MANAGER_MODULE.POPUP.TITLE'),
    subTitle: translate('CREDENTIAL_MANAGER_MODULE.POPUP.SUBTITLE', {
      username,
      purpose: purposeWords(purpose).name,
    }),
    okText: translate('CREDENTIAL_MANAGER_MODULE.POPUP.OK_TEXT'),
    okType: 'tvx-destructive',
  });
  if (!isWanted || !device) return;

  const loader = inject('globalLoaderService');
  loader.showLoader();
  let reason = '';
  const isRemoved = await write(
    () => deviceCredentialsHandler.deleteCredential(device.agent_id, deviceId, kebabCase(purpose)),
    { failed: 'CREDENTIAL_NOT_REMOVED' },
    (_, why) => {
      reason = why;
    },
  );
  if (isRemoved) {
    noteUnlockOffer(device);
    loader.showSuccess(translate('CREDENTIAL_REMOVED'));
    // What it locks now shows at once, also to whoever is editing the device.
    await device.refresh(true).catch((error) => logFailure('The device was not read', error));
  } else if (reason) loader.showError(reason);
  // A page over the application has told it already.
  else loader.hideLoader();
}
