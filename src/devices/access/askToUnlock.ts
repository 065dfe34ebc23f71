import { tellRefusal } from '@/api/write';
import { kebabCase } from '@/domain/devices/facts/accessKeys';
import { inject } from '@/platform/injector';
import { translate } from './access.texts';

/**
 * Offers to unlock a device, if there is anybody who could try the password. Without a purpose it is
 * for the first thing that the device keeps locked.
 */
export function askToUnlock(deviceId: number, purpose = firstLocked(deviceId)): void {
  const device = inject('deviceService').getDevice(deviceId);
  if (device?.isOnline && device.isAgentReachable()) {
    device
      .authorize(kebabCase(purpose))
      .catch(() =>
        tellRefusal(
          translate('DEVICE.UNLOCK.IMPOSSIBLE'),
          translate('DEVICE.UNLOCK.NO_INTEGRATION'),
        ),
      );
    return;
  }
  void inject('tvxPopup').alert({
    iconClass: 'notice2',
    title: translate('CREDENTIAL_MANAGER_MODULE.OFFLINE_POPUP.TITLE'),
    subTitle: translate('CREDENTIAL_MANAGER_MODULE.OFFLINE_POPUP.SUBTITLE'),
  });
}

const GENERAL = 'device-management';

function firstLocked(deviceId: number): string {
  const purposes = inject('deviceService')
    .getDevice(deviceId)
    ?.getRequiredCredentials()
    .map(({ purpose }) => kebabCase(purpose));
  return purposes?.includes(GENERAL) ? GENERAL : (purposes?.[0] ?? GENERAL);
}
