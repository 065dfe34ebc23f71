/*
 * Shows a banner for the latest news about updates of the desktop shell. The softwareUpdate
 * service holds the news, a table turns it into the options of a banner, and the buttons either
 * act on the shell or make the service forget the news. The component keeps no state of its own.
 */
import { Notices } from '@/kit/layers/Notices';
import type { ShellEvent } from '@/platform/electronEventService';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { TvxMessageBanner } from '../classic/banners/TvxMessageBanner';
import { mayLeavePage } from '../useUnsavedWork';
import { translate } from './banners.texts';
import type { MessageBannerOptions } from './messageBannerListService';

const closeBanner = () => inject('softwareUpdate').forgetNews();

/**
 * Functions, so that texts are translated when a banner is drawn and not when the module loads.
 * The Record type demands an entry for each ShellEvent.
 */
const banners: Record<ShellEvent, () => MessageBannerOptions> = {
  UPDATE_READY: () => ({
    title: translate('ELECTRON.NEW_SOFTWARE_VERSION'),
    message: translate('ELECTRON.NEW_SOFTWARE_VERSION_MESSAGE'),
    mainButtonLabel: translate('ELECTRON.REBOOT_NOW'),
    // A restart would close the page, so unsaved work is asked about first. If the person stays,
    // nothing is sent and the news is kept.
    mainButtonCallback: async () => {
      if (await mayLeavePage()) {
        inject('electronEventService').sendEventToElectron('update-and-restart');
      }
    },
    secondaryButtonLabel: translate('ELECTRON.REMIND_ME_LATER'),
    secondaryButtonCallback: closeBanner,
    showCloseButton: false,
  }),
  ERROR_UPDATE: () => ({
    bannerType: 'negative',
    title: translate('ELECTRON.UPDATING_FAILED'),
    message: translate('ELECTRON.UPDATING_FAILED_MESSAGE'),
    showContactSupport: true,
    onCloseButton: closeBanner,
  }),
  UPDATE_DONE: () => ({
    title: translate('ELECTRON.UPDATE_DONE'),
    message: translate('ELECTRON.UPDATE_DONE_MESSAGE'),
    mainButtonLabel: translate('OK_BTN'),
    mainButtonCallback: closeBanner,
    showCloseButton: false,
  }),
};

/** News of the desktop shell's updates. Stands once, beside all screens. */
export function ElectronUpdateBanner() {
  const news = useLive(() => inject('softwareUpdate').getNews());
  // No news, or an event that the table doesn't know, gives no banner.
  const banner = news && banners[news]?.();
  return <Notices>{banner && <TvxMessageBanner {...banner} />}</Notices>;
}
