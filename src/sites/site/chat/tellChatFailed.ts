/*
 * Shows one general alert for a failed chat, without naming the cause.
 */
import { inject } from '@/platform/injector';
import { translate } from '../site.texts';

export function tellChatFailed(): void {
  inject('tvxPopup').alert({
    type: 'negative',
    title: translate('ERROR'),
    subTitle: translate('CHAT.ERROR'),
  });
}
