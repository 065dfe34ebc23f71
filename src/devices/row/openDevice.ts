import { deviceLink } from '@/components/deviceLink';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';

/** Nothing while the screen with the details isn't there for this user. */
export function detailLink(device: Parameters<typeof deviceLink>[0]) {
  const link = deviceLink(device);
  return inject('canOpen')(link.to) ? link : undefined;
}

export function tellBlacklisted(): void {
  inject('tvxPopup').alert({
    title: translate('MANAGE.BLACKLISTED_DEVICE_POPUP.TITLE'),
    subTitle: translate('MANAGE.BLACKLISTED_DEVICE_POPUP.SUBTITLE'),
    popupId: 'tvx-blacklisted-device-alert-popup',
  });
}
