import type { SiteSettings } from './sites.records';

/** Off until somebody switches the alerts on, or until a time in seconds since 1970. */
export function setAlertLevel(
  settings: SiteSettings,
  level: SiteSettings['alert_level'],
  wakeUp: number | null,
  now: () => number,
): void {
  const isOver = () => wakeUp !== null && wakeUp * 1000 <= now();
  const defined = <Value>(read: () => Value, enumerable = true) => ({
    get: read,
    enumerable,
    configurable: true,
  });
  const quietUntil = level === 'ALL' ? 0 : wakeUp === null ? Infinity : wakeUp * 1000;
  Object.defineProperties(settings, {
    alert_level: defined(() => (isOver() ? 'ALL' : level)),
    wake_up_timestamp: defined(() => (isOver() ? null : wakeUp)),
    // No setting, but what remains known of a snooze that is over.
    quietUntil: defined(() => quietUntil, false),
  });
}
