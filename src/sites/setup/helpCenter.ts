/*
 * Opens one of three user guide pages in the external browser, picked by key and joined to
 * settings.HELP_CENTER_URL.
 */
import { externalBrowser } from '@/platform/externalBrowser';
import { settings } from '@/platform/settings';

const pages = {
  installBox: 'install-tarvex-box/',
  offlineSite: 'offline-site/',
  gettingStarted: 'how-to-get-started-with-tarvex/#htoc-installing-your-first-tarvex-agent',
};

export const openHelpCenter = (page: keyof typeof pages): void =>
  externalBrowser.openUrl(`${settings.HELP_CENTER_URL}/user-guide/${pages[page]}`);
