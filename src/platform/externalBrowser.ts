/*
 * Sends an address out of the application in one of several ways. `openUrl` checks it first, then
 * opens a new window, or hands it to `openNatively` where the bridge has a browser and no desktop
 * shell is running. `openNatively` waits for the platform before it chooses between a Safari view
 * and the system's browser.
 */
import { isInDesktopShell } from './electronEventService';
import { liveChanged } from './live';
import {
  type InAppBrowserOptions,
  type NativeBridge,
  nativeBridge,
  platformReady,
} from './nativeBridge';
import { openableAddress } from './openableAddress';
import { isAndroid } from './platformDetector';

declare module '@/platform/injector' {
  interface Services {
    externalBrowser: typeof externalBrowser;
  }
}

/** What the browser within the phone app offers to those who work on a page. */
export const browserControls: InAppBrowserOptions = {
  location: 'yes',
  clearcache: 'yes',
  toolbar: 'yes',
  enableviewportscale: 'yes',
};

export const externalBrowser = {
  /** Opens an address outside the application; only a Safari view tells when it was closed. */
  openUrl(
    address: string,
    readerMode = false,
    options: InAppBrowserOptions = {},
    onClosed?: () => void,
  ): void {
    const url = openableAddress(address);
    if (!url) {
      console.error('Only web, mail and telephone addresses can be opened');
      return;
    }
    const bridge = nativeBridge();
    if (bridge?.inAppBrowser && !isInDesktopShell()) {
      void openNatively(bridge, url, readerMode, options, onClosed);
    } else {
      window.open(url, '_blank', 'noopener');
    }
  },
};

async function openNatively(
  { inAppBrowser, safariView }: NativeBridge,
  url: string,
  readerMode: boolean,
  options: InAppBrowserOptions,
  onClosed?: () => void,
): Promise<void> {
  await platformReady();
  // The caller's options are not passed on here; they count only where a Safari view exists but is
  // not available.
  if (isAndroid() || !safariView) {
    inAppBrowser?.open(url, '_system');
  } else if (await safariView.isAvailable().catch(() => false)) {
    safariView.show({ url, readerMode }, (event) => {
      // The view reports other events too. Closing it is no event of the page, so screens are told
      // to look again.
      if (event !== 'closed') return;
      onClosed?.();
      liveChanged();
    });
  } else {
    inAppBrowser?.open(url, '_system', options);
  }
}
