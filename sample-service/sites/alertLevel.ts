import type { SiteSettings } from './sites.records';

/** Off until somebody switches the alerts on, or until a time in seconds since 1970. */
export function setAlertLevel(
  settings: SiteSettings,
  level: SiteSettings['alert_level'],
  wakeUp: number | null,
  now: () => number,
): void {
  const isOver = () => wakeUp !== null && wakeUp * 1000 <= now();
  const defined = <Value>(read: () => Value) => ({
    get: read,
    enumerable: true,
    configurable: true,
  });
  Object.defineProperties(settings, {
    alert_level: defined(() => (isOver() ? 'ALL' : level)),
    wake_up_timestamp: defined(() => (isOver() ? null : wakeUp)),
  });
}
