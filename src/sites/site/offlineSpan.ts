import { fromNow, momentText, now } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import { translate } from './site.texts';

const A_MOMENT = 45_000;

/** For how long a site has been offline, and since when on its own clock. */
export function offlineSpan(lastChange: number | string | null | undefined, zone: Zone): string {
  const span = fromNow(lastChange, { withoutSuffix: true });
  if (!span) return '';
  return now() - new Date(lastChange ?? 0).getTime() < A_MOMENT
    ? translate('SITES_EXPLORER.JUST_NOW')
    : translate('SITE.OFFLINE_FOR', { span, time: momentText(lastChange, zone) });
}
