import { now, ONE_MINUTE } from '@/platform/dates';
import { translate } from '../snmpSensors.texts';
import type { MibOverlay } from './mibOverlays';

const HOUR = 60 * ONE_MINUTE;

/** The first values of a set come some seconds after it was linked, while somebody waits for them. */
export const untilNextLook = (hasValues: boolean): number => (hasValues ? 5 * ONE_MINUTE : 10_000);

/** After some hours without a value none will come any more. */
export function whyEmpty({ link_creation_time }: MibOverlay): string {
  const isOld = now() - Date.parse(link_creation_time ?? '') >= 2 * HOUR;
  return translate(isOld ? 'OVERLAYS.TELLS_NOTHING' : 'OVERLAYS.SOON');
}
