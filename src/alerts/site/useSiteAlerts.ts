import { useEffect, useEffectEvent } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { now, ONE_MINUTE } from '@/platform/dates';
import { runEvery } from '@/platform/lifetime';
import { useLive } from '@/platform/live';
import { readSiteAlerts, type SiteAlertsState, siteAlertStatus } from './siteAlertStatus';

const A_MOMENT = 5000;

/**
 * Whether people are told of a site. Colleagues switch that too, and nobody may rely on alerts that are off
 * by now. Once a snooze is over, the service tells that they are on again.
 */
export function useSiteAlerts(siteId: number): SiteAlertsState {
  const { askAgain } = useAnswer(siteAlertStatus(siteId), { every: ONE_MINUTE });
  const site = useLive(() => readSiteAlerts(siteId));
  const { isOff, snoozedUntil } = site;
  const hasEnd = isOff && snoozedUntil > 0;

  const askWhenOver = useEffectEvent(() => {
    if (snoozedUntil <= now()) askAgain();
  });
  useEffect(() => {
    if (!hasEnd) return;
    const waiting = new AbortController();
    runEvery(A_MOMENT, askWhenOver, waiting.signal);
    return () => waiting.abort();
  }, [hasEnd]);
  return site;
}
