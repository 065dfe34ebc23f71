import type { Device } from '@/domain/devices/Device';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { inject } from '@/platform/injector';
import { translate } from './access.texts';

/**
 * Tells when the rights of a user who was accepted are too few to manage the configuration. True when
 * it can only be read.
 */
export function checkConfigurationAccessRestriction(device: Device, purpose: string): boolean {
  const access = device.details?.configuration_management;
  if (access === 'READ_ONLY') {
    void inject('tvxPopup').custom({
      type: 'control',
      iconClass: 'icon-notice2',
      popupId: 'tvx-read-only-error',
      title: translate('DEVICE.UNLOCK.READ_ONLY_POPUP.TITLE'),
      subTitle: translate('DEVICE.UNLOCK.READ_ONLY_POPUP.MESSAGE'),
      contentTemplateFooter: <GuideLink />,
      buttons: [{ text: translate('OK'), type: 'tvx-neutral', isOkButton: true, onTap() {} }],
    });
    inject('globalLoaderService').hideLoader();
    return true;
  }
  if (access === 'INSUFFICIENT_PRIVILEGE') {
    void inject('tvxPopup').custom({
      type: 'control',
      iconClass: 'icon-notice2',
      popupId: 'tvx-insufficient-privileges-error',
      title: translate('DEVICE.UNLOCK.INSUFFICIENT_PRIVILEGES_POPUP.TITLE'),
      subTitle: translate('DEVICE.UNLOCK.INSUFFICIENT_PRIVILEGES_POPUP.MESSAGE'),
      contentTemplateFooter: <GuideLink />,
      buttons: [
        { text: translate('CANCEL'), type: 'tvx-neutral', isCancelButton: true, onTap() {} },
        {
          text: translate('TRY_AGAIN'),
          type: 'tvx-positive',
          isOkButton: true,
          onTap: () => void inject('unlockDeviceService').unlockDevice(device.id, purpose),
        },
      ],
    });
  }
  return false;
}

const GuideLink = () => (
  <UserGuideLink
    intro={translate('LEARN_MORE')}
    link={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.GUIDE_URL')}
    text={translate('USER_GUIDE')}
  />
);
