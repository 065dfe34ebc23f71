import { inject } from '@/platform/injector';
import { translate } from './channels.texts';

/** People take a new channel for one that is told already. */
export function tellNewChannel(): void {
  inject('messageBannerListService').pushMessage({
    title: translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DONT_FORGET_TO_LINK'),
    message: translate(
      'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.NEW_CHANNEL_CREATED_BUT_NEEDS_LINKING',
    ),
    bannerType: 'positive',
    timeout: 12_000,
  });
}
