import type { FileAnswer } from '@/api/fileAnswer';
import { formatInTimezone, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { translate } from './vpn.texts';

const NOT_IN_NAMES = /[#&;:~|?'"<>^[\]{}$%*]/g;

/** On the clock of this device, whose hours go to 12 and don't say which half of the day it is. */
export const profileName = (siteName: string, at: number): string =>
  `${siteName.replace(NOT_IN_NAMES, '').replace(/\s/g, '_')}_${formatInTimezone(at, undefined, 'YYYY-MM-DD_hh-mm-ss')}.ovpn`;

/** Keeps what the VPN client opens, byte for byte. */
export async function saveProfile(siteName: string, { data, headers }: FileAnswer): Promise<void> {
  const { downloadFileFromBlob, saveFileAndOpenChooser } = inject('utilsService');
  const type = new Headers(headers).get('content-type') ?? '';
  const name = profileName(siteName, now());
  if (isNativeApp()) await saveFileAndOpenChooser(data, name, type, tellNotSaved);
  else await downloadFileFromBlob([data], type, name);
}

function tellNotSaved(): void {
  inject('globalLoaderService').hideLoader();
  void inject('tvxPopup').alert({
    forceOpening: true,
    type: 'positive',
    iconClass: 'alert-stroke',
    title: translate('VPN.POPUP.DOWNLOAD_ERROR.CANT_DOWNLOAD_VPN_CONFIG'),
  });
}
