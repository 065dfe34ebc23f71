import { inject } from '@/platform/injector';
import { translate } from './row.texts';

/** In place of the screen of a device that its site ignores. */
export function tellBlacklisted(): void {
  inject('tvxPopup').alert({
    title: translate('MANAGE.BLACKLISTED_DEVICE_POPUP.TITLE'),
    subTitle: translate('MANAGE.BLACKLISTED_DEVICE_POPUP.SUBTITLE'),
    popupId: 'tvx-blacklisted-device-alert-popup',
  });
}
