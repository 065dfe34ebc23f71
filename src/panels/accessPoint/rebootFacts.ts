import type { DeviceDetails } from '@/requests/devices/deviceRecord';
import { withDashes } from '../controls/factLines';
import { translate } from '../panels.texts';

interface Reboots {
  last_reboot_reason?: string | null;
  watchdog_count?: number | null;
  powercycle_count?: number | null;
  application_count?: number | null;
  kernel_panic_count?: number | null;
  user_count?: number | null;
  reset_button_count?: number | null;
}

const LABELS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.REBOOTS';

/** How often a device has restarted, and why. Power cuts count in the total alone. */
export function rebootFacts(details: DeviceDetails | null | undefined): [string, string][] {
  const reboot = (details?.reboot ?? {}) as Reboots;
  const counts = [
    reboot.watchdog_count,
    reboot.powercycle_count,
    reboot.application_count,
    reboot.kernel_panic_count,
    reboot.user_count,
    reboot.reset_button_count,
  ].filter((count) => typeof count === 'number');
  const total = counts.length > 0 ? String(counts.reduce((sum, count) => sum + count, 0)) : '';
  const causes = `${LABELS}.DETAILS_LABELS` as const;
  return withDashes([
    [translate(`${LABELS}.INDICATORS.TOTAL.SUBTITLE`), total],
    [translate(`${causes}.WATCHDOG_REBOOTS`), reboot.watchdog_count],
    [translate(`${causes}.APPLICATION_REBOOTS`), reboot.application_count],
    [translate(`${causes}.KERNEL_PANIC_REBOOTS`), reboot.kernel_panic_count],
    [translate(`${causes}.USER_REBOOTS`), reboot.user_count],
    [translate(`${causes}.RESET_BUTTON_REBOOTS`), reboot.reset_button_count],
    [translate(`${LABELS}.LAST_REBOOT_REASON.DETAILS_LABELS.REASON`), reboot.last_reboot_reason],
  ]);
}
