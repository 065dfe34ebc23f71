import { inject } from '@/platform/injector';
import { translate } from './deviceTable.texts';

/** Why a device that people have entered by hand has nothing to look at there. */
export const tellDummy = () =>
  void inject('tvxPopup').alert({
    title: translate('INVENTORY_DASHBOARD.DEVICES.DUMMY_DEVICE_POPUP.TITLE'),
    subTitle: translate('INVENTORY_DASHBOARD.DEVICES.DUMMY_DEVICE_POPUP.MESSAGE'),
  });
