import { tvxPopup } from '@/kit/layers/tvxPopup';
import { inject } from '@/platform/injector';
import { translate } from './trouble.texts';

/** What people can do about the error that keeps a device from being read. */
export function explainError(deviceId: number): void {
  const { last_error } = inject('deviceService').getDevice(deviceId)?.details ?? {};
  const known = inject('errorCodesService').data.error_code[last_error ?? ''];
  tvxPopup.alert({
    type: 'neutral',
    iconClass: 'unknown',
    title: translate('HOW_TO_FIX'),
    subTitle: known?.resolution ?? translate('CONTACT_SUPPORT_MORE_INFORMATION'),
  });
}
