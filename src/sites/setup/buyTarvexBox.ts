import { logFailure } from '@/api/failure';
import type { Person } from '@/domain/people/Person';
import { isInDesktopShell } from '@/platform/electronEventService';
import { externalBrowser } from '@/platform/externalBrowser';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { settings } from '@/platform/settings';
import { track } from '@/platform/track';
import { type BillingInfo, billingApi } from '@/requests/account/billingApi';

/** The shop opens without the country of the invoice rather than late. */
const PATIENCE = 3000;

/** The shop of the country that the invoice goes to, else of the person's own. */
export function getAmazonLink(user: Pick<Person, 'country'>, billing?: BillingInfo): string {
  const country = billing?.country ?? user.country?.iso_code ?? '';
  return settings.BOX_SHOP_URL.replace('{country}', encodeURIComponent(country));
}

/** Leads to the shop that sells the maker's own box. */
export async function buyTarvexBox(): Promise<void> {
  // At the press itself: Safari blocks what opens only after an answer. The shells open pages at any time.
  const page = isNativeApp() || isInDesktopShell() ? null : window.open('', '_blank');
  const billing = await billingApi.getInfo(AbortSignal.timeout(PATIENCE)).catch((error) => {
    logFailure('The billing information could not be read', error);
    return undefined;
  });
  const address = getAmazonLink(inject('userService').getUser(), billing);
  track('AGENT_SOFTWARE_AMAZON');
  if (!page) return externalBrowser.openUrl(address);
  page.opener = null;
  page.location.replace(new URL(address, document.baseURI));
}
