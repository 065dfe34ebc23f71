/*
 * Puts the state of the port scans into one line: running, never scanned, or the time of the last
 * finished scan.
 */
import type { Zone } from '@/platform/timeZones';
import type { PortScan } from '@/requests/sites/securityRecords';
import { translate } from './security.texts';
import { isRunning } from './securityService';
import { seenText } from './seenText';

/** Whether ports are being scanned, or when they were. */
export function scanText(scans: readonly PortScan[], zone: Zone): string | undefined {
  if (scans.some(isRunning))
    return translate(scans.length === 1 ? 'SECURITY.FIRST_SCAN_RUNNING' : 'SECURITY.SCAN_RUNNING');
  if (scans.length === 0) return translate('SECURITY.NEVER_SCANNED');
  // The list comes latest first, so the first finished scan is the most recent one. Without any,
  // the result is undefined.
  const latest = scans.find(({ status }) => status === 'FINISHED');
  const time = latest?.end_time ?? latest?.start_time;
  return time ? translate('SECURITY.LAST_SCAN', { time: seenText(time, zone) }) : undefined;
}
