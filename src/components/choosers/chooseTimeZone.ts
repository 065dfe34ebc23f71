import { zoneOptions } from '@/kit/select/zoneOptions';
import { translate } from '../forms.texts';
import { chooseInPopup } from './chooseInPopup';

/** Settles with another time zone than the present one, if any was chosen. */
export async function chooseTimeZone(zone: string | undefined): Promise<string | undefined> {
  const chosen = await chooseInPopup({
    cssClass: 'tvx-timezone-popup',
    title: translate('CUSTOMER_MANAGEMENT.TIMEZONE.POPUP.TITLE'),
    filterPlaceholder: translate('ZONE.SEARCH'),
    searchHint: translate('ZONE.HINT'),
    groups: zoneOptions(),
    value: zone,
  });
  return chosen === zone ? undefined : chosen;
}
