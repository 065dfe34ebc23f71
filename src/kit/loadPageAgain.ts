import { inject } from '@/platform/injector';
import { translate } from './kit.texts';

const LONGEST_WAIT = 5000;

/** Without a connection the browser would put its own error page in the place of what is still usable. */
export async function loadPageAgain(): Promise<void> {
  if (await canLoadPage()) location.reload();
  else {
    inject('tvxPopup').alert({
      title: translate('KIT.NO_PAGE'),
      subTitle: translate('ERROR_CODES.NO_ANSWER'),
    });
  }
}

async function canLoadPage(): Promise<boolean> {
  // Phones and the desktop shell have it on the device.
  if (!location.protocol.startsWith('http')) return true;
  try {
    const signal = AbortSignal.timeout(LONGEST_WAIT);
    return (await fetch(location.pathname, { cache: 'no-store', signal })).ok;
  } catch {
    return false;
  }
}
