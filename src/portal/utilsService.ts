import { tellDemo } from '@/components/tellDemo';
import { mayLeavePage } from '@/components/useUnsavedWork';
import { loadPageAgain } from '@/kit/loadPageAgain';
import type { IconName } from '@/kit/SvgIcon';
import { isDemo, switchDemoOn } from '@/platform/demo';
import { copyText, downloadFileFromBlob, saveFileAndOpenChooser } from '@/platform/files';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { getPlatformName } from '@/platform/platformName';
import { downloadFile } from './downloadFile';
import { translate } from './portal.texts';
import { agentSetupAddress, aliasAddress, portalAddress } from './portalAddress';
import { getPublicIpAddress } from './publicIpAddress';

declare module '@/platform/injector' {
  interface Services {
    utilsService: typeof utilsService;
  }
}

const PALE = 150;

/** Strong enough for white text, as opposed to pale; weighs the parts as the eye does. */
function isBrightColor(color: string): boolean {
  const hex = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(color)?.slice(1);
  const parts = hex?.map((part) => Number.parseInt(part, 16)) ?? color.match(/\d+/g)?.map(Number);
  const [red = 0, green = 0, blue = 0] = parts ?? [];
  return 0.299 * red + 0.587 * green + 0.114 * blue < PALE;
}

/** What many screens want done, by the names that they know. */
export const utilsService = {
  isDemo(isOn?: true): boolean {
    if (isOn) switchDemoOn();
    return isDemo();
  },
  /** Opens the service's web portal, signed in as the same person. */
  openPortalSSO(state?: string | null, siteId?: number): void {
    if (isDemo()) return void tellDemo(translate('PORTAL.DEMO'));
    inject('externalBrowser').openUrl(portalAddress(state, siteId));
  },
  /** Opens this application or the portal as another user whom this person may act as. */
  async openAs(aliasId: number, place: 'webapp' | 'portal'): Promise<void> {
    const address = aliasAddress(aliasId, place);
    // A phone's browser doesn't know the addresses of the application.
    if (place === 'portal' || !isNativeApp()) inject('externalBrowser').openUrl(address);
    else if (await mayLeavePage()) await loadPageAgain(address);
  },
  getAgentSSOUrl: agentSetupAddress,
  getPublicIpAddress,
  downloadFile,
  downloadFileFromBlob,
  saveFileAndOpenChooser,

  async copyOnClipboard(
    text: string,
    title: string,
    description?: string,
    iconClass: IconName = 'clipboard',
  ): Promise<void> {
    try {
      await copyText(text);
      const notice = description ? `${title}: ${description}` : title;
      inject('globalLoaderService').showSuccess(notice, iconClass);
    } catch {
      // Here it can still be marked and copied by hand.
      void inject('tvxPopup').alert({
        title: translate('FILES.NOT_COPIED'),
        subTitle: text,
        type: 'negative',
      });
    }
  },
  getPlatformName,
  isBrightColor,
};
