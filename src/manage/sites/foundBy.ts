/*
 * Splits the search into words, drops those the row already shows, and returns a labelled entry
 * for each hidden field that contains one of the rest.
 */
import { isFoundIn } from '@/platform/pastedText';
import type { SiteRow } from './siteRow';
import { translate } from './sites.texts';

/** What a site was found by, where its row doesn't show it anyway: "Keeper: Ada". */
export function foundBy(site: SiteRow, searchText: string): string[] {
  const hidden = [
    [translate('MANAGE.SITES.KEEPER'), site.keeper],
    [translate('MANAGE.SITES.CUSTOMER_TAG'), site.customerTag],
    [translate('MANAGE.SITES.MAC'), site.hw_address],
  ] as const;
  const { display_name, ip_address, organization, customer } = site;
  const shown = [display_name, ip_address, organization, customer].join('\n');
  // For "pier c-77" the name accounts for "pier", so "c-77" remains and leads to the customer tag.
  // A blank search leaves no words and thus no entries.
  const words = searchText.split(/\s+/).filter((word) => word && !isFoundIn(shown, word));
  return hidden
    .filter(([, value]) => words.some((word) => isFoundIn(value, word)))
    .map(([label, value]) => `${label}: ${value}`);
}
