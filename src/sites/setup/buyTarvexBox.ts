import { logFailure } from '@/api/failure';
import type { Person } from '@/domain/people/Person';
import { externalBrowser } from '@/platform/externalBrowser';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { track } from '@/platform/track';
import { type BillingInfo, billingApi } from '@/requests/account/billingApi';

/** Browsers open a page for a press only while it is fresh. */
const PATIENCE = 3000;

/** The shop of the country that the invoice goes to, else of the person's own. */
export function getAmazonLink(user: Pick<Person, 'country'>, billing?: BillingInfo): string {
  const country = billing?.country ?? user.country?.iso_code ?? '';
  return settings.BOX_SHOP_URL.replace('{country}', encodeURIComponent(country));
}

/** Leads to the shop that sells the maker's own box. */
export async function buyTarvexBox(): Promise<void> {
  const billing = await billingApi.getInfo(AbortSignal.timeout(PATIENCE)).catch((error) => {
    logFailure('The billing information could not be read', error);
    return undefined;
  });
  track('AGENT_SOFTWARE_AMAZON');
  externalBrowser.openUrl(getAmazonLink(inject('userService').getUser(), billing));
}
