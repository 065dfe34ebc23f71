import { dateText, formatInTimezone, type Instant, now } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import { translate } from './security.texts';

/** "today at 06:00 AM", else the day; on the site's clock. */
export function seenText(instant: Instant, zone: Zone): string {
  const day = dateText(instant, zone);
  return day === dateText(now(), zone)
    ? translate('SECURITY.TODAY', { time: formatInTimezone(instant, zone, 'hh:mm A') })
    : day;
}
