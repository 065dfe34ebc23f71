import { tellInPopup } from '@/api/write';
import { kebabCase } from '@/domain/devices/facts/accessKeys';
import { inject } from '@/platform/injector';
import { translate } from './access.texts';

/** Offers to unlock a device, if there is anybody who could try the password. */
export function askToUnlock(deviceId: number, purpose: string): void {
  const device = inject('deviceService').getDevice(deviceId);
  if (device?.isOnline && device.isAgentReachable()) {
    device
      .authorize(kebabCase(purpose))
      .catch(() =>
        tellInPopup(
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
